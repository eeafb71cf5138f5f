import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { diamonds, Good, gold } from '../../content/prizes'
import { item } from '../../content/rows'
import { setAttribute } from '../../server/attributes'
import { give } from '../../server/bag'
import { battleEnded } from '../../server/battleEnd'
import { trialOf } from '../../server/braveTrials'
import { did } from '../../server/deeds'
import type { Role } from '../../server/roles'
import type { EventLife } from '../play/eventLife'
import { pay, takeRewards, takeRewardsAndChest, tap } from '../play/steps'

const claim =
  (...taps: string[]): EventLife['act'] =>
  game =>
    tap(game, ...taps)

const chain = 'ViewActivityMakeMoney'
const recharged = (recharge: number, count: number) => (role: Role) =>
  did(role, 'recharged', { recharge, count })
const opened = (count: number) => (role: Role) => did(role, 'openedChest', { item: 0, count })

const growthGift = (clientType: number, smallestPack: number): EventLife => ({
  clientType,
  page: 'ViewActivityGrowUp',
  arrange: recharged(smallestPack, 600),
  act: claim('milestone_60'),
  pays: gold(3000),
})

const taskFund = (clientType: number, goal: number, pays: EventLife['pays']): EventLife => ({
  clientType,
  page: 'ViewGroupFund',
  redPoint: false,
  async act(game) {
    await pay(game, 'ViewGroupFund > btn_buy')
    await game.seeNo('ViewGroupFund > btn_buy')
    await tap(game, `goal_${goal} > btn_receive`)
  },
  pays,
})

const ladderFund = (clientType: number): EventLife => ({
  clientType,
  way: ['entrance_growthFund'],
  page: 'ViewGrowUpFundMain',
  // The free prizes that the veteran had reached were mailed when the fund ended before.
  redPoint: false,
  async act(game) {
    await pay(game, 'ViewGrowUpFundMain > btn_buy')
    await game.seeNo('ViewGrowUpFundMain > btn_buy')
    await tap(game, 'tier_1 > vip_list > click')
  },
  pays: [Good.stone],
})

const party = (clientType: number): EventLife => ({
  clientType,
  way: ['entrance_weekParty'],
  page: 'ViewWeekPartyReward',
  async act(game, role) {
    await game.see('pro_bar', '0/5')
    give(role, battleEnded(role, { fightType: FightType.ladder, isWon: true, hasFought: true }))
  },
  pays: item(Good.stone, 3),
  // It comes with the battle's own.
  async takePrize(game) {
    await game.see('pro_bar', '1/5')
  },
  isDaily: true,
})

const redPacket = (clientType: number): EventLife => ({
  clientType,
  way: ['drifting_0'],
  page: 'ViewRedPacket',
  redPoint: false,
  arrange: (_, game) => game.hide(10 * 60_000),
  act: claim('btn_open'),
  pays: diamonds(10),
  closes: true,
})

const pig = (clientType: number, whenFull: number): EventLife => ({
  clientType,
  page: 'ViewGoldPigPage',
  arrange(role) {
    for (let wins = 0; wins < 6; wins++) did(role, 'won', { fightType: FightType.ladder })
  },
  async act(game) {
    await game.seeNo(`event_${clientType} > img_point`)
    await pay(game, 'btn_recharge')
  },
  pays: diamonds(whenFull),
  closes: true,
})

