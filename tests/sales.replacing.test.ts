import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest'
import * as settings from '@/globals/settings'
import { curRechargeNumShow } from '@/modules/activity_anni_recharge_rank/amounts'
import { ActivityMultipleFundsMainControl } from '@/modules/activity_groupfund/panel_activity_multiple_funds/ActivityMultipleFundsMainControl'
import { VoOpenBoxRebateControl } from '@/modules/activity_openbox_rebate/VoOpenBoxRebateControl'
import { VoTimeLimitGroupControl } from '@/modules/activity_timelimit_seckill_group/VoTimeLimitGroupControl'
import { EventType } from '@/modules/activitys/EventType'
import { eventNews, shownEvent } from '@/modules/activitys/events'
import { ActivityHubPanel } from '@/modules/activitys/panel_activitys/ActivityHubPanel'
import { ActivitysControl } from '@/modules/activitys/panel_activitys/ActivitysControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
import { HintControl } from '@/modules/hint/HintControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { SendActivity } from '@/modules/protocol/activity'
import { SendActivityRedPacket } from '@/modules/protocol/activityredpacket'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { game as lookups } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { DAY_SECONDS } from '@/utils/localDay'
import { figures } from '../content/blindBox'
import { relics } from '../content/equipment'
import { BLESSING_TOKEN } from '../content/events/benediction'
import { Packets } from '../content/events/dailyPerks'
import { LadderFund } from '../content/events/funds'
import { LOGIN_FUND } from '../content/events/loginFund'
import { Chain } from '../content/events/packChains'
import { Rebate } from '../content/events/rechargeRebates'
import { Chest, Good } from '../content/prizes'
import { rebateChest } from '../content/rebateChest'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { battleEnded } from '../server/battleEnd'
import { did } from '../server/deeds'
import { arranged } from '../server/events/calendar'
import { claimable, endEvent, followEvents, startEvent } from '../server/events/course'
import { running } from '../server/events/runs'
import { annexOf, mailsOf } from '../server/mailbox'
import { hasPrize, takeAll } from '../server/prizes'
import { rowOf } from '../server/tables'
import { taskPrizes } from '../server/tasks'
import { deliver, maySell, purchasesOf } from '../server/till'
import { dayOf, mondayOf, now, startOf, weekOf } from '../server/time'
import { openInHub } from './play/eventLife'
import { inMails } from './play/mails'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { pay, takeRewards, takeRewardsAndChest, tap } from './play/steps'
import { endBattle } from './play/verdict'

// The rules of their own that sales, funds and daily perks have. Their plain lives are in `eventLives.test.ts`.

await import('@/modules/battle/battleScript')
const game = await veteran()
const { role } = game.onServer
afterAll(() => game.stop())
afterEach(() => vi.restoreAllMocks())

beforeEach(async () => {
  go.homeTab(HomeTab.home)
  await game.wait(3100)
})

const isOnSale = (rechargeID: number): boolean => maySell(role, rowOf(RechargeTableData, rechargeID)!, 1)

/** Buys without the chests' shows. */
function bought(recharge: number): Promise<void> {
  did(role, 'recharged', { recharge, count: rowOf(RechargeTableData, recharge)!.money })
  return game.wait(300)
}

async function gainOf(id: number, work: () => Promise<unknown>): Promise<number> {
  const before = countOf(role, id)
  await work()
  await game.wait(500)
  return countOf(role, id) - before
}

async function withCancelledVideo(work: () => Promise<unknown>): Promise<void> {
  const usual = settings.settingOf
  const spy = vi.spyOn(settings, 'settingOf')
  spy.mockImplementation(asked => (asked === 'browser_ad_result' ? '0' : usual(asked)))
  await work()
  await game.wait(3100)
  spy.mockRestore()
  // It was so short that a ticket is offered in its place.
  await tap(game, 'ViewCommonTips > btn_close')
}

