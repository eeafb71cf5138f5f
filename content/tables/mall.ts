/*
 * Fills the mall: the shelves of its tabs and everything that lies on them. A shelf holds no goods
 * itself but names an exchange group, a random shop, a list of products or an activity, so an id
 * there must match one defined further down. Goods paid from the bag go through `exchanges`, those
 * paid with money through `products`, and the daily shops draw from pools filled out of `stock`.
 * Many prices come from `shopPrices`, so a change of an item's worth reaches several shelves at
 * once.
 */
import { ItemId, ItemType } from '../../src/modules/item_datas/itemKinds'
import { MallTab, TEST_PURCHASE, VideoGift } from '../../src/modules/mall/mallTabs'
import { ShelfId } from '../../src/modules/mall/ShelfId'
import { CondShareTableData, TimeBoxTableData } from '../../src/staticdata/events'
import { RandRechargeGroupTableData, RandRechargeTableData } from '../../src/staticdata/funds'
import {
  MallClientTableData,
  RandShopItemTableData,
  RandShopPositionTableData,
  RandShopTableData,
} from '../../src/staticdata/shop'
import { HOUR_SECONDS } from '../../src/utils/localDay'
import { goods } from '../allGoods'
import { boardPrice, boards } from '../boards'
import { allHeroes } from '../heroes'
import { heapIcon, OFFER_GROUP, Shop, ShopActivity, scoreGifts } from '../mall'
import { Chest, coopCards, diamonds, Good, gold, rainbows, scrolls, stones } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { exchanges, products } from '../shop'
import { shopPrices } from '../worth'

// A newcomer's victory pays some 300 gold; a diamond is worth 10 gold, and a yuan 10 diamonds.

const Group = {
  chests: 814001,
  gold: 814002,
  bigChest: 814003,
  maps: 814004,
  videos: 814005,
  tickets: 814006,
}
/**
 * Shared by the video gift, the rainbow picks and the money bundles, so all three hand out the
 * same item.
 */
const mask = (count: number) => item(Good.mask, count)

/** The shelves of each tab, from the top. A row's id says what kind of shelf it is. */
export const shelves = rows(
  MallClientTableData,
  [
    { id: ShelfId.scoreGifts, tab: MallTab.general },
    { id: ShelfId.dailyPicks, tab: MallTab.general, randShopIDs: Shop.daily },
    { id: ShelfId.chests, tab: MallTab.general, exchangeIDs: Group.chests },
    { id: ShelfId.specialOffers, tab: MallTab.general, groupID: OFFER_GROUP },
    { id: ShelfId.activityGifts, tab: MallTab.general },
    { id: ShelfId.monthCards, tab: MallTab.general },
    { id: ShelfId.gold, tab: MallTab.general, exchangeIDs: Group.gold },
    { id: ShelfId.heads, tab: MallTab.general, randShopIDs: Shop.heads },
    {
      id: ShelfId.materials,
      tab: MallTab.general,
      rechargeTableDataIDs: [814101, 814102, 814103],
      maxScore: 300,
    },
    { id: ShelfId.maps, tab: MallTab.rainbow, exchangeIDs: Group.maps },
    { id: ShelfId.rainbowPicks, tab: MallTab.rainbow, randShopIDs: Shop.rainbow },
    { id: ShelfId.diamonds, tab: MallTab.diamond, rechargeTableDataIDs: [1, 2, 3, 4, 5, 6, TEST_PURCHASE] },
    { id: ShelfId.bigChest, tab: MallTab.diamond, exchangeIDs: Group.bigChest },
    { id: ShelfId.armoury, tab: MallTab.diamond, exchangeIDs: 822001 },
    { id: ShelfId.runeExtracting, tab: MallTab.diamond },
    {
      id: ShelfId.diamondSupplies,
      tab: MallTab.diamond,
      exchangeIDs: Group.tickets,
      rechargeTableDataIDs: [814111],
      adPrizeID: VideoGift.diamonds,
    },
    { id: ShelfId.bonusReset, tab: MallTab.diamond, activityID: ShopActivity.reset },
    { id: ShelfId.skinDraw, tab: MallTab.skin, activityID: ShopActivity.skinDraw },
    {
      id: ShelfId.skinSupplies,
      tab: MallTab.skin,
      rechargeTableDataIDs: [814121, 814122],
      adPrizeID: VideoGift.mask,
    },
    { id: ShelfId.skinExchange, tab: MallTab.skin, activityID: ShopActivity.skinShop },
    { id: ShelfId.skinResolving, tab: MallTab.skin },
    { id: ShelfId.gemDraw, tab: MallTab.gem, activityID: ShopActivity.gemDraw },
    { id: ShelfId.gemSupplies, tab: MallTab.gem, rechargeTableDataIDs: [814131, 814132], adPrizeID: 814053 },
    { id: ShelfId.stoneDraw, tab: MallTab.rune, activityID: ShopActivity.runeDraw },
    {
      id: ShelfId.stoneSupplies,
      tab: MallTab.rune,
      rechargeTableDataIDs: [814141, 814142],
      adPrizeID: 814054,
    },
  ].map((row, order) => ({ ...row, order })),
)

