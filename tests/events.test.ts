import { afterAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { openOdds } from '@/modules/activity_common_info/openInfo'
import { EventType } from '@/modules/activitys/EventType'
import { ActivitysControl } from '@/modules/activitys/panel_activitys/ActivitysControl'
import { ActivityTaskJumpControl } from '@/modules/activitys/panel_activitys/ActivityTaskJumpControl'
import { endCountdown, VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { tokensOfWin } from '@/modules/battle/public_ui/end_parts/fetchPrizes'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendLogin } from '@/modules/protocol/login'
import { go } from '@/modules/utils/go'
import { TaskTableData } from '@/staticdata/home'
import { allEvents } from '../content/allEvents'
import { places } from '../content/calendar'
import { randomArena, winStreak } from '../content/events/arenas'
import { tokens } from '../content/events/markets'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { battleEnded } from '../server/battleEnd'
import { dailyWinPrizeOf, tellDailyWins } from '../server/dailyWin'
import { rivalsAt, turnOf } from '../server/events/calendar'
import { endEvent, startEvent } from '../server/events/course'
import { joined } from '../server/events/joined'
import { running } from '../server/events/runs'
import { ladderToday } from '../server/ladder'
import { tell } from '../server/roles'
import { now, startOf } from '../server/time'
import { mapOf } from '../server/wire'
import { comeAsFarAs, openInHub } from './play/eventLife'
import { newPlayer } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'

// The frame of the events, as one new player meets it. Each event's own life is in `eventLives.test.ts`.

const game = await newPlayer()
afterAll(() => game.stop())

const { role } = game.onServer
const registry = VOActivityControl.getInstance()
const icons = (): number[] =>
  ActivitysControl.getInstance()
    .icons()
    .map(({ id }) => id)
const ID = { rookie: 812030, decks: 812020, market: 812100, sun: 812110 }

beforeEach(async () => {
  go.homeTab(3)
  await game.wait(3100)
})

test('the cards alone call nobody, until one that is held pays', async () => {
  await game.seeNo('entrance_activities')
  setAttribute(role, Attr.ROLE_ATTR_MONTH_CARD_NUM, 1)
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDTIME, now())
  await game.taps('entrance_activities', 'gift_monthCard > btn_buy')
  await takeRewards(game)
  await game.taps('ViewActivity > btn_close')
  await game.seeNo('entrance_activities')
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDTIME, 0)
})

test('nothing is for sale in the first minutes; one of the first packs shows only after a while', async () => {
  expect(icons()).not.toContain(EventType.rookiePacks)
  comeAsFarAs(role, { trophies: 450 })
  await game.until('rookie packs', () => icons().includes(EventType.rookiePacks))
  comeAsFarAs(role, { trophies: 0 })
  expect(icons()).not.toContain(EventType.starterPacks)
  await game.hide(300_000)
  await game.until('starter packs', () => icons().includes(EventType.starterPacks))
})

test('the first wins of a day pay double, and the versus button says so', async () => {
  const prize = [item(ItemId.gold, 50), item(101, 2)]
  const isMarked = async () => (await game.see('pvpModerl')).includes('双倍')
  expect(await isMarked()).toBe(true)
  expect([1, 2, 3, 4].map(() => dailyWinPrizeOf(role, prize).length)).toEqual([1, 1, 1, 0])
  await game.wait(200)
  expect(await isMarked()).toBe(false)
  await game.passDays(1)
  expect(await isMarked()).toBe(true)
  ladderToday(role).battlesOfDay = settings.daily_battle_reward_times.value
  tellDailyWins(role)
  await game.wait(200)
  expect(await isMarked()).toBe(false)
})

test('a first look and a free pack keep the red point on; a second tap is turned away; a pack that is gone stands last', async () => {
  endEvent(role)
  startEvent(role, EventType.rookiePacks)
  await openInHub(game, EventType.rookiePacks)
  await game.see('event_10011 > img_point')
  await tap(game, 'btn_free')
  await takeRewards(game)
  await tap(game, 'gear_812032 > btn_buy')
  await game.see('操作太快啦，请稍等一下')
  await game.seeNo('event_10011 > img_point')
  expect((await game.screen()).match(/gear_\d+/g)).toEqual([
    'gear_812032',
    'gear_812033',
    'gear_812034',
    'gear_812031',
  ])

  await game.wait(3000)
  await pay(game, 'gear_812032 > btn_buy')
  await takeRewards(game)
  const diamonds = countOf(role, ItemId.diamond)
  SendLogin.__cs__p_recharge_role_recharge({ rechargeID: 812032, rechargeNum: 1 })
  await game.wait(500)
  expect([await game.sees('btn_ensure'), countOf(role, ItemId.diamond)]).toEqual([false, diamonds])
})

