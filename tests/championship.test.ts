/*
 * Plays one player through the championships for newcomers, versus and co-op, and checks the
 * ranking on screen, the standings on the server and the prizes in the mail. Battles are mostly
 * settled straight on the server, co-op waves are reported as deeds, and the ranking is read by
 * opening the real panels. The tests share one game and one clock that only moves on, so they must
 * run in order: the day and the prizes that one leaves behind are where the next starts.
 */
import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { PTCL_T_Fight_BattleReport as Report } from '@/modules/protocol/fight'
import { ChampionshipTableDataUtils } from '@/modules/utils/leagues'
import { setAttribute } from '../server/attributes'
import { contestOf, entryIn, isRunning, standingsOf, stateEndDay } from '../server/championship'
import { did } from '../server/deeds'
import { ladderOf } from '../server/ladder'
import { mailsOf } from '../server/mailbox'
import { settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { dayOf, mondayOf, now, startOf, weekOf } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { Duelist } from './play/Duelist'
import { veteran } from './play/startGame'

// One player's way through the three kinds. Each test goes on where the last one ended.

const game = await veteran()
const { role } = game.onServer
const duelist = new Duelist(game)
afterAll(() => game.stop())

const LADDER = { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 }

/** Ladder battles that the client is not told of. */
function fight(count: number, isWon = true): void {
  const { onServer } = game
  const { send } = onServer
  // The match is started and settled with sending switched off, so the client hears of neither;
  // the real function returns afterwards, as the later panels need it.
  onServer.send = () => {}
  for (let done = 0; done < count; done++) {
    settle(startMatch([{ role, wish: LADDER }]), [role], () => isWon)
  }
  onServer.send = send
}

/**
 * Here `count` is the wave that was reached, not a number of battles.
 */
const reach = (count: number) => did(role, 'reachedWave', { fightType: FightType.cooperation, count })

/**
 * Flattens the values of all prize letters into one list, so its length grows with each prize that
 * is paid.
 */
const paidRanks = () =>
  mailsOf(role).flatMap(({ letter }) => ('values' in letter && letter.mailID === 821001 ? letter.values : []))

async function expectRanking(...texts: string[]): Promise<void> {
  await game.closeGreetings()
  await duelist.open('pvpModerl', 'ViewSelectMatch')
  await duelist.open('btn_championship', 'ViewChampionShip')
  for (const text of texts) await game.see('ViewChampionShip', text)
  for (const panel of ['ViewChampionShip', 'ViewSelectMatch']) await duelist.confirm(panel, 'btn_close')
}

test('a new player’s begins with the victory that brings the trophies, lasts three days and is paid once', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 200)
  fight(1)
  reach(70)
  await expectRanking(word('championship_new_rule', '300'), word('championship_new_waiting'))
  // One trophy short of 300, the first of the 13 victories crosses the mark and counts itself. The
  // victory at 200 trophies and the defeat add nothing, so the panel shows 13.
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 299)
  fight(13)
  fight(1, false)
  await game.passDays(2)
  await expectRanking(word('championship_victories', 13))
  // A row never tells of more victories than the profile behind it.
  for (const { role: each, score } of standingsOf(role, contestOf(role)))
    expect(score).toBeLessThanOrEqual(ladderOf(each).tally.winNum)
  expect([paidRanks(), ChampionshipTableDataUtils.getNextId()]).toEqual([[], 0])
  await game.passDays(1)
  // A victory after the end must leave the 13 as it was.
  fight(1)
  await expectRanking(word('championship_victories', 13), word('championship_text_enter_over_time'))
  expect(paidRanks()).toEqual([1])
  // It is Tuesday, and the week's next one begins on Thursday.
  expect(stateEndDay(contestOf(role)) - dayOf()).toBe(2)
})

test('each week then counts victories in versus, and afterwards the best round in co-op', async () => {
  // Days from today to the coming Monday: on a Tuesday this gives 6.
  await game.passDays(mondayOf(weekOf() + 1) - dayOf())
  reach(70)
  await expectRanking(word('championship_fight_rule'))
  // Nobody has won much on the first morning.
  expect(standingsOf(role, contestOf(role))[0].score).toBeLessThan(5)
  expect(ChampionshipTableDataUtils.getNextId()).toBe(861003)
  fight(1)
  // From Monday to Thursday, when co-op has replaced versus; Monday's wave 70 is not carried into
  // it.
  await game.passDays(3)
  fight(1)
  await expectRanking(word('championship_text_attach_minround_info', 15))
  // The lower wave comes second, so this shows that the best one is kept and not the latest.
  for (const round of [70, 20]) reach(round)
  await expectRanking(word('pve_battle_wave', 70))
  // Leads to Saturday of the following week. By then there are three prizes, one for each contest
  // the player fought in, and none for the versus days they sat out.
  await game.passDays(9)
  const ranks = paidRanks()
    .map(Number)
    .sort((a, b) => a - b)
  expect([ranks.length, ranks[1], ranks[2] > 1]).toEqual([3, 1, true])
})

test('one that is over invites nobody any more', async () => {
  await game.passDays(1)
  await game.closeGreetings()
  await duelist.open('ButtonHomeCooperate', 'ViewSelectCooperation')
  await game.see('panel_championship', word('championship_over'))
})

// `lastDay` counts from Monday, so 1 is Tuesday and 5 is Saturday. `before` is the number of
// victories already won that day: with one, the late victory makes a score of 2, while a co-op
// score is the round itself, 40.
test.each([
  { battle: 'a second victory', lastDay: 1, fightType: FightType.ladder, before: 1, score: 2 },
  { battle: 'the first co-op battle', lastDay: 5, fightType: FightType.cooperation, before: 0, score: 40 },
  { battle: 'the first victory', lastDay: 1, fightType: FightType.ladder, before: 0, score: 1 },
])('$battle counts if it outlasts the end, and the prize waits for it', async row => {
  await game.passDays(mondayOf(weekOf() + 1) - dayOf() + row.lastDay)
  fight(row.before)
  const paid = paidRanks().length
  // Stops 60 seconds before midnight, turned from seconds into milliseconds. The battle starts in
  // that last minute, and the wait of 120 seconds carries it about a minute past the end.
  await game.hide((startOf(dayOf() + 1) - now() - 60) * 1000)
  const { onServer } = game
  const { send } = onServer
  onServer.send = () => {}
  const match = startMatch([{ role, wish: { ...LADDER, fightType: row.fightType } }])
  await game.wait(120_000)
  // The contest's time is up, but no prize may go out while a battle that belongs to it is still
  // running.
  expect(paidRanks()).toHaveLength(paid)
  const fightRoleInfo = mapOf([[int64Of(role.id), { round: 40 }]])
  // Encoding and decoding gives the server the report in the form it would have after travelling
  // as a message.
  settle(match, [role], () => true, Report.decode(Report.encode({ fightRoleInfo })))
  onServer.send = send
  const contest = contestOf(role)
  expect([paidRanks().length, isRunning(contest), entryIn(role, contest)?.score]).toEqual([
    paid + 1,
    false,
    row.score,
  ])
})
