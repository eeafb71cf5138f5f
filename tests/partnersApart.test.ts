import { afterAll, expect, test } from 'vitest'
import { words } from '../content/words'
import { guildOf } from '../server/guilds/guilds'
import { frontOf } from '../server/guilds/guildWar'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { join } from './play/guild'
import { ModePlayer } from './play/ModePlayer'
import { summon } from './play/meeting'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const ann = await veteran()
let ben = await anotherVeteran(ann, 'Ben')
afterAll(() => ann.stop())
const END = 'ViewPvpEndCoopration'

test('who is away when a battle with a partner ends is paid for what they did, and reads at home how it ended', async () => {
  const host = new ModePlayer(ann)
  for (const game of [ann, ben]) await join(game)
  await tap(ann, 'btn_battle', 'btn_union_enter_war', 'item_boss_1', 'btn_team_challenge')
  await tap(ben, 'btn_join')
  await new ModePlayer(ben).startBy('btn_confirm_to_join')
  await host.startBy()
  for (const game of [ann, ben]) await summon(game, 4)
  await ann.wait(30_000)
  const roles = [ann, ben].map(({ onServer }) => onServer.role)
  ben.close()
  await host.surrender()

  const damage = Number((await ann.see(`${END} > text_damage`)).replaceAll(',', ''))
  // So long he could come back and play on.
  await ann.wait(6000)
  await ann.hide(10 * 60_000)
  await ann.wait(6000)
  const { warriors, logs } = frontOf(guildOf(ann.onServer.role)!)
  const [own, his] = roles.map(({ id }) => warriors[id].damage)
  expect([own + his, logs[0].damage, Math.min(own, his) > 0]).toEqual([damage, damage, true])

  ben = await reload(ann, ben)
  await ben.see(words.match_battle_over.ch)
  await takeRewards(ben)
  await ben.reachHome()
})
