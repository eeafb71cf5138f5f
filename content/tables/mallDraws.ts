/*
 * Sets up the mall's own draws, the skin shop and the reset of the first-purchase bonus. `draws`
 * describes each ticket draw once; from it come the ways to pay, the groups with their chances and
 * the prizes of each pool. An activity id from `ShopActivity` links all these rows with the shelf
 * that shows them. The rune draw for videos or diamonds is a separate table with its own cycle of
 * pools.
 */
import { EventType } from '../../src/modules/activitys/EventType'
import { RuneGood } from '../../src/modules/game_rune_stone/inlay'
import { type Drop, ItemType } from '../../src/modules/item_datas/itemKinds'
import { RUNE_POOL } from '../../src/modules/mall/mallTabs'
import { ActivitySkinCommoniInfoTableData, ActivityTableData } from '../../src/staticdata/activities'
import {
  ActivityLuckDrawGroupTableData,
  ActivityLuckDrawPoolTableData,
  ActivityLuckDrawTypeTableData,
} from '../../src/staticdata/activityDraws'
import { ActivityFirstRechargeResetTableData } from '../../src/staticdata/activityRecharges'
import { DrawPrizeTableData } from '../../src/staticdata/events'
import { goods } from '../allGoods'
import { DUSTS, legendGems, STAR_STONES } from '../legendGems'
import { ShopActivity } from '../mall'
import { Chest, diamonds, Good, gold } from '../prizes'
import { item, rows } from '../rows'
import { drawnQualities, runePools } from '../runeDraw'
import { settings } from '../settings'
import { activityExchanges } from '../shop'

// The shop's draws. Skins and gems join their pools by their kind.

const ofKind = (type: number, isTimed = false): Drop[] =>
  goods
    .filter(each => each.type === type && !!each.expiryTime === isTimed && (each.quality ?? 0) > 1)
    .map(({ id }) => item(id))
/**
 * A pool keeps its chance even when no goods are of its kind, so it needs something to give.
 */
const orElse = (prizes: Drop[], other: Drop): Drop[] => (prizes.length ? prizes : [other])
/**
 * Silk is both a prize of the skin draw and the price of everything in the skin shop.
 */
const silk = (count: number) => item(settings.item_id_colours.value, count)

/**
 * Each has its pools from the best to the plainest, with their chances in ten thousand. The best comes at least once in
 * `sure` draws.
 */
const draws = [
  {
    activityID: ShopActivity.skinDraw,
    ticket: settings.item_id_gold_mask.value,
    sure: 30,
    pools: [
      [300, orElse(ofKind(ItemType.heroSkin), silk(200))],
      [1700, orElse(ofKind(ItemType.heroSkin, true), silk(30))],
      [8000, [silk(5), silk(10), gold(300)]],
    ],
  },
  {
    activityID: ShopActivity.gemDraw,
    ticket: Good.gemTicket,
    sure: 20,
    pools: [
      [400, ofKind(ItemType.legendGem)],
      [3600, legendGems.map(({ fragmentId }) => item(fragmentId, 5))],
      [1500, STAR_STONES.map(id => item(id, 2))],
      [4500, DUSTS.map((id, at) => item(id, 20 - 5 * at))],
    ],
  },
  {
    activityID: ShopActivity.runeDraw,
    ticket: Good.runeTicket,
    sure: 10,
    free: 1,
    pools: [
      ...runePools.map(({ chance, stones }) => [chance, stones.map(({ id }) => item(id))] as const),
      [1300, [item(RuneGood.dust, 15)]],
      [200, [item(RuneGood.essence)]],
    ],
  },
] as const

/**
 * Ten draws cost ten tickets, with no discount. Only the rune draw has `free`; the check with `in`
 * gives the others 0.
 */
