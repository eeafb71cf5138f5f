import { expect, test } from 'vitest'
import { type Drop, HeroQuality } from '@/modules/item_datas/itemKinds'
import { ActivityExchangeTableData } from '@/staticdata/activities'
import { ActivityHonorSailHeroRecommendTableData } from '@/staticdata/activityMatches'
import {
  ActivityAccumulateRechargeRankListPrizeTableData,
  ActivityRechargeExpRewardTableData,
  ActivityTotalRechargeTableData,
} from '@/staticdata/activityRecharges'
import {
  ActivityNewStageRewardGroupTableData,
  ActivityNewStageRewardRechargePoolTableData,
} from '@/staticdata/activityStages'
import { ExchangeTableData } from '@/staticdata/events'
import {
  MonthSignPrizeTableData,
  MonthSignTableData,
  NewGrowthFundGroupTableData,
  NewGrowthFundTableData,
  RandRechargeTableData,
} from '@/staticdata/funds'
import { ItemHeroLevelTableData, ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { ScoreAchievementTableData } from '@/staticdata/leagues'
import { MysticRealmScoreTableData } from '@/staticdata/pve'
import { RandShopItemTableData, RechargeTableData, ThemeBoxLevelTableData } from '@/staticdata/shop'
import { rowOf, rowsOf } from '../server/tables'
import { EventType } from '../src/modules/activitys/EventType'
import { allActivities, allEvents } from './allEvents'
import { giftWeeks } from './events/dayGifts'
import { taskFunds } from './events/funds'
import heroWeeks, { growth } from './events/newHero'
import { allHeroes } from './heroes'
import { Rate } from './heroRatings'
import { worthOf } from './worth'

/** Worth is given in whole yuan, so it is asked for a great many. */
const MANY = 1000
const centsOf = (drops: readonly Drop[]): number =>
  worthOf(drops.map(drop => ({ ...drop, dropNum: drop.dropNum * MANY }))) / MANY

test('no place asks much more for a good than the others, be it in gold, diamonds, beans or money', () => {
  const offers = [
    ...rowsOf(ExchangeTableData).map(row => ({
      ...row,
      goods: row.exchangeItem,
      price: centsOf(row.commonCost),
    })),
    ...rowsOf(RandShopItemTableData).map(row => ({ ...row, goods: row.give, price: centsOf(row.cost) })),
    ...rowsOf(RechargeTableData).map(row => ({ ...row, goods: row.prize, price: row.money })),
    // A missed day of the calendar, at the price that lasts.
    ...rowsOf(MonthSignPrizeTableData).map(({ turn, day, prize }) => ({
      id: day,
      goods: prize,
      price: centsOf([rowOf(MonthSignTableData, turn)!.repairCost.at(-1)!]),
    })),
  ]
  const tooDear = offers.filter(({ goods, price }) => {
    const worth = centsOf(goods)
    return goods.length === 1 && worth > 0 && price > 1.6 * worth
  })
  expect(tooDear.map(({ id, goods: [good], price }) => ({ id, good, price }))).toEqual([])
})

test('who buys the dearer pack of an event gets more', () => {
  const upsideDown = allEvents.flatMap(({ clientType, gears = [], parts = [] }) => {
    const packs = [...gears, ...parts.flatMap(part => part.gears ?? [])]
      .flatMap(({ id, money, prize, bonus = [] }) =>
        money ? { id, money, worth: centsOf([...prize, ...bonus]) } : [],
      )
      .sort((a, b) => a.money - b.money)
    // A bundle of packs may be a little better than the next pack on another shelf.
    return packs.flatMap(({ id, worth }, at) =>
      packs.slice(0, at).some(cheaper => worth < 0.8 * cheaper.worth) ? { clientType, id } : [],
    )
  })
  expect(upsideDown).toEqual([])
})

test('what is only sold for a time, or rarely, is no worse than its usual neighbours', () => {
  const leastOf = (clientType: number): number =>
    Math.min(
      ...allActivities
        .filter(each => each.clientType === clientType || Math.floor(each.clientType / 100) === clientType)
        .flatMap(({ gears = [] }) => gears)
        .flatMap(({ money, prize }) => (money ? centsOf(prize) / money : [])),
    )
  const shelves = [
    { usual: EventType.dailyPacks, special: [EventType.rookiePacks, EventType.advancedPacks] },
    {
      usual: EventType.giftsOfWeek,
      special: [15, EventType.giftsOnce, EventType.giftsOfMonth, EventType.giftsOfWeekend],
    },
  ]
  for (const { usual, special } of shelves)
    for (const each of special) expect(leastOf(each), `${each}`).toBeGreaterThanOrEqual(leastOf(usual))
  for (const { id } of rowsOf(RandRechargeTableData)) {
    const { money, prize } = rowOf(RechargeTableData, id)!
    expect(centsOf(prize) / money, `${id}`).toBeGreaterThanOrEqual(leastOf(EventType.dailyPacks))
  }
})

test('a day of paid gifts brings as much as the daily pack of its price', () => {
  const packs = allActivities
    .filter(({ event }) => event.clientType === EventType.dailyPacks)
    .flatMap(({ gears = [] }) => gears)
    .flatMap(({ money, prize }) => (money ? { money, worth: centsOf(prize) / money } : []))
  for (const { id, price = 0 } of giftWeeks) {
    const days = rowsOf(RechargeTableData).filter(row => price && row.id > id && row.id <= id + 7)
    const worth = days.reduce((sum, { money, prize }) => sum + centsOf(prize) / money / days.length, 0)
    const usual = packs.findLast(({ money }) => money <= price)
    if (usual) expect(worth, `${id}`).toBeGreaterThanOrEqual(usual.worth)
  }
})

test('every fund pays about as much for its price', () => {
  const lines = rowsOf(NewGrowthFundGroupTableData)
    .filter(({ rechargeID }) => rechargeID)
    .map(({ activityID, groupID, rechargeID }) => ({
      product: rechargeID,
      prizes: rowsOf(NewGrowthFundTableData).filter(
        row => row.activityID === activityID && row.groupID === groupID,
      ),
    }))
  const byTasks = taskFunds.map(({ param1 = 0, tasks = [] }) => ({ product: param1, prizes: tasks }))
  const rates = [...lines, ...byTasks].map(
    ({ product, prizes }) =>
      centsOf(prizes.flatMap(({ prize = [] }) => prize)) / rowOf(RechargeTableData, product)!.money,
  )
  expect(Math.min(...rates)).toBeGreaterThan(0.8 * Math.max(...rates))
})

test('who has spent more in an event is given more', () => {
  const steps = [
    ...rowsOf(ActivityTotalRechargeTableData).map(row => ({ ...row, spent: row.rechargeNum })),
    ...rowsOf(ActivityAccumulateRechargeRankListPrizeTableData).map(row => ({
      ...row,
      spent: row.rechargeNum,
    })),
    ...rowsOf(ActivityRechargeExpRewardTableData).map(row => ({ ...row, spent: row.needExpNum })),
  ].map(({ activityID, spent, prize }) => ({ activityID, spent, worth: centsOf(prize) }))
  const poor = steps.filter(({ activityID, spent, worth }) =>
    steps.some(other => other.activityID === activityID && other.spent < spent && other.worth > worth),
  )
  expect(steps.length).toBeGreaterThan(20)
  expect(poor).toEqual([])
})

test('no step of a pass gives more for nothing than to who has bought it', () => {
  const steps = [
    ...rowsOf(ThemeBoxLevelTableData).map(row => ({
      at: row.boxLevel,
      free: row.prize,
      paid: row.rechargePrize,
    })),
    ...rowsOf(ScoreAchievementTableData).map(row => ({
      at: row.needMaxScore,
      free: row.scoreReward,
      paid: row.privilegeScoreReward,
    })),
    ...rowsOf(MysticRealmScoreTableData).map(row => ({
      at: row.id,
      free: row.freePrize,
      paid: row.stage1Prize,
    })),
  ]
  expect(steps.filter(({ free, paid }) => centsOf(paid) < 0.8 * centsOf(free))).toEqual([])
})

const cardsIn = (drops: readonly Drop[], hero: number): number =>
  drops.reduce((sum, { dropID, dropNum }) => sum + (dropID === hero ? dropNum : 0), 0)
/** The first one brings the hero. */
const cardsFor = (hero: number, level: number): number =>
  rowsOf(ItemHeroLevelTableData)
    .filter(row => row.heroID === hero && row.heroLevel < level)
    .reduce((sum, { needCount }) => sum + needCount, 1)

test("who begins with a hero in the hero's week can reach all of its stages", () => {
  for (const { id, param1: hero = 0, parts = [] } of heroWeeks) {
    if (!hero) continue
    let cards = parts
      .flatMap(({ tasks = [], goods = [] }) => [
        ...tasks.map(({ prize = [] }) => cardsIn(prize, hero)),
        ...goods.map(({ goods, total = 0 }) => total * cardsIn([goods], hero)),
      ])
      .reduce((sum, each) => sum + each, 0)
    for (const { level, prize, paid } of growth.get(id + 1)!) {
      if (level) expect(cards, `${id}: level ${level}`).toBeGreaterThanOrEqual(cardsFor(hero, level))
      cards += cardsIn([prize], hero) + (paid?.times ?? 1) * cardsIn(paid?.prize ?? [], hero)
    }
  }
})

test('the top picks are heroes that stand out, some of each kind', () => {
  const picks = rowsOf(ActivityHonorSailHeroRecommendTableData)
  const usual = picks.filter(({ heroID }) => {
    const { ratePVE, ratePVP } = rowOf(ItemHeroTableData, heroID)!
    return Math.max(ratePVE, ratePVP) < Rate.S
  })
  expect(usual.map(({ heroTital }) => heroTital)).toEqual([])
  for (const kind of [1, 2, 3])
    expect(picks.filter(({ type }) => type === kind).length, `${kind}`).toBeGreaterThan(1)
})

test("who buys all of a hero's packs on the legend's journey can buy those of the next stage", () => {
  const hero = allHeroes.find(({ quality }) => quality === HeroQuality.legend)!.id
  const pools = rowsOf(ActivityNewStageRewardRechargePoolTableData).filter(({ heroID }) => heroID === hero)
  let cards = 0
  for (const { groupID, heroLevel, limitRechargeNum } of rowsOf(ActivityNewStageRewardGroupTableData)) {
    expect(cards, `stage ${groupID}`).toBeGreaterThanOrEqual(heroLevel > 1 ? cardsFor(hero, heroLevel) : 0)
    for (const { rechargeID } of pools.filter(pool => pool.groupID === groupID))
      cards += limitRechargeNum * cardsIn(rowOf(RechargeTableData, rechargeID)!.prize, hero)
  }
})

test('whoever has bought out the shop of an event still gets something for its tokens', () => {
  const isToken = (id: number) => rowOf(ItemTableData, id)?.desc_word === 'item_left_over'
  const priced = rowsOf(ActivityExchangeTableData).filter(({ commonCost: [price] }) => isToken(price?.dropID))
  const endless = priced.filter(
    row => !row.conditionTotleNum && !row.conditionWeekNum && !row.conditionDayNum,
  )
  const soldOut = priced.filter(({ activityID }) => endless.every(row => row.activityID !== activityID))
  expect([...new Set(soldOut.map(({ activityID }) => activityID))]).toEqual([])
})
