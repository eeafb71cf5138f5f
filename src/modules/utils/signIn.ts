/*
 * Finds prize rows for sign-ins, returning roles and login funds, and works out what making up
 * missed days costs. Nothing here remembers what a player has done: callers pass in the days and
 * the times already used. Apart from the repair costs, the methods pick rows from lists indexed by
 * month, turn or activity.
 */
import { ActivityLoginFundPrizeTableData } from '@/staticdata/activityRecharges'
import {
  ActivityOldRoleBackPrizeTableData,
  ActivityOldRoleBackSharePrizeTableData,
  ActivitySignInPrizeTableData,
  ActivitySignInTableData,
} from '@/staticdata/activityStages'
import type { DropItem } from '@/staticdata/cells'
import { MonthSignPrizeTableData, MonthSignSumPrizeTableData, MonthSignTableData } from '@/staticdata/funds'
import { type GameItem, game } from './game'
import { firstWith, greatest, lastOf, rowBy, rowsBy } from './shapes'

/** The month's sign-in. Missed days can be made up, each time for the next price of the list. */
export class MonthSignInTableDataUtils {
  static readonly getSignTabData = rowBy(MonthSignTableData, 'id')
  static readonly getSignPrizeTabList = rowsBy(MonthSignPrizeTableData, 'turn')
  static readonly getSignSumPrizeTabList = rowsBy(MonthSignSumPrizeTableData, 'month')

  static getSignSumPrizeDataBySum(month: number, days: number): MonthSignSumPrizeTableData | undefined {
    // Only the exact sum of days has a prize row; a sum between two steps gives undefined.
    return firstWith(MonthSignInTableDataUtils.getSignSumPrizeTabList(month), 'sum', days)
  }

  /** Whether one more day can be made up; 0 in the table means without limit. */
  static getIsRepair(id: number, used: number): boolean {
    const limit = MonthSignInTableDataUtils.getSignTabData(id)?.maxRepairTimes
    // With a limit of 3, 2 used times still allow one more and 3 do not. An id without a row
    // counts as unlimited too.
    return !limit || !used || limit > used
  }

  static getRepairTimes(id: number, used: number): number {
    // An unlimited month, or one without a row, yields 0 here although getIsRepair lets it pass.
    // Ask that method whether a repair is allowed, not this number.
    const limit = MonthSignInTableDataUtils.getSignTabData(id)?.maxRepairTimes ?? 0
    return Math.max(0, limit - used)
  }

  /** The price of making up for the n-th time. */
  static getRepairDropItem(id: number, _used: number, n: number): Readonly<DropItem> | undefined {
    const prices = MonthSignInTableDataUtils.getSignTabData(id)?.repairCost
    // n counts from 1, and past the end of the list the last price repeats. With prices 10, 20 and
    // 50, the second time costs 20 and the fifth 50.
    return n < 1 ? undefined : (prices?.[n - 1] ?? lastOf(prices))
  }

  /** An item whose count is the price of making up so many days, the first of them for the n-th time. */
  static getRepairTotalTimes(id: number, n: number, days: number): GameItem | undefined {
    // The item takes its kind from the last price, so all prices of a row must be in the same kind
    // of item for the sum to hold.
    const last = lastOf(MonthSignInTableDataUtils.getSignTabData(id)?.repairCost)
    if (!last || days <= 0) return undefined
    let price = 0
    // With prices 10, 20 and 50, three days from the second time cost 20 + 50 + 50 = 120. An n
    // below 1 starts at the first price.
    for (let day = 0; day < days; day++)
      price += MonthSignInTableDataUtils.getRepairDropItem(id, 0, Math.max(n, 1) + day)?.dropNum ?? 0
    return game.makeItem(last.dropID, price)
  }
}

export class ActivitySignInPrizeTableDataUtils {
  static readonly getActivityData = rowsBy(ActivitySignInPrizeTableData, 'activityID')
  /** What the activity's sign-in costs. */
  static readonly getSignInData = rowBy(ActivitySignInTableData, 'activityID')

  static getRewardData(activityId: number, day: number): ActivitySignInPrizeTableData | undefined {
    return firstWith(ActivitySignInPrizeTableDataUtils.getActivityData(activityId), 'day', day)
  }
}

export class ActivityOldRoleBackPrizeTableDataUtils {
  static readonly getActivityOldRoleBackPrizeDataByID = rowsBy(
    ActivityOldRoleBackPrizeTableData,
    'activityID',
  )

  static getActivityOldRoleBackPrizeMaxDay(activityId: number): number {
    // Compares all rows, so their order does not matter; an activity without rows gives 0.
    return greatest(
      ActivityOldRoleBackPrizeTableDataUtils.getActivityOldRoleBackPrizeDataByID(activityId),
      'days',
    )
  }

  static getActivityOldRoleBackPrizeData(
    activityId: number,
    day: number,
  ): ActivityOldRoleBackPrizeTableData | undefined {
    const rows = ActivityOldRoleBackPrizeTableDataUtils.getActivityOldRoleBackPrizeDataByID(activityId)
    return firstWith(rows, 'days', day)
  }
}

const sharePrizes = rowsBy(ActivityOldRoleBackSharePrizeTableData, 'activityID')

export class ActivityOldRoleBackSharePrizeTableDataUtils {
  /** The prizes that come by mail. */
  static getActivityOldRoleBackSharePrizeDataByID(
    activityId: number,
  ): ActivityOldRoleBackSharePrizeTableData[] | undefined {
    const rows = sharePrizes(activityId)?.filter(row => row.mailID)
    // An empty result becomes undefined, so a caller has one case to check. The list is a new one,
    // and the indexed list keeps its rows without mail.
    return rows?.length ? rows : undefined
  }
}

export class ActivityLoginFundPrizeTableDataUtils {
  static readonly getloginFundDataByActivityID = rowsBy(ActivityLoginFundPrizeTableData, 'activityId')
  /**
   * Both values together form the key; if a day is listed twice, the later row answers.
   */
  static readonly getloginFundDataByActivityIDAndDayIndex = rowBy(
    ActivityLoginFundPrizeTableData,
    'activityId',
    'dayIndex',
  )
}