// --- for what is in the bag ---

export const [chestGroup, chests] = exchanges(Group.chests, [
  { id: 814011, price: gold(10 * shopPrices[Chest.wooden]), goods: item(Chest.wooden), daily: 3 },
  { id: 814012, price: diamonds(shopPrices[Chest.silver]), goods: item(Chest.silver) },
  { id: 814013, price: diamonds(shopPrices[Chest.golden]), goods: item(Chest.golden) },
  { id: 814014, price: diamonds(shopPrices[Chest.magic]), goods: item(Chest.magic) },
  { id: 814015, price: diamonds(shopPrices[Chest.legend]), goods: item(Chest.legend), weekly: 1 },
])

/**
 * Has a group of its own because the chest shelf shows all of `Group.chests`, while this one
 * belongs to the diamond tab. It has no purchase limit.
 */
export const [bigChestGroup, bigChest] = exchanges(Group.bigChest, [
  { id: 3, price: diamonds(shopPrices[Chest.diamond]), goods: item(Chest.diamond) },
])

/**
 * The bigger the heap, the better the rate: 10 gold for a diamond at 50, 11 at 300 and 12 at 1500.
 * Only the smallest diamond heap is limited, to five a day.
 */
export const [goldGroup, goldHeaps] = exchanges(Group.gold, [
  { id: 814021, price: diamonds(50), goods: gold(500), daily: 5, icon: heapIcon('gold', 2) },
  { id: 814022, price: diamonds(300), goods: gold(3300), icon: heapIcon('gold', 3) },
  { id: 814023, price: diamonds(1500), goods: gold(18_000), icon: heapIcon('gold', 4) },
  // Heroes need far fewer stones than players win.
  { id: 814024, price: stones(25), goods: gold(1000), daily: 3, icon: heapIcon('gold', 2) },
])

/**
 * The 2 in the price and the 2 in the goods belong together: change one alone and a card no longer
 * costs its worth.
 */
export const [ticketGroup, tickets] = exchanges(Group.tickets, [
  // Ten of them buy a battle chest, which stands between the wooden and the silver one.
  { id: 814031, price: diamonds(2 * shopPrices[Good.coopCard]), goods: coopCards(2), daily: 3 },
])

/** Boards that cost money or are won, and the one that all players have. */
const notForRainbows = new Set<number>([
  settings.item_id_define_mapskin.value,
  ...boards.flatMap(({ id, from }) => ('exchange' in from ? [] : id)),
])

/**
 * Boards with an exchange are sold here too, besides their price in diamonds. Ids count only what
 * passes the filter, so a board added before others moves their ids. The price is rounded up: 12.5
 * rainbows would become 13.
 */
export const [mapGroup, maps] = exchanges(
  Group.maps,
  goods
    .filter(({ id, type }) => type === ItemType.mapSkin && !notForRainbows.has(id))
    .map(({ id, quality = 1 }, at) => ({
      id: 814400 + at,
      price: rainbows(Math.ceil(boardPrice(quality) / shopPrices[ItemId.rainbow])),
      goods: item(id),
      total: 1,
    })),
)

/** Each takes a video. */
export const [videoGroup, forVideos] = exchanges(Group.videos, [
  { id: VideoGift.diamonds, goods: diamonds(10), daily: 3 },
  { id: VideoGift.mask, goods: mask(1), daily: 1 },
  { id: 814053, goods: item(Good.gemTicket), daily: 1 },
  { id: 814054, goods: item(Good.runeTicket), daily: 2 },
])

/**
 * `cdTime` is in seconds: four hours make 14,400.
 */
export const timeBoxes = rows(TimeBoxTableData, [
  { id: 1, initNum: 1, maxNum: 2, cdTime: 4 * HOUR_SECONDS, prize: [gold(80), diamonds(3)] },
])

// --- shops that change every day ---

const Pool = { free: 1, commonCards: 2, rareCards: 3, materials: 4, heads: 5, rainbow: 6, pith: 7 }
/** By quality: how many cards, and for what. */
const CARDS = [
  { count: 10, price: gold(100), group: Pool.commonCards },
  { count: 5, price: gold(250), group: Pool.commonCards },
  { count: 2, price: gold(800), group: Pool.rareCards, weight: 4 },
  { count: 1, price: diamonds(400), group: Pool.rareCards, minScore: 400 },
]

