import { afterAll, expect, test, vi } from 'vitest'
import { duelRowOf } from '@/modules/activity_duel_match/vos/VoDuelMatchControl'
import { godRowOf } from '@/modules/activity_god_and_demon/vos/VoActivityGodAndDemonControl'
import { RankType } from '@/modules/game_king_league/leagueKinds'
import { RankMainControl } from '@/modules/game_setting/panel_rank/RankMainControl'
import { HallOfFameRequestControl } from '@/modules/game_setting/panel_rank/vos/HallOfFameRequestControl'
import { Enum_RANKLIST_TYPE as List } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { DAY_SECONDS } from '@/utils/localDay'
import { duelMatch } from '../content/events/duelMatch'
import { godVsDemon } from '../content/events/godVsDemon'
import { legendGems } from '../content/legendGems'
import { attribute, setAttribute } from '../server/attributes'
import { bestWave } from '../server/cooperation'
import { did } from '../server/deeds'
import { running } from '../server/events/runs'
import { leagueNow, tableOf } from '../server/leagues/kingLeague'
import { wearGem } from '../server/legendGems'
import { skipCompetitions } from '../server/messages/competitions'
import { cardOf } from '../server/people'
import { profileOf } from '../server/profiles'
import { hallOfFame, ranking, rankPage } from '../server/ranks'
import { worldOf } from '../server/roles'
import { seasonEnd, trophiesOf } from '../server/seasons'
import { asAt, now } from '../server/time'
import { veteran } from './play/startGame'

const game = await veteran('Ann')
afterAll(() => game.stop())
const { role } = game.onServer
const { residents } = worldOf(role)
skipCompetitions(role)
const { RANKLIST_TYPE_ACTIVITY_DUEL_MATCH: DUEL_RANKS, RANKLIST_TYPE_ACTIVITY_GOD_DEMON_PLAYER: GOD_RANKS } =
  List
const RED_POINT = 'entrance_ranks > img_point'

test('the panel opens on the hall of fame, where a head leads to its player', async () => {
  expect(await game.sees(RED_POINT)).toBe(false)
  await game.taps('entrance_ranks')
  await game.see('item_first', residents[0].name)
  await game.taps('item_first > item_head')
  await game.see('ViewCheckRoleInfo', residents[0].name)
  await game.taps('ViewCheckRoleInfo > btn_close')
})

test('the list of trophies has the own place, and pages', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 5000)
  await game.taps('tab_battle')
  expect(await game.see('list_rank', 'Ann')).toContain(residents[0].name)
  await game.see('item_me', '5000')
  await game.taps('item_me > item_head')
  expect(await game.sees('ViewCheckRoleInfo')).toBe(false)
  for (let swipe = 0; swipe < 4; swipe++) await game.drag([320, 750], [320, 100])
  await game.wait(2000)
  await game.see('list_rank', '1/5')
  await game.taps('list_rank > btn_right')
  await game.wait(1000)
  const [, top] = await game.placeOf(`list_rank > ${residents[9].name}`)
  expect(top).toBeGreaterThan((await game.placeOf('tab_battle'))[1])
})

test("the player's own gem tells there, too, what is in effect", async () => {
  wearGem(role, 1, legendGems[0].id)
  await game.taps('tab_cooperation', 'tab_battle', 'item_me > item_gem')
  await game.see('ViewLegendStoneUpgrade > list_skill', '已生效')
  await game.taps('ViewLegendStoneUpgrade > btn_close')
})

test('equal scores share a place, and the player stands first among them', () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, attribute(residents[3], Attr.ROLE_ATTR_SCORE))
  const { ranklist, playerrank: own } = rankPage(role, { rankType: List.RANKLIST_TYPE_BATTLE }, 1)
  const [me, equal] = ranklist.slice(own - 1).map(({ rankData }) => rankData)
  expect([me.role?.id, me.realrank, equal.realrank]).toEqual([role.id, own, own])
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 5000)
})

test('who comes after the last place still reads what they have reached', () => {
  const crowd = vi.spyOn(worldOf(role), 'roles', 'get')
  crowd.mockReturnValue([...Array(100).fill(residents[0]), role])
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 10)
  const { playerrank, selfscore } = rankPage(role, { rankType: List.RANKLIST_TYPE_BATTLE }, 1)
  expect([playerrank, selfscore]).toEqual([0, 10])
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 5000)
  crowd.mockRestore()
})

