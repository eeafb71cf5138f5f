/*
 * Answers questions about activities from their static tables: which row belongs to an id or a
 * type, where a task stands in its stage, which shop level some experience reaches. Most lookups
 * are built once at module level by the helpers from shapes, keyed by the columns named in the
 * call, and the classes expose them directly or search their result. The stage methods all start
 * from the same list of an activity's rows, whose order counts as the order of the stages.
 */
import {
  ActivityCommonInfoTableData,
  ActivitySkinCommoniInfoTableData,
  ActivityTableData,
} from '@/staticdata/activities'
import { ActivityRandShopLevelTableData, ActivityRandShopTypeTableData } from '@/staticdata/activityLayers'
import { ActivityHonorSailHeroRecommendTableData } from '@/staticdata/activityMatches'
import {
  ActivityNewPlayerTableData,
  ActivityNewPlayerTaskTableData,
  ActivityNewStageRewardGroupTableData,
  ActivityNewStageRewardRechargePoolTableData,
  ActivityNewStageRewardTableData,
  ActivityStageRewardGroupTableData,
  ActivityStageRewardTableData,
  ActivityStageTaskTableData,
} from '@/staticdata/activityStages'
import { fromTables } from '@/staticdata/fromTables'
import {
  all,
  firstWith,
  greatest,
  groupsOf,
  lastOf,
  lastReached,
  listBy,
  rising,
  rowBy,
  rowsBy,
} from './shapes'

export class ActivityTableDataUtils {
  static readonly getDataByClientType = rowBy(ActivityTableData, 'activityTypeClient')
}

const infos = rising(ActivityCommonInfoTableData, 'id')

export class ActivityCommonInfoTableDataUtils {
  static readonly getDataByActivityID = rowBy(ActivityCommonInfoTableData, 'id')
  static readonly getSkinInfoDataByActivityID = rowsBy(ActivitySkinCommoniInfoTableData, 'activityID')

  /**
   * Several activities may share a type; the search runs through the rows by rising id, so the
   * order of the table does not decide which one is found.
   */
  static getDataByActivityType(type: number): ActivityCommonInfoTableData | undefined {
    return firstWith(infos(), 'type', type)
  }
}

const stages = listBy(ActivityStageTaskTableData, 'activityid')

/** Tasks in stages. */
export class ActivityStageTaskTableDataUtils {
  static getActivityOldRoleBackPrizeData(
    activityId: number,
    group: number,
  ): ActivityStageTaskTableData | undefined {
    return firstWith(stages(activityId), 'groupid', group)
  }

  /** The task that ends each stage. */
  static getEndTaskData(activityId: number): number[] {
    // One entry for each row, in the order of the rows, so a position here is also the position of
    // the stage.
    return stages(activityId).map(row => row.endTaskID)
  }

  static IsEndTaskDataByID(activityId: number, taskId: number): boolean {
    return ActivityStageTaskTableDataUtils.getEndTaskData(activityId).includes(taskId)
  }

  static IsPrediodTaskID(activityId: number, taskId: number): boolean {
    return ActivityStageTaskTableDataUtils.IsEndTaskDataByID(activityId, taskId)
  }

  static IsEndLastTaskID(activityId: number, taskId: number): boolean {
    // Compares with the final row only, so the end task of an earlier stage gives false, as does
    // an activity without rows.
    return lastOf(stages(activityId))?.endTaskID === taskId
  }

  /** The stage that a task belongs to. */
  static getGroupIndexByTaskID(activityId: number, taskId: number): number {
    // A task that is in no stage is reported as group 1.
    return stageWith(activityId, taskId)?.groupid ?? 1
  }

  /** The task's position in its stage. */
  static getChildIndexByTaskID(activityId: number, taskId: number): number {
    // Counts from 0: in a stage with the tasks 11, 12 and 13, task 12 gives 1. A task in no stage
    // also gives 0, so the result alone does not tell it from a first task.
    return stageWith(activityId, taskId)?.tasksID.indexOf(taskId) ?? 0
  }

  static getLastChildByTaskID(activityId: number, taskId: number): boolean {
    // Looks at the last entry of tasksID in every stage, not at endTaskID, which is a separate
    // column.
    return stages(activityId).some(row => lastOf(row.tasksID) === taskId)
  }

