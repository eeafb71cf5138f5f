import { afterAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { danName } from '@/modules/game_king_league/leagueTexts'
import { dice } from '../server/dice'
import { runsOf } from '../server/events/runs'
import { banPickRoomOf } from '../server/leagues/BanPickRoom'
import { standingOf } from '../server/leagues/goldLeague'
import { careerOf } from '../server/leagues/kingLeague'
import { lineUps } from '../server/lineUps'
import { openMatchOf } from '../server/matches/Match'
import { anotherVeteran, reload } from './play/anotherPlayer'
import { Duelist } from './play/Duelist'
import {
  commonHeroes,
  fillThreeTeams,
  GoldForm,
  KingForm,
  killsOf,
  onTheField,
  openGoldLeague,
  reachKingLeague,
  startGoldLeague,
} from './play/leagues'
import { ModePlayer } from './play/ModePlayer'
import { summon } from './play/meeting'
import type { Player } from './play/Player'
import { veteran } from './play/startGame'

// League matches between two people, of whom one is late, gone or reloading.

const ann = await veteran('Ann')
let ben = await anotherVeteran(ann, 'Ben')
afterAll(() => ann.stop())

const fielded = async (game: Player) => (await new Duelist(game).glance()).heroes.map(({ id }) => id)
const winsOf = ({ onServer: { role } }: Player) => standingOf(role, runsOf(role, 'GOLDENLEAGUE')[0]).wins

async function goHome(game: Player): Promise<void> {
  await new Duelist(game).confirm('ViewPvpEndGoldLeague')
  await game.see('ViewGoldLeagueMain')
  await game.wait(1000)
  await game.tap('ViewGoldLeagueMain > btn_close')
  await game.reachHome()
}

test('ban-pick: one bans too late and reloads; picks are secret until both are locked, and the clock locks them for who looks away', async () => {
  startGoldLeague(ann, GoldForm.banPick)
  await ann.wait(500)
  for (const game of [ann, ben]) await openGoldLeague(game)
  for (const game of [ann, ben]) await game.tap('btn_match')
  const [banned] = commonHeroes
  await ann.see('txt_step', word('banPK_turn_own'))
  expect(banPickRoomOf(ben.onServer.role)!.ban(ben.onServer.role, banned)).toBe(false)
  await ann.tap('quality_1')
  await ann.tap(`hero_${banned}`)
  await ann.tap('btn_disable')
  await ben.see('txt_step', word('banPK_turn_own'))
  // Chance would hit Ben's own team, which stands first among the heroes.
  const chance = vi.spyOn(dice, 'anyOf').mockImplementation(list => list[0])
  await ann.wait(20_000)
  chance.mockRestore()

  ben = await reload(ann, ben)
  await ben.see('txt_step', word('banPK_pick'))
  // A page that is loaded anew has to find its player before the other one looks for theirs.
  const { role: rival } = ben.onServer
  const { role } = ann.onServer
  const room = banPickRoomOf(role)!
  const bans = room.stateFor(role).roleData.values.flatMap(({ banHeroID }) => banHeroID)
  expect([bans.length, bans[0], room.pick(role, [banned]), room.pick(role, [7])]).toEqual([
    2,
    banned,
    false,
    false,
  ])
  expect(lineUps(rival).arrays[lineUps(rival).chosen]).not.toContain(bans[1])
  await ann.tap('ViewBanPKMain > btn_close')
  await ann.see(word('banPK_goes_on'))
  await ann.tap('btn_match')
  await ann.tap('quality_1')
  for (const id of commonHeroes.slice(0, 7)) await ann.tap(`hero_${id}`)
  await ann.tap('btn_lockHero')
  await ben.wait(200)
  expect(room.stateFor(rival).roleData.values[0].pickHeroID).toEqual([0, 0, 0, 0, 0])

  const chosen = commonHeroes.filter(id => !bans.includes(id)).slice(-5)
  await ben.tap('quality_1')
  for (const id of chosen) await ben.tap(`hero_${id}`)
  await ben.tap('ViewBanPKMain > btn_close')

  await ann.wait(40_000)
  for (const game of [ann, ben]) await onTheField(game)
  const decks = [await fielded(ann), await fielded(ben)]
  expect(decks[1]).toEqual(chosen)
  expect(decks).toEqual(openMatchOf(role)!.seats.map(({ fighter }) => fighter.heroes.map(({ id }) => id)))
  expect(decks.flat().filter(id => bans.includes(id))).toEqual([])
  await ben.tap('btn_giveup')
  await new Duelist(ben).confirm('ViewAlert')
  for (const game of [ann, ben]) await goHome(game)
  expect([winsOf(ann), winsOf(ben)]).toEqual([1, 0])
})

test('three rounds: one chooses too late, reloads within a round, and is gone for the last choice', async () => {
  startGoldLeague(ann, GoldForm.threeTeams)
  await ann.wait(500)
  for (const game of [ann, ben]) {
    fillThreeTeams(game)
    await openGoldLeague(game)
    await game.tap('btn_match')
  }
  for (const game of [ann, ben]) await game.tap('ViewBattleArrayGroupChange > btn_match')
  const teamOf = ({ onServer: { role } }: Player, team: number) => lineUps(role).arrays[5 + team]
  async function choose(game: Player, team: number): Promise<void> {
    await game.see('ViewBattleArraySelect > txt_countdown')
    await game.seeNo('ViewGameSubloading')
    await game.wait(1500)
    await game.tap(`team_${team}`)
    await game.tap('btn_comfirm')
  }
  async function winRound(game: Player): Promise<void> {
    const kills = killsOf(game)
    await summon(game, 3)
    while (!(await game.sees('ViewPvpEndBattleArryGroup'))) await game.wait(2000)
    expect(killsOf(game)).toBeGreaterThan(kills)
  }

  await choose(ann, 2)
  await ann.wait(15_000)
  for (const game of [ann, ben]) await onTheField(game)
  expect([await fielded(ann), await fielded(ben)]).toEqual([teamOf(ann, 2), teamOf(ben, 1)])
  await winRound(ann)

  await choose(ann, 1)
  await choose(ben, 3)
  await onTheField(ben)
  ben = await reload(ann, ben)
  await onTheField(ben)
  expect(await fielded(ben)).toEqual(teamOf(ben, 3))
  await winRound(ben)

  ben.isFrozen = true
  await choose(ann, 3)
  await ann.wait(20_000)
  await onTheField(ann)
  expect(openMatchOf(ann.onServer.role)!.rounds).toMatchObject({
    locked: [8, 7],
    fought: [{ winner: 0 }, { winner: 1 }],
  })
  ben.isFrozen = false
  await onTheField(ben)
  expect(await fielded(ben)).toEqual(teamOf(ben, 2))
  await ben.tap('btn_giveup')
  await new Duelist(ben).confirm('ViewAlert')
  for (const game of [ann, ben]) await goHome(game)
  expect([winsOf(ann), winsOf(ben)]).toEqual([1, 0])
})

test("king league: who wins ends the rival's streak, and both see what it did to their dan", async () => {
  await reachKingLeague(ann, KingForm.plain)
  ben = await reload(ann, ben)
  await ben.reachHome()
  Object.assign(careerOf(ben.onServer.role), { streak: 2, level: 12 })
  for (const game of [ann, ben]) {
    await game.closeGreetings()
    await new ModePlayer(game).enter(word('kings_league_name'))
    await game.see('ViewKingLeagueMainNew')
  }
  await ann.wait(500)
  for (const game of [ann, ben]) await game.tap('btn_battle')
  for (const game of [ann, ben]) await new Duelist(game).confirm('ViewSelectMatchNew', 'btn_match')
  for (const game of [ann, ben]) await onTheField(game)
  expect(openMatchOf(ann.onServer.role)).toBe(openMatchOf(ben.onServer.role))
  ben = await reload(ann, ben)
  await onTheField(ben)
  await ben.tap('btn_giveup')
  await new Duelist(ben).confirm('ViewAlert')
  await ann.see('result_other > txt_winNum', word('league_streak', 2))
  for (const game of [ann, ben]) {
    await new Duelist(game).confirm('ViewPvpEndGoldLeague')
    await game.see('ViewKingLeagueScoreChange > txt_name', danName(game === ben ? 12 : 1))
    await game.tap('ViewKingLeagueScoreChange > btn_ok')
  }
  const streaks = [ann, ben].map(({ onServer: { role } }) => [role.name, careerOf(role).streak])
  expect(Object.fromEntries(streaks)).toEqual({ Ann: 1, Ben: 0 })
})