export const ways = rows(
  ActivityLuckDrawTypeTableData,
  draws.flatMap(({ activityID, ticket, ...draw }) => [
    { activityID, type: 1, drawNum: 1, cost: [item(ticket)], dailyFreeNum: 'free' in draw ? draw.free : 0 },
    { activityID, type: 2, drawNum: 10, cost: [item(ticket, 10)] },
  ]),
)

/**
 * Keeps each group's row beside its prizes, so both tables below get the same pool number. Ten
 * numbers belong to each activity, so an eleventh pool would run into those of the next id. Only
 * the first pool, the best, carries the guarantee and the grand prize mark. Chances should make
 * 10,000: the rune draw's last two take 1500, which leaves 8500 for `runePools`.
 */
const groups = draws.flatMap(({ activityID, sure, pools }) =>
  pools.map(([probability, prizes], at) => ({
    row: {
      activityID,
      group: at + 1,
      pool: 10 * activityID + at,
      probability,
      protectNum: at ? 0 : sure,
      isGrandPrize: at ? 0 : 1,
    },
    prizes,
  })),
)

export const poolGroups = rows(
  ActivityLuckDrawGroupTableData,
  groups.map(({ row }) => row),
)
/**
 * Prizes of one pool are equally likely, so the three in the skin draw's plainest pool share its
 * 8000, about 2667 each.
 */
export const pools = rows(
  ActivityLuckDrawPoolTableData,
  groups.flatMap(({ row, prizes }) => prizes.map(prize => ({ pool: row.pool, weight: 1, ...prize }))),
)

/** For the page that tells the odds of the rune draw. */
export const runeOdds = rows(
  ActivitySkinCommoniInfoTableData,
  drawnQualities.map(quality => ({ activityID: ShopActivity.runeDraw, quality })),
)

/**
 * Nine of type 0 and one of `RUNE_POOL` make a round of ten.
 */
const cycle = [
  { num: 9, poolType: 0 },
  { num: 1, poolType: RUNE_POOL },
]

/** The level decides, but the player is told of the trophies: whoever has won so many has that level. */
const open = { limitLevel: 3, score: 300 }

/** The diamond tab's draw of runes: one for a video, ten for diamonds. */
export const runeDraws = rows(DrawPrizeTableData, [
  { type: 1, drawNum: 3, totalNum: 1, ...open, guidePool: cycle, commonPool: cycle },
  { type: 2, totalNum: 10, ...open, cost: [diamonds(300)] },
])

/**
 * The ids are those of the six diamond heaps in the mall, which carry a `firstPrize`. A heap added
 * there needs its id here too.
 */
export const firstBonusReset = rows(ActivityFirstRechargeResetTableData, [
  { id: ShopActivity.reset, resetTimes: 1, resetIds: [1, 2, 3, 4, 5, 6] },
])

/** The shop's own activities stay, so they stand in no calendar. */
export const activities = rows(ActivityTableData, [
  { id: ShopActivity.skinDraw, activityTypeClient: EventType.skinDraw },
  { id: ShopActivity.skinShop, activityTypeClient: EventType.skinShop },
  { id: ShopActivity.gemDraw, activityTypeClient: EventType.gemDraw },
  { id: ShopActivity.runeDraw, activityTypeClient: EventType.runeDraw },
])

/**
 * Offers are numbered from 1 by position, so the skins take 4 to 9 at most. Only the first six
 * lasting skins are sold, each once.
 */
export const [skinShopGroup, skinShop] = activityExchanges(
  ShopActivity.skinShop,
  [
    { price: silk(40), goods: item(settings.item_id_gold_mask.value), weekly: 5 },
    { price: silk(20), goods: gold(1000), daily: 1 },
    { price: silk(150), goods: item(Chest.golden), weekly: 1 },
    ...ofKind(ItemType.heroSkin)
      .slice(0, 6)
      .map(skin => ({ price: silk(600), goods: skin, total: 1 })),
  ].map((offer, at) => ({ id: at + 1, ...offer })),
)