  static getPreIncreaseTaskData(activityId: number, stage = 1): readonly number[] | undefined {
    // The stage is a position that starts at 1, not a groupid; a position outside the list gives
    // undefined.
    return stages(activityId)[stage - 1]?.preTasksID
  }
}

/**
 * The first row that lists the task wins. As a const below the class, it can be used only once the
 * module has finished loading, so no static field may call it.
 */
const stageWith = (activityId: number, taskId: number): ActivityStageTaskTableData | undefined =>
  stages(activityId).find(row => row.tasksID.includes(taskId))

export class ActivityStageRewardGroupTableDataUils {
  static readonly getDataId = rowsBy(ActivityStageRewardGroupTableData, 'id')
}

export class ActivityStageRewardTableDataUils {
  static readonly getGroupData = rowsBy(ActivityStageRewardTableData, 'activityID')
}

const newPlayerPrizes = rowsBy(ActivityNewPlayerTableData, 'activityID')

export class ActivityNewPlayerTaskTableDataUtils {
  /** The activity's days. */
  static readonly getNewPlayerTasks = listBy(ActivityNewPlayerTaskTableData, 'activityID')

  /** The points of its last prize. */
  static getMaxPoint(activityId: number): number {
    return greatest(newPlayerPrizes(activityId), 'points')
  }
}

/** Each level ends where the next one begins. */
const shopLevels = fromTables(() => {
  const levels = all(ActivityRandShopLevelTableData)
  // The slice shifts the index by one, so levels[i] is the level before next. With exp 0, 100 and
  // 300, the first two levels get expMax 100 and 300, and the last keeps its own. This writes into
  // the table rows themselves and relies on their rising order.
  levels.slice(1).forEach((next, i) => {
    levels[i].expMax = next.exp
  })
  return levels
})

export class ActivityRandShopLevelTableDataUtils {
  static getShopLevelByExp(exp: number): ActivityRandShopLevelTableData | undefined {
    return lastReached(shopLevels(), 'exp', exp)
  }
}

const shopTypes = listBy(ActivityRandShopTypeTableData, 'activityID', 'type')

export class ActivityRandShopTypeTableDataUtils {
  /** The rows of a kind of shop by rising shop level. */
  static getAddRewardArray(activityId: number, type: number): ActivityRandShopTypeTableData[] {
    // The list is shared between calls, so it is copied for sorting and not reordered in place.
    return shopTypes(activityId, type).toSorted((a, b) => a.level - b.level)
  }
}

const journeyGroups = rowsBy(ActivityNewStageRewardGroupTableData, 'activityID')

/** The legend journey. */
export class ActivityLegendJournerUtils {
  static readonly getTabByActivityID = rowBy(ActivityNewStageRewardTableData, 'id')
  static readonly getPoolTabVecBuyActivityID = rowsBy(
    ActivityNewStageRewardRechargePoolTableData,
    'activityID',
  )
  static readonly getPoolTabVecBuyActivityIDAndHeroID = rowBy(
    ActivityNewStageRewardRechargePoolTableData,
    'activityID',
    'poolID',
    'heroID',
  )
  /**
   * This and the next field are the same function, and both give rows of the group table, not of
   * the table behind getTabByActivityID.
   */
  static readonly getTabVecBuyActivityID = journeyGroups
  static readonly getGroupTabVecBuyActivityID = journeyGroups
  static readonly getGroupTabVecBuyActivityIDAndGroup = rowBy(
    ActivityNewStageRewardGroupTableData,
    'activityID',
    'groupID',
  )
}

type Recommendations = readonly ActivityHonorSailHeroRecommendTableData[]
const recommendations = groupsOf(ActivityHonorSailHeroRecommendTableData, 'type')

export class ActivityHonorHeroRecommendTableDataUtils {
  /** The rows of a type; without one, all by type. */
  static getActivityHonorHeroRecommendByType(type?: 0): Readonly<Record<string, Recommendations>>
  static getActivityHonorHeroRecommendByType(type: number): Recommendations | undefined
  static getActivityHonorHeroRecommendByType(
    type = 0,
  ): Readonly<Record<string, Recommendations>> | Recommendations | undefined {
    // Type 0 counts as no type, so a row of type 0 can be reached only through the whole record.
    return type ? recommendations()[type] : recommendations()
  }
}
