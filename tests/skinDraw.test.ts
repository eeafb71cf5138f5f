import { expect, test } from 'vitest'
import { mall } from '@/modules/protocol/mall'
import { skins } from '../content/heroSkins'
import { ShopActivity } from '../content/mall'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { give } from '../server/bag'
import { heroesOf } from '../server/heroes'
import { openToVisitors } from './play/visitors'

const { visitor } = await openToVisitors()

// Only a newcomer lacks some.
test('who draws a skin for a week has the hero that wears it', () => {
  const newcomer = visitor('Newcomer', 1)
  const { role } = newcomer.player
  give(role, [item(settings.item_id_gold_mask.value, 300), item(skins[0].heroID)])
  const drawn = Array.from({ length: 30 }, () =>
    newcomer.ask(mall.Activity_LuckDraw_LuckDraw, { activityID: ShopActivity.skinDraw, type: 2, isFree: 0 }),
  ).flatMap(reply => reply?.rewards ?? [])
  const timed = drawn.flatMap(({ dropID }) => skins.find(({ trial }) => trial === dropID) ?? [])
  const held = heroesOf(role).map(({ id }) => id)
  expect(timed.length).toBeGreaterThan(20)
  expect(timed.filter(({ heroID }) => !held.includes(heroID))).toEqual([])
})