test('a red packet comes after its wait, for a whole video, and the next one after that', async () => {
  const ask = async () =>
    SendActivityRedPacket.__cs__p_activity_receivedayredpacket({ activityID: Packets.newcomer })
  expect(await gainOf(ItemId.diamond, ask)).toBe(0)
  await game.hide(550_000)
  expect(await game.sees('drifting_0')).toBe(false)
  await game.hide(50_000)
  await tap(game, 'drifting_0', 'ViewRedPacket > btn_close')
  await game.seeNo('ViewRedPacket')
  await tap(game, 'drifting_0')
  const open = () => tap(game, 'ViewRedPacket > btn_open')
  expect(await gainOf(ItemId.diamond, () => withCancelledVideo(open))).toBe(0)
  const shown = rewardsShown()
  expect(await gainOf(ItemId.diamond, open)).toBe(shown(ItemId.diamond))
  await takeRewards(game)
  await game.seeNo('ViewRedPacket')
  await game.seeNo('drifting_0')
  expect(await gainOf(ItemId.gold, ask)).toBe(0)
})

test('the pig grows with wins, opens by itself once the player knows it, and pays what it holds', async () => {
  async function win(): Promise<void> {
    await endBattle(game, { won: true })
    await game.wait(1500)
    await tap(game, 'btn_ensure')
    await game.wait(1000)
  }
  async function leave(): Promise<void> {
    await game.tap((await game.sees('btn_ensure1')) ? 'btn_ensure1' : 'btn_ensure')
    await game.reachHome()
  }
  await win()
  expect(await game.sees('ViewImpactGoldPig')).toBe(false)
  await tap(game, 'btn_pig')
  await game.see('txt_diamonds', '90')
  await tap(game, 'ViewImpactGoldPig > btn_close')
  await leave()
  await win()
  await game.see('txt_diamonds', '120')
  expect([852741, 852743].map(isOnSale)).toEqual([false, false])
  expect(await gainOf(ItemId.diamond, () => pay(game, 'btn_recharge'))).toBe(120)
  await takeRewards(game)
  await game.seeNo('ViewImpactGoldPig')
  await game.seeNo('btn_pig')
  expect([852742, 852750].map(isOnSale)).toEqual([false, false])
  await leave()
})

test("the party adds to a day's first five battles of its modes, and leads to them", async () => {
  const favours = (fightType: number): number =>
    battleEnded(role, { fightType, isWon: true, hasFought: true }).filter(
      ({ dropID }) => dropID === Good.stone,
    ).length
  await tap(game, 'entrance_weekParty')
  await game.see('pro_bar', '2/5')
  // The co-op event's battles count as well, and the guided one with which a newcomer begins.
  const { randomArena, cooperation, cooperationGuide, cooperationActivity, ladder } = FightType
  const played = [randomArena, cooperation, cooperationGuide, cooperationActivity, ladder]
  expect(played.map(favours)).toEqual([0, 1, 1, 1, 0])
  await game.see('pro_bar', '5/5')
  await tap(game, 'btn_cooperate')
  await game.see('ViewSelectCooperation')
  await game.seeNo('ViewWeekPartyReward')
})

test("the page of a party shows what a battle brings, also when the player's own falls on a weekend's", async () => {
  for (const party of [EventType.weekParty, EventType.secondWeekParty]) {
    endEvent(role, party)
    startEvent(role, party)
  }
  await tap(game, 'entrance_weekParty')
  await game.see('list_reward > txt_num#1', 'x3')
  const paid = battleEnded(role, { fightType: FightType.ladder, isWon: false, hasFought: true })
  expect(paid.filter(({ dropID }) => dropID === Good.stone)).toMatchObject([{ dropNum: 3 }, { dropNum: 3 }])
  for (const party of [EventType.weekParty, EventType.secondWeekParty]) endEvent(role, party)
})