test('an event above the level opens with the level; one that begins meanwhile wears a badge until it is opened', async () => {
  startEvent(role, EventType.starMarket)
  await game.wait(200)
  expect([icons().includes(EventType.starMarket), running(role, ID.market)]).toEqual([false, undefined])
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 8)
  await game.until('market', () => icons().includes(EventType.starMarket))
  await game.wait(3000)
  go.homeTab(3)

  await openInHub(game, EventType.rookiePacks)
  startEvent(role, EventType.songOfSun, { inSeconds: 5 })
  await game.see('event_10080 > mark_new')
  await tap(game, 'event_10080')
  await game.see('ViewSongOfSun')
  expect(await game.sees('event_10080 > mark_new')).toBe(false)
  expect(await game.sees('ViewActivityNoviceToPup')).toBe(false)
})

test('a good is traded up to its limit, for tokens that victories bring', async () => {
  // Their pictures come during the battle.
  expect(tokensOfWin().map(({ id }) => id)).toContain(tokens.sand.id)
  const won = [1, 2, 3, 4, 5, 6].flatMap(() =>
    battleEnded(role, { fightType: 1, isWon: true, hasFought: true }),
  )
  give(
    role,
    won.filter(({ dropID }) => dropID === tokens.sand.id),
  )
  await openInHub(game, EventType.starMarket)
  await game.see('cap_text_num', '50')
  await tap(game, 'good_1 > btn_cost', 'btn_type')
  await game.see('星砂不足')
  for (const left of ['今日剩余 1/2', '今日剩余 0/2']) {
    await tap(game, 'good_5 > btn_cost', 'btn_type')
    await takeRewards(game)
    await game.see('good_5 > txt_sale', left)
  }
  // What is gone has moved to the end.
  await game.drag([320, 800], [320, 400])
  await game.wait(1500)
  await tap(game, 'good_5 > text_sellout')
  await game.see('该商品每天最多可兑换2次')
  await game.see('cap_text_num', '30')
  // No sixth victory brings more today.
  await tap(game, 'btn_confirm')
  await game.see('今天对战的代币已领完')
})

test('a look that the player owns is not on sale; a timed card is, and tells who needs none', async () => {
  const [PORTRAIT, CARD] = [item(1004), item(ItemId.autoQueueCard)]
  give(role, [PORTRAIT, CARD])
  await openInHub(game, EventType.starMarket)
  await game.see('good_1 > text_sellout', '已拥有')
  setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
  await game.drag([320, 800], [320, 400])
  await game.wait(1500)
  await tap(game, 'good_7 > btn_cost')
  await game.see('ViewMallBuy > txt_info', '终身卡')
  await tap(game, 'ViewMallBuy > btn_close')
})

test('an event that ends under its rewards leaves them on the screen, and the hub turns to the first icon', async () => {
  await openInHub(game, EventType.starMarket)
  await tap(game, 'good_6 > btn_cost', 'btn_type')
  await game.see('ViewOpenCompensateRewardInfo')
  endEvent(role, EventType.starMarket)
  await game.see('ViewActivityNoviceToPup')
  await takeRewards(game)
  expect(await game.sees('ViewCommonConvert')).toBe(false)
  startEvent(role, EventType.starMarket)
  await tap(game, `event_${EventType.starMarket}`, 'btn_help')
  await game.see('ViewAcitivityCommonInfo')
  endEvent(role, EventType.starMarket)
  await game.seeNo('ViewAcitivityCommonInfo')
  go.activity(EventType.starMarket)
  await game.see('当前未开放')
})

test('the sun gives each prize once, and invites to no purchase in its last ten minutes', async () => {
  const beginTime = running(role, ID.sun)!.begin
  const endIn = (seconds: number) =>
    tell(role, activity.Activity_SyncActivityItemData, {
      data: { activityID: ID.sun, isRuning: true, beginTime, endTime: now() + seconds },
    })
  await openInHub(game, EventType.songOfSun)
  endIn(604)
  await game.see('ViewSongOfSun > txt_info')
  await game.seeNo('ViewSongOfSun > txt_info')
  endIn(3600)
  await game.see('ViewSongOfSun > txt_info')
  for (let bought = 0; bought < 8; bought++) {
    await pay(game, 'btn_buy')
    await takeRewards(game)
    await game.wait(1000)
  }
  expect((await game.screen()).match(/img_won/g)).toHaveLength(8)
  await tap(game, 'btn_buy')
  await game.see('奖励已经全部领完啦')
  endIn(590)
  await tap(game, 'btn_buy')
  await game.see('活动结束前10分钟内无法购买')
})

