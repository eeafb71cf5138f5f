/*
 * Answers questions about recharge offers: funds, first charges, coin offers, daily recharges, red
 * packets, diamonds for battles and seckill bags. Lookups over the static tables are made once, as
 * module constants or static fields, and the methods narrow their rows by a further field or take
 * the last row. Several answers therefore rest on the order of the rows. What a miss gives differs
 * between methods: undefined, an empty list, 0, false or a blank row.
 */
import {
  ActivityBattleGiveDiamondRechargeGroupTableData,
  ActivityBattleGiveDiamondTableData,
  ActivityCoinRechargeTableData,
  ActivityDayRedPacketTableData,
  ActivityRechargeExpRewardTableData,
  ActivityRechargeExpTableData,
  ActivityTotalDayRechargeTableData,
} from '@/staticdata/activityRecharges'
import {
  MultipleFundsButtonClientTableData,
  NewFirstRechargeTableData,
  NewGrowthFundGroupTableData,
  NewGrowthFundTableData,
  SecKillRechargeGroupTableData,
  SecKillRechargeTableData,
} from '@/staticdata/funds'
import { firstWith, lastOf, lastWith, listBy, rising, rowBy, rowsBy } from './shapes'

const fundButtons = rising(MultipleFundsButtonClientTableData, 'id')

export class ActivityMultipleFundTableDataUtils {
  static readonly getDataByClientType = rowBy(MultipleFundsButtonClientTableData, 'id')
  static readonly getGrowthFundDataByGroupID = rowsBy(NewGrowthFundTableData, 'activityID', 'groupID')
  static readonly getGrowthFundGroupByActivityID = rowsBy(NewGrowthFundGroupTableData, 'activityID')
  static readonly getGrowthFundGroupByActivityIDAndGroupID = rowBy(
    NewGrowthFundGroupTableData,
    'activityID',
    'groupID',
  )

  static getClientBtnTableData(): MultipleFundsButtonClientTableData[] {
    // The spread gives each caller an array of its own, so sorting or cutting it leaves the list
    // behind fundButtons alone. The rows in it are still shared.
    return [...fundButtons()]
  }
}

export class ActivityGrowUpTableDataUtils {
  static readonly getActivityRechargeList = rowsBy(ActivityRechargeExpRewardTableData, 'activityID')
  static readonly getActivityRechargeExpData = rowBy(ActivityRechargeExpTableData, 'activityID', 'rechargeID')
}

/**
 * Takes the activity before the group, as the fields are named here. Both are plain numbers, so
 * swapped arguments would compile and look up the wrong rows.
 */
const firstCharges = listBy(NewFirstRechargeTableData, 'activityID', 'groupID')

export class UserNewFirstChargeTableDataUtil {
  static getUserFirstGroupTableData(
    activityId: number,
    group: number,
    recharges: number,
  ): NewFirstRechargeTableData | undefined {
    return firstWith(firstCharges(activityId, group), 'condRechargeTime', recharges)
  }

  static getFirstDataByAIDAndGroupID(
    activityId: number,
    group: number,
  ): NewFirstRechargeTableData[] | undefined {
    const rows = firstCharges(activityId, group)
    // No rows become undefined instead of an empty array, so callers can test the result itself.
    // Otherwise they get a copy that they may reorder.
    return rows.length ? [...rows] : undefined
  }
}

/**
 * Looks up by activity and group together, while getCoinRechargeDataByID covers the same table by
 * activity alone, across its groups.
 */
const coinOffers = listBy(ActivityCoinRechargeTableData, 'activityID', 'groupID')

export class ActivityCoinRechargeTableDataUtils {
  static readonly getCoinRechargeDataByID = rowsBy(ActivityCoinRechargeTableData, 'activityID')

  static getCoinRechargeDataByPositionID(
    activityId: number,
    position: number,
  ): ActivityCoinRechargeTableData | undefined {
    const rows = ActivityCoinRechargeTableDataUtils.getCoinRechargeDataByID(activityId)
    return firstWith(rows, 'positionID', position)
  }