test('hero bags page from the newest, stand together among the flash sales, and are sold once', async () => {
  const [CARDS, POWER, RELIC] = [852220, 852221, 852222]
  const { heroId } = relics[0]
  await tap(game, 'entrance_flashBag')
  expect(await game.sees('btn_left_bag')).toBe(false)
  await game.see('ViewSeckillGiftBag > btn_recharge', '45')
  // The hero's relics are levelled one after the other, and none is begun.
  await game.see('ViewSeckillGiftBag > bar_num', '10/10')
  await tap(game, 'btn_right_bag', 'btn_right_bag', 'ViewSeckillGiftBag > btn_close', 'entrance_flashBag')
  expect(await game.sees('btn_right_bag')).toBe(false)
  expect(await gainOf(heroId, () => pay(game, 'btn_recharge'))).toBe(10)
  await takeRewards(game)
  await game.see('ViewSeckillGiftBag > btn_recharge', '45')
  await tap(game, 'ViewSeckillGiftBag > btn_close')
  did(role, 'raisedHero', { hero: heroId, level: 5 })
  expect([CARDS, POWER, RELIC].map(isOnSale)).toEqual([false, true, true])

  const other = relics[1].heroId
  await game.hide(3600_000)
  for (const level of [5, 6, 8]) did(role, 'raisedHero', { hero: other, level })
  await game.wait(300)
  const entries = VoTimeLimitGroupControl.getInstance().m_GroupData
  expect(entries.map(({ sortType, offers }) => [sortType, offers.length])).toEqual([
    [2, 1],
    [3, 1],
    [3, 1],
    [4, 1],
    [5, 2],
    [6, 1],
  ])
})

test('a flash sale that is sold out or over leaves the others on the list', async () => {
  const names = () => VoTimeLimitGroupControl.getInstance().m_GroupData.map(({ name }) => name)
  const hints = vi.spyOn(HintControl.getInstance(), 'hint')
  await tap(game, 'entrance_flashSale', 'offer_852201 > btn_buy', 'btn_cancel', 'offer_852201 > btn_buy')
  expect(hints.mock.calls.map(([key]) => key)).toContain('recharge_delay_fast')
  await bought(852201)
  await game.see('offer_852201 > txt_buy_num', '1/2')
  await bought(852201)
  await game.seeNo('offer_852201')
  await game.see('offer_852202')
  expect(isOnSale(852201)).toBe(false)
  await tap(game, 'ViewSeckillGiftGroup > btn_close')

  // The veteran's own bags end an hour before those of the second hero.
  await game.hide(11.5 * 3600_000)
  await game.findEntrance('entrance_flashSale')
  expect(names().filter(name => name.startsWith('bag'))).toEqual([`bags_${relics[1].heroId}`])
  expect(isOnSale(852222)).toBe(false)
})

test("the shop's day package and its packs shut each other out; other free packs take a whole video", async () => {
  const [SMALL, PACKAGE] = [852012, 852019]
  await openInHub(game, EventType.giftShop)
  await tap(game, 'tab_week')
  const byVideo = () => tap(game, 'gear_852021 > btn_ad')
  expect(await gainOf(ItemId.diamond, () => withCancelledVideo(byVideo))).toBe(0)
  const shown = rewardsShown()
  expect(await gainOf(ItemId.diamond, byVideo)).toBe(shown(ItemId.diamond))
  await takeRewards(game)

  // What the player had none of is marked as new.
  take(role, [item(Good.stone, countOf(role, Good.stone))])
  await game.wait(3000)
  await tap(game, 'tab_weekend', 'gear_852041 > btn_ad')
  await game.see('ViewOpenCompensateRewardInfo', '新')
  await takeRewards(game)
  await tap(game, 'tab_week')
  endEvent(role, EventType.giftsOfWeek)
  await game.seeNo('tab_week')
  // Its neighbour is open now.
  await game.see('gear_852031')

  await tap(game, 'tab_day')
  await game.see('btn_recharge')
  await bought(PACKAGE)
  await game.seeNo('btn_recharge')
  await game.see(`gear_${SMALL} > img_gone`)
  await game.see('gear_852011 > btn_free')
  expect(isOnSale(SMALL)).toBe(false)
  await game.passDays(1)
  await game.see('btn_recharge')
  await bought(SMALL)
  await game.seeNo('btn_recharge')
  expect([PACKAGE, SMALL + 1].map(isOnSale)).toEqual([false, true])
})

