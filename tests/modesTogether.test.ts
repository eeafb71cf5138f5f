import { afterAll, beforeEach, expect, test } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { BossRewardOrderInfoTableData } from '@/staticdata/shop'
import { sumOf } from '@/utils/sumOf'
import { LANTERN } from '../content/events/partnerModes'
import { words } from '../content/words'
import { countOf } from '../server/bag'
import { dice } from '../server/dice'
import { fightLog } from '../server/fightLog'
import { openMatchOf } from '../server/matches/Match'
import { roomOf } from '../server/matches/rooms'
import { rowOf } from '../server/tables'
import { anotherVeteran } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { boardsOf, summon } from './play/meeting'
import { sureIn } from './play/prizes'
import { veteran } from './play/startGame'
import { tap } from './play/steps'

const ann = await veteran()
const ben = await anotherVeteran(ann)
const games = [ann, ben]
const [host, guest] = games.map(game => new ModePlayer(game))
afterAll(() => ann.stop())
// Which heroes come decides how fast a boss falls: the same ones, whatever was drawn before.
beforeEach(() => dice.seed(1))

const gold = () => games.map(game => countOf(game.onServer.role, ItemId.gold))

async function leave(endScreen: string, page: string): Promise<void> {
  for (const player of [host, guest]) await player.goBack(endScreen, page)
}

async function close(page: string): Promise<void> {
  for (const player of [host, guest]) await player.confirm(page, 'btn_close')
}

test('two who search in the copy arena meet, and each finds the result on its page', async () => {
  for (const player of [host, guest]) await player.enter(Mode.copy)
  await tap(ann, 'btn_match')
  await guest.startBy('btn_match')
  await host.startBy()
  expect(openMatchOf(ann.onServer.role)).toBe(openMatchOf(ben.onServer.role))
  await guest.surrender()
  await leave('ViewPvpEndRandomArena', 'ViewCopyArenaMain')
  await ann.see('item_record', '1/5')
  await ben.see('item_record', '0/5')
  await close('ViewCopyArenaMain')
})

test('a friend comes to a bounty by the number of its room, and each is paid for the kill', async () => {
  const order = rowOf(BossRewardOrderInfoTableData, 827001)!
  // A few heroes are to be enough.
  Object.assign(order, { maxHp: 5000 })
  const [own, helper] = [order.killDropID, order.helpDropID].map(drop => sureIn(drop, ItemId.gold))
  const before = gold()
  for (const player of [host, guest]) await player.enter(Mode.bounty)
  await tap(ann, 'btn_match', 'tab_easy', 'btn_enter')
  await tap(ben, 'btn_join')
  await ben.write('txt_roomID', await ann.see('txt_roomID'))
  await guest.startBy('ViewJoinRoom > btn_join')
  await host.startBy()
  for (const game of games) await summon(game, 3)
  await ann.wait(15_000)
  await leave('ViewPvpEndCoopration', 'ViewBossRewardOrderMain')
  await ann.see('item_kill_num', '1/10')
  await ben.see('item_help_kill_num', '1/10')
  expect(gold()).toEqual([before[0] + own, before[1] + helper])
  await close('ViewBossRewardOrderMain')
})

test('the two teams of the co-op event meet, compute one battle, and both get its lanterns', async () => {
  for (const player of [host, guest]) await player.enter(Mode.coop)
  await tap(ben, 'tab_assist')
  await tap(ann, 'btn_quick')
  await guest.startBy('btn_quick')
  await host.startBy()
  const { seats } = openMatchOf(ann.onServer.role)!
  expect(seats.map(({ fighter, token }) => [fighter.heroes[0].id, !!token])).toEqual([
    [101, true],
    [103, true],
  ])
  for (const game of games) await summon(game, 3)
  await ann.wait(30_000)
  expect(await boardsOf(ben)).toEqual(await boardsOf(ann))
  // Both ask at the same time, so that the second one plays on alone for a moment only.
  await tap(ann, 'btn_giveup')
  await guest.surrender()
  await ann.see(words.fight_other_away.ch)
  await host.confirm('ViewAlert')
  // One has played a moment longer, so each page is held against its own battle.
  for (const game of games) {
    const { role } = game.onServer
    const [{ players }] = fightLog(role).cooperation
    const own = players.find(({ id }) => id === role.id)!
    const share = Number.parseInt(await game.see('panel_camp_me > progress_harm'), 10)
    expect(Math.abs(share - (100 * own.harm) / sumOf(players, ({ harm }) => harm))).toBeLessThan(1)
  }
  await leave('ViewPvpEndCoopration', 'ViewCoopActivityMain')
  const [hosts, guests] = games.map(game => countOf(game.onServer.role, LANTERN))
  expect(hosts).toBeGreaterThan(0)
  expect(guests).toBe(hosts)
  for (const game of games) await game.see('ViewCoopActivityMain', '2/3')
  await close('ViewCoopActivityMain')
})

test('a friend joins a room of the co-op event by its number, with a team of their own; leaving at once costs only them', async () => {
  for (const player of [host, guest]) await player.enter(Mode.coop)
  await tap(ann, 'tab_assist', 'btn_friend')
  await host.confirm('ViewRoomMain', 'btn_create')
  await ann.until('a room', () => roomOf(ann.onServer.role))
  await tap(ben, 'tab_attack', 'btn_friend')
  await guest.confirm('ViewRoomMain', 'btn_join')
  await ben.write('txt_roomID', roomOf(ann.onServer.role)!.roomID)
  await guest.startBy('ViewJoinRoom > btn_join')
  await host.startBy()
  const { seats } = openMatchOf(ann.onServer.role)!
  expect(seats.map(({ fighter }) => fighter.heroes[0].id)).toEqual([103, 101])
  await ben.tap('btn_giveup')
  await ben.see(words.pve_battle_giveUp_partner.ch)
  await guest.confirm('ViewAlert')
  await ann.see(words.fight_let_down.ch)
  await guest.goBack('ViewPvpEndCoopration', 'ViewCoopActivityMain')
  await host.enter(Mode.coop)
  await ann.see('ViewCoopActivityMain', '2/3')
  await ben.see('ViewCoopActivityMain', '1/3')
  await close('ViewCoopActivityMain')
})

test('two hunters share their lives, and a place in the ranking', async () => {
  for (const [at, player] of [host, guest].entries()) {
    await player.enter(Mode.hunt)
    await tap(games[at], 'btn_start')
    await player.pick(5)
    await tap(games[at], 'btn_match')
  }
  await tap(ann, 'btn_quick')
  await guest.startBy('btn_quick')
  await host.startBy()
  await ann.wait(60_000)
  const score = await ann.see('ViewHuntingMatchResult > txt_score')
  await leave('ViewHuntingMatchResult', 'ViewHuntingMatchMain')
  await ben.see('ViewHuntingMatchMain > txt_score#0', score)
  expect(await ben.see('ViewHuntingMatchMain > txt_rank#0')).toBe(
    await ann.see('ViewHuntingMatchMain > txt_rank#0'),
  )
})
