import {
  ActivityBattlePassLevelRewardTableData,
  ActivityBattlePassLevelTableData,
  ActivityBattlePassRaffleCostInfoTableData,
  ActivityBattlePassRaffleInfoTableData,
  ActivityBattlePassTaskInfoTableData,
} from '@/staticdata/activityMatches'
import type { DropItem } from '@/staticdata/cells'
import { greatest, lastReachedOrLast, listBy, rowBy } from './shapes'

const levels = listBy(ActivityBattlePassLevelTableData, 'activityID')
const raffles = listBy(ActivityBattlePassRaffleInfoTableData, 'activityID')
const raffleCosts = listBy(ActivityBattlePassRaffleCostInfoTableData, 'activityID', 'round')

/** The pass of the winter event: its levels with their rewards, its tasks and its raffle. */
export class ActivityBattlePassTableDataUtils {
  static readonly getTaskInfoByID = rowBy(ActivityBattlePassTaskInfoTableData, 'activityID', 'taskID')
  static readonly getLevelRewardByID = listBy(ActivityBattlePassLevelRewardTableData, 'activityID')
  static readonly getRaffleInfoByID = rowBy(ActivityBattlePassRaffleInfoTableData, 'activityID', 'round')

  /** A new list of the levels, rising. */
  static getLevelByID(activityId: number): ActivityBattlePassLevelTableData[] {
    return levels(activityId).toSorted((a, b) => a.level - b.level)
  }

  static getMaxLevel(activityId: number): number {
    return greatest(levels(activityId), 'level')
  }

  /** The level that so much experience reaches, if any, and what is left towards the next. */
  static getCurrentLevelData(
    activityId: number,
    totalExp: number,
  ): [level: ActivityBattlePassLevelTableData | undefined, exp: number] {
    let reached: ActivityBattlePassLevelTableData | undefined
    let exp = totalExp
    for (const level of ActivityBattlePassTableDataUtils.getLevelByID(activityId)) {
      if (exp < level.maxExp) break
      exp -= level.maxExp
      reached = level
    }
    return [reached, exp]
  }

  /** The next level from a position on whose reward is announced. */
  static getShowNextAward(
    activityId: number,
    position: number,
  ): ActivityBattlePassLevelTableData | undefined {
    const rows = ActivityBattlePassTableDataUtils.getLevelByID(activityId)
    return rows.slice(position).find(row => row.tagIndex)
  }

  /** The price of the next draw, after so many in the round. */
  static getRaffleCost(activityId: number, round: number, draws: number): Readonly<DropItem> | undefined {
    return lastReachedOrLast(raffleCosts(activityId, round), 'time', draws + 1)?.costItem[0]
  }

  static getRaffleMaxRound(activityId: number): number {
    return greatest(raffles(activityId), 'round')
  }
}

/** The same tasks, as the rewards of tasks ask for them. */
export class ActivityWinterTableDataUtils {
  static readonly getTaskInfoByID = ActivityBattlePassTableDataUtils.getTaskInfoByID
}
