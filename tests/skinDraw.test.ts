import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { mall } from '@/modules/protocol/mall'
import { skins } from '../content/heroSkins'
import { ShopActivity } from '../content/mall'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { give } from '../server/bag'
import { heroesOf } from '../server/heroes'
import { Stranger } from './play/Stranger'
import { testServer } from './play/testServer'

// Only a newcomer lacks some.
test('who draws a skin for a week has the hero that wears it', async () => {
  const home = mkdtempSync(join(tmpdir(), 'skins-'))
  const server = await testServer(home)
  const newcomer = new Stranger(server.game, 'Newcomer', 1)
  newcomer.enter()
  const { role } = newcomer.player
  give(role, [item(settings.item_id_gold_mask.value, 300), item(skins[0].heroID)])
  const drawn = Array.from({ length: 30 }, () =>
    newcomer.ask(mall.Activity_LuckDraw_LuckDraw, { activityID: ShopActivity.skinDraw, type: 2, isFree: 0 }),
  ).flatMap(reply => reply?.rewards ?? [])
  const timed = drawn.flatMap(({ dropID }) => skins.find(({ trial }) => trial === dropID) ?? [])
  const held = heroesOf(role).map(({ id }) => id)
  expect(timed.length).toBeGreaterThan(20)
  expect(timed.filter(({ heroID }) => !held.includes(heroID))).toEqual([])
  await server.stop()
  rmSync(home, { recursive: true })
})
