/*
 * Derives the rows, drops and products of three paid hero offers and of the VIP levels from a few
 * plain lists. An id worked out in such a list goes both into the row that refers to it and into
 * the drop or product found under it, so the two sides stay in step only while both read the same
 * list. What the three offers charge for is gathered in `sold`, while the VIP gifts are drops
 * alone.
 */
import { HeroQuality, ItemType } from '../../src/modules/item_datas/itemKinds'
import { ActivityTotalDayRechargeTableData } from '../../src/staticdata/activityRecharges'
import {
  ActivityNewStageRewardGroupTableData,
  ActivityNewStageRewardRechargePoolTableData,
  ActivityNewStageRewardTableData,
} from '../../src/staticdata/activityStages'
import { SevenDayLegendTableData } from '../../src/staticdata/funds'
import { VipTableData } from '../../src/staticdata/shop'
import { drops } from '../drops'
import { JOURNEY, SEVEN_DAYS, TOTAL_DAYS } from '../events/legendOffers'
import { allHeroes } from '../heroes'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'

/**
 * The position in this list becomes part of a card product's id in `goods`, so a legend inserted
 * before others shifts the ids of those after it.
 */
const legends = allHeroes.filter(({ quality }) => quality === HeroQuality.legend).map(({ id }) => id)

// --- five days for a hero ---

const days = [1, 2, 3, 4, 5].map(dayID => ({
  activityID: TOTAL_DAYS,
  dayID,
  rechargeID: TOTAL_DAYS,
  dropID: 751010 + dayID,
}))

export const totalDays = rows(ActivityTotalDayRechargeTableData, days)

/**
 * Day 1 gives 120 diamonds, 2000 gold and 10 stones; day 5 gives 200, 10,000 and 50.
 */
export const dayDrops = drops(
  days.map(({ dayID, dropID }) => ({
    id: dropID,
    sure: [diamonds(100 + 20 * dayID), gold(2000 * dayID), stones(10 * dayID)],
  })),
)

// --- the seven-day legend ---

const Drawn = { reward: 751020, companion: 751021 }
/**
 * The weights add up to 100. The drop pool and the row's `rewards` and `probability` all read this
 * list, so the odds shown match the odds drawn.
 */
const chances = [
  { gives: diamonds(90), weight: 40 },
  { gives: gold(8000), weight: 30 },
  { gives: stones(50), weight: 20 },
  { gives: rainbows(30), weight: 10 },
]
const FEATURED = 115

export const sevenDayDrops = drops([
  { id: Drawn.reward, pool: chances },
  { id: Drawn.companion, sure: [rainbows(6)] },
])

export const sevenDayTurns = rows(SevenDayLegendTableData, [
  {
    id: 1,
    rechargeIds: [SEVEN_DAYS],
    dropIds: [Drawn.reward],
    companionDropId: Drawn.companion,
    companionDropWeight: 20,
    choosePool: [item(FEATURED)],
    itemType: ItemType.hero,
    itemQuality: [HeroQuality.legend],
    exclude: [FEATURED],
    guaranteedTimes: 7,
    rewards: chances.map(({ gives }) => gives),
    probability: chances.map(({ weight }) => weight),
  },
])

// --- the legend's journey ---

/** Who buys all cards of the stages before has the level for the next one. */
const stages = [1, 3, 5, 6].map((heroLevel, at) => ({
  activityID: JOURNEY,
  groupID: at + 1,
  limitRechargeNum: 2,
  heroLevel,
  rechargePool1: 10 * (at + 1) + 1,
  rechargePool2: 10 * (at + 1) + 2,
}))

/** As many cards of a legend as other packs have for the price. */
const CARDS_A_STAGE = 3

/** The first pool of a stage sells cards of the chosen hero, the second what any hero needs to grow. */
const goods = stages.flatMap(({ groupID, rechargePool1, rechargePool2 }) =>
  legends.flatMap((heroID, at) => [
    {
      groupID,
      heroID,
      poolID: rechargePool1,
      id: 851400 + 100 * groupID + at,
      money: 3000 * groupID,
      prize: [item(heroID, CARDS_A_STAGE * groupID)],
    },
    {
      groupID,
      heroID,
      poolID: rechargePool2,
      id: JOURNEY + groupID,
      money: 600 * groupID,
      prize: [gold(10_000 * groupID)],
    },
  ]),
)

export const journey = rows(ActivityNewStageRewardTableData, [
  { id: JOURNEY, groupID: stages.map(({ groupID }) => groupID), heroQuality: HeroQuality.legend },
])
/**
 * Stage 2 names pools 21 and 22, the same numbers `goods` puts into `poolID`.
 */
export const journeyStages = rows(ActivityNewStageRewardGroupTableData, stages)
export const journeyPools = rows(
  ActivityNewStageRewardRechargePoolTableData,
  goods.map(({ groupID, poolID, heroID, id }) => ({
    activityID: JOURNEY,
    groupID,
    poolID,
    heroID,
    rechargeID: id,
  })),
)

/**
 * The gold of a stage has one id for all legends, so `goods` repeats it once per hero. The map
 * keeps a single product for each id; the repeats are equal, so it does not matter which one
 * stays.
 */
export const sold = products([
  { id: TOTAL_DAYS, money: 1200, name: 'event_51004', limitMaxDayNum: 1 },
  { id: SEVEN_DAYS, money: 600, name: 'event_10600' },
  ...new Map(
    goods.map(({ id, money, prize }) => [id, { id, money, prize, name: 'event_51005' as const }]),
  ).values(),
])

// --- VIP levels ---

/** A yuan spent is ten points. */
const levels = [0, 60, 300, 1000, 3000, 6000, 10_000, 20_000, 50_000].map((maxExp, id) => ({
  id,
  maxExp,
  gift: 751030 + id,
  cost: id ? [diamonds(30 * id * id)] : [],
}))

export const vipLevels = rows(VipTableData, levels)

/**
 * Level 0 gets no chest. Two levels share each kind: 1 and 2 silver, 7 and 8 legend. A ninth level
 * would point past the four chests.
 */
export const vipGifts = drops(
  levels.map(({ id, gift }) => ({
    id: gift,
    sure: [
      gold(1000 + 3000 * id * id),
      stones(5 + 15 * id),
      ...(id
        ? [item([Chest.silver, Chest.golden, Chest.magic, Chest.legend][Math.floor((id - 1) / 2)])]
        : []),
    ],
  })),
)