/** Trophies. */
const FAR = 1000

/**
 * Everything the daily shops can offer, each entry tagged with the pool it belongs to. Ids follow
 * from the position here, so new goods at the end leave the old ids alone, while one in the middle
 * moves all after it.
 */
const stock = [
  // Who has come far finds more gold.
  { group: Pool.free, give: [gold(100)], maxScore: FAR },
  { group: Pool.free, give: [gold(400)], minScore: FAR + 1 },
  ...[diamonds(10), rainbows(5)].map(give => ({ group: Pool.free, give: [give] })),
  ...allHeroes.flatMap(({ id, quality }) => {
    // A hero whose quality has no entry in `CARDS` is not sold; without this line the next one
    // would fail on undefined.
    if (!CARDS[quality - 1]) return []
    // Qualities start at 1 and the array at 0. What stays in `row` is the pool and, where given,
    // the weight or the least score.
    const { count, price, ...row } = CARDS[quality - 1]
    // Quality 1 becomes 10 cards for 100 gold, quality 4 a single card for 400 diamonds.
    return { ...row, cost: [price], give: [item(id, count)], buyNum: 2 }
  }),
  // Piths stand in for missing cards, so gold still helps a team whose levels wait for them.
  { group: Pool.pith, cost: [gold(1200)], give: [item(Good.pith, 10)], buyNum: 12 },
  { group: Pool.materials, cost: [diamonds(10 * shopPrices[Good.stone])], give: [stones(10)] },
  { group: Pool.materials, cost: [diamonds(3 * shopPrices[Good.scroll])], give: [scrolls(3)] },
  { group: Pool.materials, cost: [diamonds(10 * shopPrices[Good.pith])], give: [item(Good.pith, 10)] },
  ...goods
    .filter(({ type, quality = 1 }) => type === ItemType.head && quality > 1)
    .map(({ id, quality = 1 }) => ({ group: Pool.heads, cost: [diamonds(30 * quality)], give: [item(id)] })),
  // Twice as many as there are places, so that a video brings others.
  ...(
    [
      [10, gold(600)],
      [20, stones(20)],
      [12, item(Chest.lucky)],
      [40, item(Good.pith, 20)],
      [50, mask(8)],
      [80, item(Chest.choice)],
      [10, item(Good.adTicket, 10)],
      [10, scrolls(6)],
      [5, coopCards(6)],
      [14, item(Chest.silver)],
      [34, item(Chest.golden)],
      [84, item(Chest.magic)],
    ] as const
  ).map(([price, give]) => ({ group: Pool.rainbow, cost: [rainbows(price)], give: [give] })),
]

/**
 * The defaults stand before the spread so that an entry can replace them: cards of quality 3 keep
 * their weight of 4 against the 1 of quality 4 in the same pool, and piths their `buyNum` of 12.
 */
export const randomGoods = rows(
  RandShopItemTableData,
  stock.map((row, at) => ({ id: 814001 + at, weight: 1, buyNum: 1, ...row })),
)

/**
 * One entry in `pools` is one place on the shelf, so a pool named twice, like the rare cards,
 * fills two places. `waits` holds the pauses between refreshes; the heads have none.
 */
const shops = [
  {
    id: Shop.daily,
    pools: [Pool.free, Pool.commonCards, Pool.pith, Pool.rareCards, Pool.rareCards, Pool.materials],
    waits: [60, 60, 60],
  },
  { id: Shop.heads, pools: Array<number>(3).fill(Pool.heads), waits: [] },
  { id: Shop.rainbow, pools: Array<number>(6).fill(Pool.rainbow), waits: [60, 60, 60] },
]
/**
 * Shop 2 would have its places at 201, 202 and so on. The numbers of two shops stay apart as long
 * as none has more than 100 places.
 */
const positionOf = (shop: number, at: number): number => 100 * shop + at + 1

/**
 * Uses the same `positionOf` as the table of places below; a shop finds its places only if both
 * agree.
 */
export const randomShops = rows(
  RandShopTableData,
  shops.map(({ id, pools, waits }) => ({
    id,
    position: pools.map((_, at) => positionOf(id, at)),
    dayCDRefreshNum: waits,
  })),
)

/**
 * Ties each place to the pool it draws from, in the order of `pools`.
 */
export const positions = rows(
  RandShopPositionTableData,
  shops.flatMap(({ id, pools }) => pools.map((group, at) => ({ id: positionOf(id, at), group }))),
)

// --- for money ---

