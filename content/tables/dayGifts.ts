import { ActivityDayRechargeTableData } from '../../src/staticdata/activityRecharges'
import { ActivitySignInPrizeTableData, ActivitySignInTableData } from '../../src/staticdata/activityStages'
import {
  MonthSignPrizeTableData,
  MonthSignSumPrizeTableData,
  MonthSignTableData,
} from '../../src/staticdata/funds'
import { drops } from '../drops'
import { giftWeeks, SIGN_IN } from '../events/dayGifts'
import { monthPicture } from '../months'
import { Chest, coopCards, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { pictureOfPack } from '../saleIcons'
import { products } from '../shop'
import { upTo } from '../upTo'

const WEEK = upTo(7)

/** Something else for each day of a week, of use to every player. */
const treat = (day: number, size: number) =>
  [
    gold(500 * size),
    stones(4 * size),
    item(Good.pith, 2 * size),
    gold(800 * size),
    coopCards(4 * size),
    stones(6 * size),
    rainbows(4 * size),
  ][(day - 1) % 7]

// --- a good gift every day ---

/** A gift waits for so many days after its own. */
const GRACE = 2

const gifts = giftWeeks.flatMap(({ id, size, price }) =>
  WEEK.map(day => ({
    money: price,
    activityID: id,
    dayID: day,
    rechargeID: price ? id + day : 0,
    autoReceive: !!price,
    cost: price || day % 3 ? [] : [gold(300)],
    prize: [diamonds(15 * size), treat(day, size)],
    icon_box_name: pictureOfPack(price),
    limitDay: [{ beginDay: day, endDay: day + GRACE }],
  })),
)

export const giftRows = rows(
  ActivityDayRechargeTableData,
  gifts.map(({ money: _, ...row }) => row),
)

export const sold = products([
  ...gifts.flatMap(({ rechargeID: id, money, prize }) =>
    money ? { id, money, prize, name: 'good_gift_product' as const } : [],
  ),
  { id: SIGN_IN.premium, money: 3000, name: 'sign_in_gifts_premium' },
])

// --- sign-in with gifts ---

export const tracks = rows(ActivitySignInTableData, [
  { activityID: SIGN_IN.free, cost: [diamonds(10)] },
  {
    activityID: SIGN_IN.premium,
    cost: [diamonds(10)],
    rechargeID: SIGN_IN.premium,
    freeByRecharge: 1,
  },
])

export const trackPrizes = rows(
  ActivitySignInPrizeTableData,
  [
    { activityID: SIGN_IN.free, size: 2, grand: { 3: diamonds(60), 7: item(Chest.golden) } },
    { activityID: SIGN_IN.premium, size: 12, grand: { 3: diamonds(680), 7: item(Chest.legend) } },
  ].flatMap(({ activityID, size, grand }) =>
    WEEK.map(day => {
      const prize = grand[day as 3 | 7]
      return { activityID, day, prize: [prize ?? treat(day, size)], advancedRewards: prize ? 1 : 0 }
    }),
  ),
)

// --- the month's calendar ---

const EXTRA = 751001
/** Odd and even months have prizes of their own. */
const TURNS = [1, 2]

export const extra = drops([{ id: EXTRA, sure: [item(Good.adTicket)] }])

export const repairs = rows(
  MonthSignTableData,
  TURNS.map(id => ({ id, repairCost: [10, 15, 20].map(diamonds), maxRepairTimes: 0 })),
)

export const monthDays = rows(
  MonthSignPrizeTableData,
  TURNS.flatMap(turn =>
    upTo(31).map(day => ({
      turn,
      day,
      prize: [day % 5 ? treat(day + 3 * (turn - 1), 1) : diamonds(20)],
      extDrop: day % 10 ? 0 : EXTRA,
      allowRepair: true,
    })),
  ),
)

export const monthSums = rows(
  MonthSignSumPrizeTableData,
  upTo(12).flatMap(month =>
    (
      [
        [3, diamonds(30)],
        [7, item(Chest.silver)],
        [15, item(Chest.golden)],
        [25, item(Chest.magic)],
      ] as const
    ).map(([sum, prize]) => ({ month, sum, prize: [prize], bgUrl: monthPicture(month) })),
  ),
)
