import { afterAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { Camp } from '@/modules/battle/base/kinds'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { RoomState } from '@/modules/game_banPK/roomStates'
import { VOBanPKControl } from '@/modules/game_banPK/vos/VOBanPKControl'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { ConfigIntUtilsControl } from '@/modules/utils/ConfigIntUtilsControl'
import { go } from '@/modules/utils/go'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { DAY_SECONDS } from '@/utils/localDay'
import { ELF_MAGIC } from '../content/blindBox'
import { LEAGUE_COIN, LeagueMail } from '../content/leagues'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { countOf } from '../server/bag'
import { startEvent } from '../server/events/course'
import { scoreIn } from '../server/events/ranking'
import { runsOf } from '../server/events/runs'
import { averageLevel } from '../server/fighters'
import { banPickRoomOf } from '../server/leagues/BanPickRoom'
import { tellGoldLeague, todayOf } from '../server/leagues/goldLeague'
import { tellLineUps } from '../server/lineUpRecords'
import { lineUps } from '../server/lineUps'
import { mailsOf } from '../server/mailbox'
import { openMatchOf } from '../server/matches/Match'
import { refusalOf } from '../server/matches/start'
import { Duelist } from './play/Duelist'
import {
  commonHeroes,
  fight,
  fillThreeTeams,
  GoldForm,
  killsOf,
  onTheField,
  openGoldLeague,
  startGoldLeague,
} from './play/leagues'
import { placeWith, rewardsShown, sureIn } from './play/prizes'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())

const { role } = game.onServer
const duelist = new Duelist(game)
const run = () => runsOf(role, 'GOLDENLEAGUE')[0]

async function leaveEndScreen(): Promise<void> {
  await duelist.confirm('ViewPvpEndGoldLeague')
  await game.see('ViewGoldLeagueMain')
}

async function takePrize(thing: string): Promise<void> {
  await game.tap(thing)
  await game.wait(1500)
  await duelist.confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
}

test('a closed gate says why, and the server keeps it closed too', async () => {
  startGoldLeague(game, GoldForm.plain)
  await openGoldLeague(game)
  const today = todayOf(role, run())
  const team = lineUps(role).arrays[lineUps(role).chosen]
  const [first] = team
  const row = VOGoldLeagueControl.getInstance().activityInfo!.m_activityTableData
  const { param1, param5 } = row
  await game.tap('btn_rank')
  await game.see('ViewGoldLeagueRank')
  Object.assign(row, { param5: 1 })
  await game.seeNo('ViewGoldLeagueRank')
  await game.seeNo('ViewGoldLeagueMain')
  await game.tap('ButtonHomeGoldLeague')
  await game.see(word('goldLeague_word_9', row.param4, 1))
  Object.assign(row, { param5 })
  await openGoldLeague(game)
  Object.assign(row, { param1: 99_999 })
  await game.tap('btn_match')
  await game.see(word('goldLeague_word_17', 99_999))
  Object.assign(row, { param1 })
  const wish = { fightType: 8, params: [run().id], banPick: 0, arrayGroup: 0 }
  const AGE = 'golden_league_create_role_time_distance_day'
  const config = ConfigIntUtilsControl.getInstance()
  const usual = config.getConfigIntByName.bind(config)
  const asked = vi
    .spyOn(config, 'getConfigIntByName')
    .mockImplementation(name => (name === AGE ? 9999 : usual(name)))
  const leastAge = settings[AGE].value
  Object.assign(settings[AGE], { value: 9999 })
  await game.tap('btn_match')
  await game.see(word('goldLeague_word_21'))
  expect(refusalOf(role, wish)).toBe(Refusal.notReached)
  asked.mockRestore()
  Object.assign(settings[AGE], { value: leastAge })
  expect(refusalOf(role, wish)).toBeUndefined()

  const gates = [
    ['goldLeague_word_7', () => Object.assign(team, [115])],
    ['goldLeague_word_20', () => Object.assign(today, { defeats: 3 })],
    ['goldLeague_word_19', () => Object.assign(today, { matches: 15 })],
  ] as const
  for (const [why, close] of gates) {
    close()
    tellLineUps(role)
    tellGoldLeague(role, run())
    await game.wait(200)
    await game.tap('btn_match')
    await game.see(word(why))
    expect(refusalOf(role, wish)).toBeTruthy()
  }
  Object.assign(today, { matches: 0, defeats: 0 })
  team[0] = first
  tellLineUps(role)
  tellGoldLeague(role, run())
  expect(refusalOf(role, { ...wish, banPick: 1 })).toBeTruthy()
})

