import { afterAll, expect, test } from 'vitest'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { words } from '../content/words'
import { attribute, setAttribute } from '../server/attributes'
import { ladderOf } from '../server/ladder'
import { openMatchOf } from '../server/matches/Match'
import { Duelist } from './play/Duelist'
import { newPlayer } from './play/startGame'

// The connection ends in a battle, or for good between its end and its balance.

const game = await newPlayer('小火龙')
afterAll(() => game.stop())
// No new level comes between the battles.
setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 20)
await new Duelist(game).confirm('ViewLevelChange', 'btn_confirm')

const duelist = new Duelist(game)
const ladder = ladderOf(game.onServer.role)
const win = () => PveActionControl.getInstance().playerBloodChange(2, 3)

/** The client has to log in anew. */
function forgetClient(): void {
  game.cutLine()
  for (const player of [...game.server.game.players.values()]) player.leave()
}

async function expectHome(winNum: number): Promise<void> {
  await game.see('pvpModerl')
  await game.reachHome()
  await game.see('txt_cup', String(attribute(game.onServer.role, Attr.ROLE_ATTR_SCORE)))
  expect([ladder.tally.winNum, openMatchOf(game.onServer.role), await game.sees('ViewAlert')]).toEqual([
    winNum,
    undefined,
    false,
  ])
}

test.each([
  ['by itself', async () => {}],
  [
    'from the title screen',
    async () => {
      await game.wait(13_000)
      await game.tap('btn_login')
      game.isOffline = false
      await game.wait(2000)
      await game.tap('btn_begin')
    },
  ],
])('a victory that never reached the server counts after a login %s', async (_, logIn) => {
  const { winNum } = ladder.tally
  await duelist.findBattle()
  game.isOffline = true
  forgetClient()
  win()
  await logIn()
  game.isOffline = false
  await game.see(words.match_battle_won.ch)
  await expectHome(winNum + 1)
})

test('a victory whose balance was lost counts once, and is told of at home without an error', async () => {
  const { winNum } = ladder.tally
  await duelist.findBattle()
  game.onServer.send = () => {}
  win()
  await game.until('the report', () => !openMatchOf(game.onServer.role))
  forgetClient()
  await game.until('home', async () => {
    expect(await game.sees(words.hint_text_29.ch)).toBe(false)
    return game.sees('pvpModerl')
  })
  await game.see(words.match_battle_won.ch)
  await expectHome(winNum + 1)
})

test('a battle against a robot waits on a phone that was cut off and put away for a while', async () => {
  const { winNum } = ladder.tally
  await duelist.findBattle()
  await game.wait(8000)
  game.isOffline = true
  game.cutLine()
  await game.wait(500)
  await game.hide(15 * 60_000)
  game.isOffline = false
  await game.wait(10_000)
  win()
  await game.see('ViewPvpEnd')
  await duelist.goHome()
  await expectHome(winNum + 1)
})