test('where no money is taken, shops offer what can be had, and an event that only sells is not there', async () => {
  expect(shownEvent(EventType.chargeTiers)).toBeDefined()
  vi.spyOn(lookups, 'mayRecharge').mockReturnValue(false)
  expect(shownEvent(EventType.chargeTiers)).toBeUndefined()
  await openInHub(game, EventType.giftShop)
  await tap(game, 'tab_month')
  await game.see('gear_852031')
  expect(await game.sees('gear_852032')).toBe(false)
  // Nothing is left there for good.
  await tap(game, 'tab_once', 'gear_852002 > btn_ad')
  // The second ones are those of its chest.
  for (const _ of [1, 2]) await takeRewards(game)
  await game.seeNo('tab_once')
  await tap(game, 'ViewActivity > btn_close')
  // The VIP gifts that are open stay, without a word of points for money.
  await tap(game, 'entrance_privilege')
  await game.see('ViewActivityPrivilege > btn_free')
  expect(await game.sees('progress_vip')).toBe(false)
  await tap(game, 'ViewActivityPrivilege > btn_close')
})

test('offers that the player has not seen greet them once, from the second day on', async () => {
  did(role, 'raisedHero', { hero: relics[2].heroId, level: 5 })
  const comeHome = async () => {
    go.homeTab(HomeTab.shop)
    await game.wait(500)
    go.homeTab(HomeTab.home)
    await game.wait(1000)
  }
  await comeHome()
  await game.see(`ViewSeckillGiftGroup > bags_${relics[2].heroId}`)
  expect(await game.sees('offer_852202')).toBe(false)
  await tap(game, 'ViewSeckillGiftGroup > btn_close')
  await comeHome()
  expect(await game.sees('ViewSeckillGiftGroup')).toBe(false)

  // The next bag of the same hero doesn't, nor does the next round of a sale.
  did(role, 'raisedHero', { hero: relics[2].heroId, level: 8 })
  startEvent(role, EventType.weekendSale)
  await comeHome()
  expect(await game.sees('ViewSeckillGiftGroup')).toBe(false)
  // For what is only for sale there is no red point.
  expect(await game.hasEntrance('entrance_flashSale')).toBe(true)
  expect(await game.hasEntrance('entrance_flashSale > img_point')).toBe(false)
})

test('a pack of a chain opens only when the one before it is sold out', async () => {
  const [FREE, CHEAP, TWICE, PAID] = [1, 2, 3, 4].map(at => Chain.stairs + at)
  startEvent(role, EventType.giftStairs)
  await openInHub(game, EventType.giftStairs)
  await game.see(`gear_${CHEAP} > img_locked`)
  // Whoever begins to climb knows what the last steps cost.
  await game.see(`gear_${PAID} > btn_buy`, '12')
  const askFor = async (positionID: number) => {
    SendActivity.__cs__p_activity_coinrecharge_receiveprize({ activityID: Chain.stairs, positionID })
    await game.wait(300)
  }
  expect(await gainOf(ItemId.gold, () => askFor(CHEAP))).toBe(0)
  await tap(game, `gear_${FREE} > btn_free`)
  await takeRewards(game)
  expect(
    await gainOf(ItemId.diamond, () => tap(game, `gear_${CHEAP} > btn_cost`, 'ViewAlert > btn_cost')),
  ).toBe(-30)
  await takeRewards(game)
  for (const _ of [1, 2]) {
    expect(isOnSale(PAID)).toBe(false)
    await askFor(TWICE)
    await takeRewards(game)
  }
  expect(isOnSale(PAID)).toBe(true)
  expect(await gainOf(ItemId.gold, () => askFor(PAID))).toBe(0)
  await game.seeNo(`gear_${PAID} > img_locked`)

  // Where no money is taken, the chain ends before it.
  vi.spyOn(lookups, 'mayRecharge').mockReturnValue(false)
  go.homeTab(HomeTab.home)
  await openInHub(game, EventType.giftStairs)
  await game.see(`gear_${FREE}`)
  expect(await game.sees(`gear_${PAID}`)).toBe(false)
})

test.each([
  [123_400, '¥1***'],
  [1250, '¥1***'],
  [600, '¥*'],
])("another player's %i hundredths read %s", (money, shown) => {
  expect(curRechargeNumShow(money).replace(/^(.*)元$/, '¥$1')).toBe(shown)
})