test('announced events open and end by the clock; what is over or called off does not open', async () => {
  const record = (activityID: number, begin: number, end: number) =>
    [activityID, { activityID, isRuning: false, beginTime: now() + begin, endTime: now() + end }] as const
  registry.badges.clear()
  tell(role, activity.Activity_SyncActivityData, {
    activityData: mapOf([
      record(ID.rookie, 5, 20),
      record(ID.decks, -20, -5),
      record(ID.market, 5, 3600),
      record(1, 5, 20),
    ]),
  })
  tell(role, activity.Activity_SyncActivityItemData, { data: { activityID: ID.market } })
  await game.wait(3000)
  expect(icons()).toEqual([])
  await game.wait(3000)
  expect([icons(), [...registry.badges], registry.running(EventType.lineUpPacks)]).toEqual([
    [EventType.rookiePacks],
    [],
    undefined,
  ])
  expect(GameCDControl.getInstance().getLeftSecond(endCountdown(EventType.rookiePacks))).toBeGreaterThan(10)
  await openInHub(game, EventType.rookiePacks)
  await game.wait(15_000)
  await game.seeNo('ViewActivity')
  await game.seeNo('entrance_activities')
})

test('rebate odds list the other rewards last', async () => {
  openOdds(7)
  expect(await game.see('list_info')).toMatch(/传说英雄卡.*普通英雄卡.*其他奖励.*金币/s)
})

test('a task leads to where it is done, unless that is locked', async () => {
  const jumps = ActivityTaskJumpControl.getInstance()
  const tabs = vi.spyOn(go, 'homeTab')
  onTestFinished(() => tabs.mockRestore())
  const { voRole } = MeControl.getInstance()
  const { level } = voRole
  voRole.level = 2
  for (const [type, finishParam1] of [
    // Gold comes from battles while the patrol is locked.
    [26, 0],
    [13, 7],
    [99, 0],
    [13, 1],
    // A chest waits at home, so nobody is led to the shop.
    [6, 0],
  ])
    jumps.jumpToWay(Object.assign(new TaskTableData(), { type, finishParam1 }))
  voRole.level = level
  expect(tabs.mock.calls.map(([tab]) => tab)).toEqual([3, 3, 3])
})

test.each([
  [7, 3, false],
  [5, 4, true],
  [9, 1, true],
  [2, 4, false],
])('of %i events with room for %i, so many run, and none waits for ever', (count, room, isByDay) => {
  const turns = Array.from({ length: count }, (_, at) => turnOf(at, count, room, isByDay))
  expect(turns.filter(([first]) => startOf(first) <= now())).toHaveLength(Math.min(count, room))
  expect(Math.max(...turns.map(([first]) => startOf(first)))).toBeLessThan(now() + count * 7 * 86_400)
})

test('the random arena runs while its tickets can be won', () => {
  const modes = rivalsAt('modes')
  const weekOf = ({ id }: { id: number }) =>
    turnOf(
      modes.findIndex(mode => mode.id === id),
      modes.length,
      places.modes[0],
      false,
    )
  expect(weekOf(randomArena)).toEqual(weekOf(winStreak))
})

test('no two events of the hub look the same', () => {
  const named = new Map(
    allEvents.flatMap(({ hub, clientType }) =>
      hub ? [[word(`event_${clientType}` as WordKey), hub.icon]] : [],
    ),
  )
  const icons = [...named.values()]
  expect(icons.filter((icon, at) => icons.indexOf(icon) < at)).toEqual([])
})

test('after the next login the calendar runs by itself again, with room for no more than fit', async () => {
  const { created } = role
  role.created = now() + 40 * 86_400
  await game.hide(40 * 86_400_000)
  go.login()
  expect(registry.getVOActivitys()).toEqual([])
  await tap(game, 'btn_begin')
  await game.see('ViewRegression')
  await game.closeGreetings()
  await game.see('entrance_activities')
  const inTurn = () => rivalsAt('hub').flatMap(({ id }) => (registry.m_data.getObj(id)?.isRuning ? id : []))
  expect(inTurn(), 'newcomers have a week of their own').toEqual([])
  role.created = created
  const level = attribute(role, Attr.ROLE_ATTR_LEVEL)
  comeAsFarAs(role, { level: 10 })
  await game.wait(200)
  expect(inTurn()).toHaveLength(Math.min(rivalsAt('hub').length, places.hub[0]))
  expect(icons()).not.toContain(EventType.rookiePacks)
  const begun = rivalsAt('hub').flatMap(({ id, condMaxScore }) =>
    joined(role)[id] && !condMaxScore ? id : [],
  )
  role.created = now()
  comeAsFarAs(role, { trophies: 0 })
  await game.wait(200)
  expect(inTurn(), 'what a role has joined goes on').toEqual(expect.arrayContaining(begun))
  expect(begun).not.toEqual([])
  comeAsFarAs(role, { level })
})

test('a league stands on home as soon as its trophies are won', async () => {
  const isThere = () => game.sees('ButtonHomeGoldLeague')
  await game.closeGreetings()
  startEvent(role, 26001, { days: 6 })
  await game.wait(500)
  expect(await isThere()).toBe(false)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 500)
  await game.wait(500)
  await game.closeGreetings()
  await game.until('the gold league', isThere)
})