  /** The offers of a group; 0 is none. */
  static getCoinRechargeTabByGroupID(activityId: number, group: number): ActivityCoinRechargeTableData[] {
    // Group 0 is answered before any lookup, with a new empty array. Other groups get a copy, so
    // the caller owns the array in both cases.
    return group ? [...coinOffers(activityId, group)] : []
  }

  static getCoinRechargeTabMaxGreaID(activityId: number, group: number): number {
    const rows = ActivityCoinRechargeTableDataUtils.getCoinRechargeTabByGroupID(activityId, group)
    // Nothing is compared here: the last row's position is taken, which is the highest as long as
    // the group's rows rise by positionID. Positions 1, 2, 3 give 3. Group 0, or one without
    // offers, gives 0.
    return lastOf(rows)?.positionID ?? 0
  }

  static getCoinRechargeTabMaxGroupNum(activityId: number): number {
    // This too reads the last row, now over all groups of the activity, so it counts on the rows
    // with the highest groupID standing last.
    return lastOf(ActivityCoinRechargeTableDataUtils.getCoinRechargeDataByID(activityId))?.groupID ?? 0
  }
}

export class ActivityTotalDayRechargeTableDataUtils {
  static readonly getDataByActivityId = rowsBy(ActivityTotalDayRechargeTableData, 'activityID')

  /** The day's row; an empty one when there is none. */
  static getDataByDayID(activityId: number, day: number): ActivityTotalDayRechargeTableData {
    const rows = ActivityTotalDayRechargeTableDataUtils.getDataByActivityId(activityId)
    // If a day has several rows, the later one wins. The blank row is created anew on each miss,
    // so callers need no check for undefined, but they can't tell a miss from the result's type.
    return lastWith(rows, 'dayID', day) ?? new ActivityTotalDayRechargeTableData()
  }
}

export class ActivityDayRedPacketTableDataUtils {
  static readonly getActivityDayRedPacket = rowBy(ActivityDayRedPacketTableData, 'activityID', 'redPacketNum')
}

const pigDays = rowsBy(ActivityBattleGiveDiamondTableData, 'activityID')

/** Diamonds for battles. */
export class ActivityGoldPigTableDataUtils {
  static readonly getActivityBattleGiveDiamondTableData = rowBy(
    ActivityBattleGiveDiamondTableData,
    'activityID',
    'days',
  )
  static readonly getActivityBattleGiveRechargeTableByGroupID = rowsBy(
    ActivityBattleGiveDiamondRechargeGroupTableData,
    'rechargeGroupID',
  )
  static readonly getActivityBattleGiveDiamondRechargeGroupTableData = rowBy(
    ActivityBattleGiveDiamondRechargeGroupTableData,
    'rechargeGroupID',
    'battleCount',
  )

  static getActivityBattleGiveDiamondTableByGroupID(
    activityId: number,
    group: number,
  ): ActivityBattleGiveDiamondTableData | undefined {
    // Elsewhere in this class the table is keyed by activity and days, so several days may share a
    // recharge group; the first such row stands for it.
    return firstWith(pigDays(activityId), 'rechargeGroupID', group)
  }

  /** Whether so many battles are the group's last step. */
  static isRecahrgeBattleCountByGroupID(group: number, battles: number): boolean {
    const rows = ActivityGoldPigTableDataUtils.getActivityBattleGiveRechargeTableByGroupID(group)
    // The test is for equality with the last step, not for having passed it. With steps at 1, 3
    // and 5 battles, 5 gives true, while 3 and 6 give false. A group without rows compares
    // undefined with the number and gives false.
    return lastOf(rows)?.battleCount === battles
  }
}

export class SeckillTableDataUtils {
  static readonly getDataByBagId = rowsBy(SecKillRechargeTableData, 'bagID')
}

export class SeckillGroupTabDataUtils {
  static readonly getDataByCondItemId = rowBy(SecKillRechargeGroupTableData, 'groupID')
}