test('who has played no co-op has no place there, until a wave is reached', async () => {
  bestWave(role).wave = 0
  await game.taps('tab_cooperation')
  await game.see('item_me', '未上榜')
  for (const count of [77, 12]) did(role, 'reachedWave', { fightType: 2, count })
  await game.taps('tab_battle', 'tab_cooperation')
  await game.see('item_me', '77')
})

test('a list that cannot be fetched says so, and comes once the line is back', async () => {
  game.isOffline = true
  game.cutLine()
  await game.taps('tab_battle')
  await game.see('排行榜加载失败，请稍后再试')
  await game.taps('tab_cooperation')
  did(role, 'reachedWave', { fightType: 2, count: 78 })
  game.isOffline = false
  await game.see('item_me', '78')
  await game.taps('btn_close')
})

test('nobody loses a place once there are no more battles for it', () => {
  const world = worldOf(role)
  const league = leagueNow()!
  const [duel, gods] = [duelMatch, godVsDemon].map(({ id }) => running(role, id)!)
  const lists = [
    [duel.end, duelRowOf(duel.id).balanceBeginTime, () => ranking(world, { rankType: DUEL_RANKS })],
    [gods.end, godRowOf(gods.id).balanceBeginTime, () => ranking(world, { rankType: GOD_RANKS })],
    [league.endTime, league.settleHour * 3600, () => tableOf(role, league.id, RankType.world)],
  ] as const
  for (const [end, closed, list] of lists) {
    const [before, then, paid] = [end - 2 * closed, end - closed, end - 1].map(time =>
      asAt(time, () => list().map(({ score }) => score)),
    )
    expect(then).not.toEqual(before)
    expect(paid).toEqual(then)
  }
})

test("Monday enshrines the week's best, with one medal for equals, and a red point tells of it until it is seen", async () => {
  setAttribute(residents[0], Attr.ROLE_ATTR_SCORE, 5000)
  await game.passDays(7)
  await game.see(RED_POINT)
  await game.taps('entrance_ranks')
  await game.see('item_first', 'Ann')
  const { m_item_second, m_item_third } = RankMainControl.getInstance().view.m_panel_hall
  expect([m_item_second, m_item_third].map(({ c_rank }) => c_rank.page)).toEqual(['first', 'third'])
  expect(HallOfFameRequestControl.getInstance().checkRedPoint()).toBe(false)
})

test('an old record wins no place in co-op for a week without a battle', async () => {
  const hasPlace = () =>
    JSON.stringify(hallOfFame(role)[List.RANKLIST_TYPE_COOPRATION].playerMap).includes(role.id)
  expect(hasPlace()).toBe(true)
  await game.passDays(7)
  expect([hasPlace(), bestWave(role).wave]).toEqual([false, 78])
})

test('a new season takes trophies from all alike, and no places', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 2400)
  const placeNow = () => rankPage(role, { rankType: List.RANKLIST_TYPE_BATTLE }, 1).playerrank
  const before = placeNow()
  const left = asAt(seasonEnd(role), () => trophiesOf(role))
  // Others see the same of a player who has not come yet.
  const shown = asAt(seasonEnd(role), () => [cardOf(role).score, profileOf(role).score])
  expect(shown).toEqual([left, left])
  await game.passDays(Math.ceil((seasonEnd(role) - now()) / DAY_SECONDS))
  expect([attribute(role, Attr.ROLE_ATTR_SCORE), placeNow()]).toEqual([left, before])
  expect(left).toBeLessThan(2400)
})

test('nobody stands in a ranking who lacks the trophies to take part', () => {
  const world = worldOf(role)
  const weakestIn = (all: ReturnType<typeof ranking>) =>
    Math.min(...all.flatMap(({ roles }) => roles.map(each => attribute(each, Attr.ROLE_ATTR_MAX_SCORE))))
  const hunters = ranking(world, { rankType: List.RANKLIST_TYPE_HUNTINGMATCH })
  expect(hunters.every(({ roles }) => roles.length === 2)).toBe(true)
  const runners = ranking(world, { rankType: List.RANKLIST_TYPE_MYSTIC_REALM_KEY_BEGIN + 1 })
  expect(weakestIn(runners)).toBeGreaterThanOrEqual(2000)
  expect(weakestIn(tableOf(role, leagueNow()!.id, RankType.world))).toBeGreaterThanOrEqual(2000)
})

test.each(['', 'roleid=abc', 'roleid=10030000000000777', 'roleid=99990000000000001'])(
  'the web service has no list for "%s"',
  async query => {
    const reply = await fetch(`${game.server.address}gmsys/weblogic/webc/ranklistgetranklist.php?${query}`)
    expect(await reply.json()).toEqual({ error: 1 })
  },
)