test('the arrows of the hub bring the next icon to the edge, and call to those beyond it', async () => {
  await openInHub(game, EventType.giftShop)
  const strip = ActivityHubPanel.getInstance().view.m_list_activitys.scrollPane!
  const calls = async () => [
    await game.sees('ViewActivity > btn_left > img_point'),
    await game.sees('ViewActivity > btn_right > img_point'),
  ]
  strip.scrollTo(0, 0)
  expect(await calls()).toEqual([false, true])
  // The last ones are funds, which call only once they are bought.
  strip.scrollTo(1e6, 0)
  expect(await calls()).toEqual([true, false])
  for (const [from, arrow, to] of [
    [108, 'btn_right', 204],
    [108, 'btn_left', 102],
    [204, 'btn_left', 102],
  ] as const) {
    strip.scrollTo(from, 0)
    await tap(game, `ViewActivity > ${arrow}`)
    await game.wait(500)
    expect(strip.scrollX).toBe(to)
  }
  // Each tap counts, also while the strip still moves.
  strip.scrollTo(0, 0)
  for (let taps = 0; taps < 3; taps++) {
    await game.tap('ViewActivity > btn_right')
    await game.wait(150)
  }
  await game.wait(1000)
  expect(strip.scrollX).toBe(3 * 102)
})

test('the chosen event stays in sight when others begin before it', async () => {
  const hub = ActivitysControl.getInstance()
  const [first, ...others] = hub.icons()
  await openInHub(game, first.id)
  vi.spyOn(hub, 'icons').mockReturnValue([...others, first])
  eventNews.event('EVENT_NEWS')
  await game.wait(500)
  const { scrollPane: strip, width } = ActivityHubPanel.getInstance().view.m_list_activitys
  expect(strip!.scrollX + width).toBeGreaterThan(102 * others.length)
})

test('the ranking hides the amounts ahead of the player, and mails the prize that their total allows', async () => {
  startEvent(role, EventType.chargeRanks)
  did(role, 'recharged', { recharge: 0, count: 500_000 })
  await tap(game, 'entrance_rechargeRanks')
  await game.see('item_rank_1 > txt_score', '5000')
  expect(await game.see('item_rank_2 > txt_score')).not.toContain('*')
  endEvent(role, EventType.chargeRanks)
  await game.seeNo('ViewAnniRechargeRank')
  expect(mailsOf(role).flatMap(annexOf)).toContainEqual(item(Chest.choice, 3))

  await game.wait(1000)
  startEvent(role, EventType.chargeRanks)
  did(role, 'recharged', { recharge: 0, count: 600 })
  await tap(game, 'entrance_rechargeRanks')
  await game.see('item_rank_1 > txt_score', '*')
  await game.see('item_rank_me > txt_score', '6')
  await tap(game, 'item_rank_me > btn_box')
  await game.see('ViewAnniAwardPreview')
  await tap(game, 'ViewAnniAwardPreview > btn_confirm')
  // Spending brings no figure, so only who has one from elsewhere is shown how to order it.
  expect(await game.sees('btn_go')).toBe(false)
  give(role, [item(figures[0].id)])
  await tap(game, 'btn_help', 'ViewAnniRechargeRankHelp > btn_go')
  await game.see('ViewBlindBoxCourse')
})