export const diamondHeaps = products(
  ([6, 30, 68, 128, 328, 648] as const).map((yuan, at) => ({
    id: at + 1,
    money: 100 * yuan,
    name: `mall_diamonds_${yuan}` as const,
    icon: heapIcon('diamonds', at + 1),
    prize: [diamonds(10 * yuan)],
    firstPrize: [diamonds(10 * yuan)],
    first_show: 10 * yuan,
  })),
)

/**
 * Each line is id, price in yuan and prize. The ids are the ones the shelves list, and `money`
 * counts hundredths: 6 yuan become 600. The name is that of the item given; the cast to one known
 * key quiets the types, so a text for every such item has to be there.
 */
export const bundles = products(
  (
    [
      [814101, 6, stones(30)],
      [814102, 18, item(Good.pith, 30)],
      [814103, 30, item(Good.chaosStone, 50)],
      [814111, 6, item(Good.adTicket, 10)],
      [814121, 18, mask(5)],
      [814122, 68, mask(20)],
      [814131, 18, item(Good.gemTicket, 5)],
      [814132, 68, item(Good.gemTicket, 20)],
      [814141, 12, item(Good.runeTicket, 10)],
      [814142, 50, item(Good.runeTicket, 50)],
    ] as const
  ).map(([id, yuan, prize]) => ({
    id,
    money: 100 * yuan,
    name: `item_name_${prize.dropID}` as 'item_name_22',
    prize: [prize],
  })),
)

/**
 * Costs 1 yuan and gives 10 diamonds, the rate of the other heaps, but carries no first-purchase
 * prize.
 */
export const testPurchase = products([
  { id: TEST_PURCHASE, money: 100, name: 'mall_test_purchase', prize: [diamonds(10)] },
])

/**
 * Read twice below, for the products and for the random group. `as const` keeps the names literal,
 * so they still count as text keys.
 */
const offers = [
  { id: 814201, money: 100, name: 'mall_offer_gold', prize: [gold(900), diamonds(30)] },
  { id: 814202, money: 600, name: 'mall_offer_chest', prize: [item(Chest.golden, 2), gold(500)] },
  {
    id: 814203,
    money: 1200,
    name: 'mall_offer_growth',
    prize: [stones(60), item(Good.pith, 25), gold(2000)],
  },
  { id: 814204, money: 1800, name: 'mall_offer_rainbow', prize: [rainbows(100), diamonds(180)] },
  {
    id: 814205,
    money: 3000,
    name: 'mall_offer_hero',
    prize: [item(Chest.choice), item(Chest.magic), diamonds(450)],
  },
] as const

/** The first is for newcomers, the last for who has come far; the others are for all. */
const offeredTo: Record<number, { minScore?: number; maxScore?: number }> = {
  814201: { maxScore: FAR },
  814205: { minScore: FAR + 1 },
}

/**
 * The former price shown is three times the real one: 300 beside 100.
 */
export const offerProducts = products(offers.map(row => ({ ...row, original_cost: 3 * row.money })))
/**
 * Most ids have no entry in `offeredTo`, and spreading undefined adds nothing. The bounds meet
 * without overlap: up to 1000 trophies the first offer is open, from 1001 the last, so four of the
 * five fit any score.
 */
export const offerRows = rows(
  RandRechargeTableData,
  offers.map(({ id }) => ({ id, group: OFFER_GROUP, weight: 1, buyNum: 1, ...offeredTo[id] })),
)
/**
 * The id is the one the shelf of special offers names as its `groupID` and the offers carry as
 * `group`.
 */
export const offerGroup = rows(RandRechargeGroupTableData, [
  { id: OFFER_GROUP, refreshNum: 2, dayHandRefreshNum: 2, handRefreshCD: 60 },
])

/**
 * Ids come from `scoreGifts`, while price and prize go by position, so the order there decides
 * which gift is the dear one.
 */
export const scoreProducts = products(
  scoreGifts.map(({ id }, at) => {
    // Three prices for three gifts: a fourth gift would find no price here, and its amounts would
    // become NaN.
    const yuan = [6, 30, 68][at]
    // The first gift holds a golden chest, 60 diamonds and 1200 gold; the third a legend chest,
    // 680 diamonds and 13,600 gold.
    const prize = [item([Chest.golden, Chest.magic, Chest.legend][at]), diamonds(10 * yuan), gold(200 * yuan)]
    // Here the former price is five times the real one, so the first gift shows 3000 beside 600.
    return {
      id,
      money: 100 * yuan,
      original_cost: 500 * yuan,
      name: 'mall_score_gift' as const,
      limitMaxNum: 1,
      prize,
    }
  }),
)

/**
 * `lastTime` is in seconds, so two days are 172,800.
 */
export const friendsHelp = rows(CondShareTableData, [
  { id: 1, lastTime: 48 * HOUR_SECONDS, finishPlayerNum: 3, prize: [diamonds(100), gold(1000)] },
])
