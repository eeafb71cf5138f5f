/*
 * Finds an activity's exchanges, and the group that goes with an exchange, by looking through two
 * static data tables. The classes hold lookups and no state of a player, and a miss comes back as
 * undefined, or as 0 where a group's id is asked for.
 */
import { ActivityExchangeGroupTableData, ActivityExchangeTableData } from '@/staticdata/activities'
import { firstWith, rising, rowBy, rowsBy } from './shapes'

export class ActivityExchangeTableDataUtils {
  static readonly getDataByActivityID = rowsBy(ActivityExchangeTableData, 'activityID')

  static getDataByExchangeId(activityId: number, exchangeId: number): ActivityExchangeTableData | undefined {
    return firstWith(ActivityExchangeTableDataUtils.getDataByActivityID(activityId), 'exchangeID', exchangeId)
  }
}

const exchangeGroups = rising(ActivityExchangeGroupTableData, 'groupID')

export class ActivityExchangeGroupTableDataUtils {
  static readonly getDataByGroupIdId = rowBy(ActivityExchangeGroupTableData, 'groupID')

  /** The activity's first group. */
  static getDataByActivityId(activityId: number): ActivityExchangeGroupTableData | undefined {
    return firstWith(exchangeGroups(), 'activityID', activityId)
  }

  /** That group's id, if it lists the exchange; else 0. */
  static getGroupId(activityId: number, exchangeId: number): number {
    const group = ActivityExchangeGroupTableDataUtils.getDataByActivityId(activityId)
    // A missing group makes the condition undefined, which also ends in 0. No group after the
    // activity's first is tried, so an exchange that a later one lists gives 0 too.
    return group?.exchangeIDs.includes(exchangeId) ? group.groupID : 0
  }
}