test('funds pay their paid prizes only once they are bought, and each only once', async () => {
  expect(takeAll(taskPrizes(role, [852541]))).toEqual([])
  await tap(game, 'entrance_growthFund', 'tab_fund_10523')
  const claimAll = async (list: string) => {
    await tap(game, `tier_1 > ${list} > click`)
    await takeRewards(game)
  }
  expect(await gainOf(Good.stone, () => claimAll('free_list'))).toBe(0)
  await tap(game, 'tier_1 > vip_list > txt_num')
  await game.see('购买基金后即可领取')
  await tap(game, 'ViewRoleHeadInfo > btn_close')
  const { scrollPane: track } = ActivityMultipleFundsMainControl.getInstance().view.m_list_reward
  await game.scroll('list_reward', 400)
  expect(track!.scrollY).toBeGreaterThan(200)
  await pay(game, 'ViewGrowUpFundMain > btn_buy')
  // The first tier, which pays now, is in sight again.
  expect(track!.scrollY).toBe(0)
  expect(purchasesOf(role, LadderFund.score.id).total).toBe(1)
  expect(isOnSale(LadderFund.score.id)).toBe(false)
  await game.seeNo('ViewGrowUpFundMain > btn_buy')
  const ask = async () =>
    SendActivity.__cs__p_activity_newgrowthfund_receiveprize({ activityID: LadderFund.score.id })
  expect(await gainOf(Good.stone, () => tap(game, 'tier_1 > vip_list > click'))).toBeGreaterThan(0)
  await takeRewards(game)
  expect(await gainOf(ItemId.diamond, ask)).toBe(0)
  for (const clientType of [
    EventType.trophyFund,
    EventType.levelFund,
    EventType.trialFund,
    EventType.coopFund,
  ]) {
    await game.see('ViewGrowUpFundMain')
    endEvent(role, clientType)
    await game.seeNo(`tab_${clientType}`)
  }
  await game.seeNo('ViewGrowUpFundMain')
})

test('the raffle takes the place of the one-yuan offer at the moment when that runs out', async () => {
  await game.hide((role.created + 3 * DAY_SECONDS - 20 - now()) * 1000)
  startEvent(role, EventType.luckRaffle)
  await game.wait(2000)
  expect(await game.hasEntrance('entrance_oneYuan')).toBe(true)
  expect(await game.hasEntrance('entrance_luckRaffle')).toBe(false)
  await game.wait(20_000)
  expect(await game.hasEntrance('entrance_luckRaffle')).toBe(true)
  expect(await game.hasEntrance('entrance_oneYuan')).toBe(false)
})

test("yesterday's pig, paid for after midnight, leaves today's one whole", async () => {
  startEvent(role, EventType.dailyPig)
  did(role, 'won', { fightType: 1 })
  await openInHub(game, EventType.dailyPig)
  await tap(game, 'btn_recharge')
  await game.passDays(1)
  expect(await gainOf(ItemId.diamond, () => tap(game, 'btn_ensure'))).toBe(180)
  await takeRewards(game)
  await game.see('ViewGoldPigPage > txt_diamonds', '120')
})

test('a daily rebate counts each day by itself, and mails what was left; the big one adds the days up', async () => {
  for (const clientType of [EventType.dailyRebate, EventType.totalRebate]) startEvent(role, clientType)
  const spend = (count: number) => did(role, 'recharged', { recharge: 0, count })
  spend(3000)
  await openInHub(game, EventType.dailyRebate)
  await game.see('goal_68 > progress_task', '30/68')
  // The clock tells how long the goals can still be reached, and not when the event ends.
  expect(await game.see('ViewRechargeRebate > txt_time')).not.toContain('天')
  const mailed = inMails(role, ItemId.diamond)
  await game.passDays(1)
  expect(inMails(role, ItemId.diamond) - mailed).toBeGreaterThanOrEqual(100)
  spend(3800)
  await game.see('goal_68 > progress_task', '38/68')
  await openInHub(game, EventType.totalRebate)
  await game.see('goal_98 > progress_task', '68/98')
})

test('the login fund pays for the days on which the player came, also for those before it was bought', async () => {
  startEvent(role, EventType.loginFund)
  await game.passDays(1)
  await openInHub(game, EventType.loginFund)
  expect(await game.sees('ViewLoginFund > btn_get')).toBe(false)
  await pay(game, 'ViewLoginFund > btn_buy')
  expect(isOnSale(LOGIN_FUND)).toBe(false)
  await tap(game, 'day_2 > btn_get')
  await takeRewards(game)
  await game.see('day_3 > click_locked')
  const mailed = inMails(role, ItemId.gold)
  endEvent(role, EventType.loginFund)
  expect(inMails(role, ItemId.gold) - mailed).toBe(1000)
})