export default [
  {
    clientType: EventType.giftShop,
    page: 'ViewCheapGift',
    act: claim('tab_day', 'btn_free'),
    pays: gold(150),
    isDaily: true,
  },
  { clientType: EventType.giftTrail, page: chain, act: claim('gear_852101 > btn_free'), pays: gold(300) },
  {
    clientType: EventType.gemTrail,
    page: chain,
    act: claim('gear_867101 > btn_free'),
    pays: item(Good.stone, 5),
  },
  {
    clientType: EventType.giftPicks,
    page: chain,
    redPoint: false,
    act: game => pay(game, 'gear_852121 > btn_buy'),
    pays: item(Good.stone, 15),
    takePrize: takeRewardsAndChest,
  },
  {
    clientType: EventType.runePicks,
    page: chain,
    redPoint: false,
    act: game => pay(game, 'gear_867121 > btn_buy'),
    pays: diamonds(60),
  },
  { clientType: EventType.giftStairs, page: chain, act: claim('gear_852141 > btn_free'), pays: gold(500) },
  {
    clientType: EventType.chargeRanks,
    way: ['entrance_rechargeRanks'],
    page: 'ViewAnniRechargeRank',
    arrange: recharged(0, 3000),
    act: claim('milestone_3000'),
    pays: item(Good.stone, 120),
  },
  {
    clientType: EventType.anniversaryChargeRanks,
    way: ['entrance_anniversary', 'entry_annRecharge'],
    page: 'ViewAnniversaryRecharge',
    arrange: recharged(0, 600),
    act: claim('milestone_600'),
    pays: gold(3000),
  },
  taskFund(EventType.growthFund, 100, diamonds(200)),
  { ...taskFund(EventType.heroFund, 200, [ItemId.rainbow]), takePrize: takeRewardsAndChest },
  { ...taskFund(EventType.summonerFund, 10, [ItemId.diamond]), takePrize: takeRewardsAndChest },
  // Below the last tier: a fund that has paid all is gone.
  { ...ladderFund(EventType.levelFund), arrange: role => setAttribute(role, Attr.ROLE_ATTR_LEVEL, 21) },
  ladderFund(EventType.trophyFund),
  {
    ...ladderFund(EventType.coopFund),
    arrange: role => did(role, 'reachedWave', { fightType: FightType.cooperationActivity, count: 5 }),
  },
  {
    ...ladderFund(EventType.trialFund),
    redPoint: true,
    arrange(role) {
      trialOf(role, 1).best = 3600
      did(role, 'clearedTrial', { chapter: 1 })
    },
  },
  party(EventType.weekParty),
  party(EventType.secondWeekParty),
  redPacket(EventType.firstRedPackets),
  redPacket(EventType.dailyRedPackets),
  pig(EventType.firstPig, 240),
  pig(EventType.dailyPig, 480),
  {
    clientType: EventType.midweekSale,
    way: ['entrance_flashSale'],
    page: 'ViewSeckillGiftGroup',
    waitsDays: 3,
    redPoint: false,
    act: game => pay(game, 'list_reward > txt_num'),
    pays: gold(3000),
    isDaily: true,
  },
  {
    clientType: EventType.weekendSale,
    way: ['entrance_flashSale'],
    page: 'ViewSeckillGiftGroup',
    waitsDays: 3,
    redPoint: false,
    act: game => pay(game, 'offer_852201 > btn_buy'),
    takePrize: takeRewardsAndChest,
    pays: [ItemId.diamond],
  },
  {
    clientType: EventType.chestRebate,
    way: ['entrance_boxRebate'],
    page: 'ViewOpenBoxRebate',
    arrange: role => did(role, 'bought', { exchange: 3, count: 10 }),
    act: claim('btn_receive'),
    // A prize that is only a chest is seen when it opens.
    async takePrize(game) {
      await tap(game, 'btn_skip')
      await takeRewards(game)
    },
    pays: [ItemId.gold],
  },
  {
    clientType: EventType.dailyRebate,
    page: 'ViewRechargeRebate',
    arrange: recharged(0, 600),
    act: claim('btn_receive'),
    pays: diamonds(20),
  },
  {
    clientType: EventType.totalRebate,
    page: 'ViewRechargeRebate',
    arrange: recharged(0, 3000),
    act: claim('btn_receive'),
    pays: diamonds(60),
  },
  {
    clientType: EventType.loginFund,
    page: 'ViewLoginFund',
    redPoint: false,
    async act(game) {
      if (await game.sees('ViewLoginFund > btn_buy')) await pay(game, 'ViewLoginFund > btn_buy')
      await tap(game, 'btn_get')
    },
    pays: diamonds(80),
    isDaily: true,
  },
  growthGift(EventType.sproutPacks, 852601),
  growthGift(EventType.growthPacks, 852611),
  {
    clientType: EventType.firstChests,
    page: 'ViewUnboxingRebate',
    arrange: opened(3),
    act: claim('btn_receive'),
    pays: gold(500),
  },
  {
    clientType: EventType.chestFever,
    page: 'ViewUnboxingRebate',
    arrange: opened(5),
    act: claim('btn_receive'),
    pays: gold(1000),
  },
] satisfies EventLife[]