test('a win brings points, coins and two prizes, and leads back to the page', async () => {
  const coins = countOf(role, LEAGUE_COIN)
  duelist.disarmNextRobot()
  await game.tap('btn_match')
  await duelist.confirm('ViewSelectMatchNew', 'btn_match')
  await fight(game, 'play')
  await game.see('result_other > text_name', word('goldLeague_other_txt_name'))
  await game.see('txt_add', '+20')
  // What events give for a win stands beside the coins.
  for (const id of [LEAGUE_COIN, ELF_MAGIC])
    await game.see('ViewPvpEndGoldLeague > list_reward', ItemTableDataUtils.getName(id))
  // The player may report whom they have met.
  expect(CommonTipsControl.getInstance().reports.m_reportNum).toBeGreaterThan(0)
  await leaveEndScreen()
  await game.see('txt_times', '(1/15)')
  expect(countOf(role, LEAGUE_COIN)).toBe(
    coins + sureIn(settings.fightwin_kings_coin_drop_id.value, LEAGUE_COIN),
  )

  const diamonds = countOf(role, ItemId.diamond)
  const shown = rewardsShown()
  expect(placeWith(item(ItemId.diamond, 20), item(ItemId.gold, 1000))).toBeDefined()
  await takePrize('btn_firstWin')
  await game.tap('btn_firstWin')
  await game.see(word('goldLeague_first_win_taken'))
  expect(countOf(role, ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
  await takePrize('prize_1 > click')
  expect(VOGoldLeagueControl.getInstance().rewardsData.map(({ state }) => state)).toEqual([2, 0, 0, 0, 0, 0])

  await game.tap('btn_rank')
  await game.see('item_me > txt_score', '20')
  await game.tap('ViewGoldLeagueRank > btn_close')
})

test('its end waits for a match, which still counts, then mails the prize of the place', async () => {
  duelist.disarmNextRobot()
  await game.tap('btn_match')
  await duelist.confirm('ViewSelectMatchNew', 'btn_match')
  await onTheField(game)
  const league = run()
  startGoldLeague(game, GoldForm.banPick)
  await fight(game, 'play')
  await game.see('txt_add', '+20')
  await leaveEndScreen()
  await game.see('txt_times', '(0/15)')
  await game.tap('ViewGoldLeagueMain > btn_close')
  expect([scoreIn(role, league), scoreIn(role, run())]).toEqual([42, 0])
  expect(
    mailsOf(role).filter(({ letter }) => 'mailID' in letter && letter.mailID === LeagueMail.goldRank),
  ).toHaveLength(1)
})

test('ban-pick against a robot: nobody fields a banned or forbidden hero, and the clock fills up the pick', async () => {
  const forbidden = commonHeroes.at(-1)!
  await openGoldLeague(game)
  const rows = [run().row, VOGoldLeagueControl.getInstance().activityInfo!.m_activityTableData]
  const { paramVec1 } = rows[0]
  for (const row of rows) Object.assign(row, { paramVec1: [forbidden] })
  await game.tap('btn_match')
  await game.see('txt_step', word('banPK_turn_own'))
  const [own, robot] = openMatchOf(role)!.seats
  const room = VOBanPKControl.getInstance()
  await game.tap('btn_disable')
  await game.see(word('banPK_choose_first'))
  // Marked is enough: the clock bans it.
  const [{ heroID: marked }] = room.getRoleInfo(Camp.other).heros.values
  await game.tap(`hero_${marked}`)
  await game.wait(20_000)
  await game.see('txt_step', word('banPK_pick'))
  expect(room.getDisableHeroListByCamp(Camp.own)).toEqual([marked])

  await game.tap('ViewBanPKMain > btn_close')
  // The robot locks its pick meanwhile.
  await game.wait(3000)
  expect(await game.sees('ViewBanPKMain')).toBe(false)
  await game.tap('btn_match')
  await game.tap('quality_1')
  await game.tap(`hero_${forbidden}`)
  expect([room.getSelectHeroListByCamp(1), banPickRoomOf(role)!.pick(role, [forbidden])]).toEqual([[], false])
  const picked = commonHeroes.find(id => !room.isBanned(id))!
  for (let taps = 0; taps < 3; taps++) await game.tap(`hero_${picked}`)
  expect(room.getSelectHeroListByCamp(1)).toEqual([picked])
  // Who has to log in again finds the room, and what was marked in it.
  go.login()
  await game.tap('btn_begin')
  await game.see('txt_step', word('banPK_pick'))
  expect(room.getSelectHeroListByCamp(1)).toEqual([picked])
  while (room.m_roomState === RoomState.pick) await game.wait(500)
  await game.see('list_select_other')
  expect(await game.sees('random_dice_me')).toBe(false)
  await onTheField(game)
  const fielded = (await duelist.glance()).heroes.map(({ id }) => id)
  expect(fielded).toEqual(own.fighter.heroes.map(({ id }) => id))
  expect([fielded.length, fielded[0]]).toEqual([5, picked])
  expect([...fielded, ...robot.fighter.heroes.map(({ id }) => id)].filter(id => room.isBanned(id))).toEqual(
    [],
  )
  for (const row of rows) Object.assign(row, { paramVec1 })
  await fight(game, 'idle')
  await leaveEndScreen()
  await game.tap('ViewGoldLeagueMain > btn_close')
})

test('three teams against a robot: each round has its own heroes and counts for tasks, and two rounds win', async () => {
  startGoldLeague(game, GoldForm.threeTeams)
  await game.reachHome()
  await openGoldLeague(game)
  await game.tap('btn_match')
  await game.tap('ViewBattleArrayGroupChange > btn_match')
  await game.see(word('hero_picker_incomplete'))
  fillThreeTeams(game)
  const { paramVec1 } = run().row
  Object.assign(run().row, { paramVec1: [lineUps(role).arrays[8][0]] })
  expect(refusalOf(role, { fightType: 8, params: [run().id], banPick: 0, arrayGroup: 1 })).toBe(
    Refusal.notAllowed,
  )
  Object.assign(run().row, { paramVec1 })
  await game.wait(200)
  duelist.disarmNextRobot()
  await game.tap('ViewBattleArrayGroupChange > btn_match')
  await game.see('ViewBattleArraySelect')
  const [own, robot] = openMatchOf(role)!.seats.map(({ teams = {} }) =>
    Object.values(teams).map(averageLevel),
  )
  expect(robot, 'a weaker team finds weaker rivals').toEqual(own)
  expect(new Set(own).size).toBeGreaterThan(1)

  for (const [team, how] of [
    [3, 'play'],
    [1, 'play'],
  ] as const) {
    await game.see('ViewBattleArraySelect > txt_countdown')
    await game.wait(1500)
    await game.tap(`team_${team}`)
    await game.tap('btn_comfirm')
    await onTheField(game)
    const { heroes, pieces, lives } = await duelist.glance()
    expect([heroes.map(({ id }) => id), pieces, lives]).toEqual([lineUps(role).arrays[5 + team], [], 3])
    const kills = killsOf(game)
    await fight(game, how)
    await game.see('ViewPvpEndBattleArryGroup')
    await game.until('the kills', () => killsOf(game) > kills)
  }
  await duelist.confirm('ViewPvpEndBattleArryGroup')
  await leaveEndScreen()
  expect(VOGoldLeagueControl.getInstance().getGoldLeagueServerData()).toMatchObject({
    winNum: 1,
    dayMatchNum: 1,
  })
})

test('who gives up while choosing gets the end screen', async () => {
  await game.tap('btn_match')
  await game.tap('ViewBattleArrayGroupChange > btn_match')
  await game.seeNo('ViewMatching')
  await game.tap('btn_quit')
  await duelist.confirm('ViewAlert')
  await leaveEndScreen()
  expect(todayOf(role, run()).defeats).toBe(1)
})

test('who only looks at their teams, and then fights on the ladder, comes home from there', async () => {
  await game.taps('btn_match', 'ViewBattleArrayGroupChange > btn_close')
  go.homeTab(HomeTab.home)
  await game.reachHome()
  await duelist.findBattle()
  await duelist.giveUp()
  await duelist.goHome()
  await game.wait(1000)
  expect(await game.sees('ViewGoldLeagueMain')).toBe(false)
  await openGoldLeague(game)
})

test('on the day before its matches the page tells of the last league; then it counts to the end, not to midnight', async () => {
  await game.tap('ViewGoldLeagueMain > btn_close')
  startEvent(role, GoldForm.plain, { days: 7 })
  await openGoldLeague(game)
  await game.see('txt_me', word('goldLeague_last_place', ''))
  await game.taps('btn_rank')
  expect(await game.see('ViewGoldLeagueRank > txt_time')).not.toContain(word('goldLeague_word_6'))
  await game.taps('ViewGoldLeagueRank > btn_close')
  await game.tap('btn_firstWin')
  await game.see('ViewHintItem', word('goldLeague_word_8'))
  await game.passDays(1)
  expect(await game.see('txt_time')).toContain(word('goldLeague_word_6'))
  expect(VOGoldLeagueControl.getInstance().countdown.seconds).toBeGreaterThan(4 * DAY_SECONDS)
})