test('a login fund pays what was left of its week when the next one follows at once', async () => {
  await game.passDays(mondayOf(weekOf() + 1) - dayOf() - 1)
  // Back to the calendar.
  delete arranged(role)[LOGIN_FUND]
  followEvents(role)
  await bought(LOGIN_FUND)
  const before = [ItemId.diamond, ItemId.gold].map(id => inMails(role, id))
  await game.passDays(1)
  expect(inMails(role, ItemId.diamond) - before[0]).toBeGreaterThanOrEqual(80)
  expect(inMails(role, ItemId.gold) - before[1]).toBeGreaterThanOrEqual(1000)
  expect(isOnSale(LOGIN_FUND)).toBe(true)
})

test('a growth pack that is bought tells that it comes again', async () => {
  startEvent(role, EventType.growthPacks)
  await openInHub(game, EventType.growthPacks)
  await pay(game, 'gear_852611 > btn_buy')
  await takeRewardsAndChest(game)
  await game.see('gear_852611', '每日0点刷新')
})

test('chests from the shop count towards a rebate, and what is left over counts on', async () => {
  did(role, 'bought', { exchange: 814011, count: 10 })
  did(role, 'bought', { exchange: 3, count: 7 })
  openMall(ShelfId.bigChest)
  await game.wait(1000)
  expect(VoOpenBoxRebateControl.getInstance().rebateOf(Chest.diamond)).toEqual({ opened: 7, needed: 10 })
  expect(VoOpenBoxRebateControl.getInstance().rebateOf(Chest.wooden)).toBeUndefined()
  did(role, 'bought', { exchange: 3, count: 15 })
  openMall(ShelfId.bigChest)
  await game.see('gift_rebate > btn_buy')
  go.homeTab(HomeTab.home)
  await game.findEntrance('entrance_boxRebate')
  await game.see('entrance_boxRebate > img_point')
  await tap(game, 'entrance_boxRebate')
  await game.see('btn_receive', '2')
  await tap(game, 'ViewOpenBoxRebate > btn_help')
  await game.see('ViewSkinCommonInfo', `${rebateChest.cards.at(-1)![3]}%概率`)
  await tap(game, 'ViewSkinCommonInfo > btn_close', 'ViewOpenBoxRebate > btn_buy')
  await game.wait(1000)
  const rewards = vi.spyOn(OpenCompensateRewardInfoControl.getInstance(), 'openCompensateRewardForT_Reward')
  await game.see('gift_rebate > list_reward', 'x2')
  await tap(game, 'gift_rebate > btn_buy')
  expect(rewards.mock.calls[0][0]).toMatchObject([item(rebateChest.id, 2)])
  expect(VoOpenBoxRebateControl.getInstance().rebateOf(Chest.diamond)?.opened).toBe(2)
})

test('a battle that outlasts the party still counts for it', async () => {
  endEvent(role)
  startEvent(role, EventType.weekParty, { days: 1 })
  const begun = now()
  await game.passDays(1)
  const favours = (more: object) =>
    battleEnded(role, { fightType: 1, isWon: true, hasFought: true, ...more }).filter(
      ({ dropID }) => dropID === Good.stone,
    )
  expect([{}, { begun }].map(more => favours(more).length)).toEqual([0, 1])
})

test('what relics grow with is offered for money only once they are open', () => {
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  const offers = [999, 1000].map(score => {
    setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, score)
    did(role, 'raisedHero', { hero: relics[3].heroId, level: 11 })
    return isOnSale(852231)
  })
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, best)
  expect(offers).toEqual([false, true])
})

test('what was paid before the player was far enough for an event counts too', () => {
  for (const event of [EventType.totalRebate, EventType.benediction]) endEvent(role, event)
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 1)
  for (const event of [EventType.totalRebate, EventType.benediction])
    startEvent(role, event, { inSeconds: startOf(dayOf()) - now() })
  const tokens = countOf(role, BLESSING_TOKEN)
  deliver(role, rowOf(RechargeTableData, 5)!, 1)
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 30)
  expect(claimable(role, running(role, Rebate.total)!).some(hasPrize)).toBe(true)
  expect(countOf(role, BLESSING_TOKEN)).toBeGreaterThan(tokens)
})
