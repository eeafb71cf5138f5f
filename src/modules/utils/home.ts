/*
 * Looks up rows of static tables: task boxes, update log, loading tips, pop scenes, notices, role
 * levels, renames and guides. The names at module level hold functions, not rows, and a lookup
 * calls them to get at its table. Some members just hand out such a function; others pick a row by
 * type, threshold or position. They differ in what a miss gives: undefined, 0, an empty text or a
 * substitute row.
 */
import { FightGuideTableData } from '@/staticdata/guide'
import {
  FocusTableData,
  LoadingTipsTableData,
  NoticeHeroTableData,
  NoticeTableData,
  OpeningShowTableData,
  PopSceneTableData,
  RoleLevelTableData,
  TaskBoxTableData,
  UpdateLogTableData,
} from '@/staticdata/home'
import { ScoreAchievementTableData } from '@/staticdata/leagues'
import { ModifyNameNumTableData } from '@/staticdata/shop'
import { LogUtils } from '@/utils/LogUtils'
import { RandomUtils } from '@/utils/RandomUtils'
import { sumOf } from '@/utils/sumOf'
import { firstWith, lastReached, lastWith, mapOf, reachedInTurn, rising, rowBy, rowsOf } from './shapes'

export class TaskBoxTableDataUtils {
  static readonly getTaskBoxTableData = rowsOf(TaskBoxTableData)
  /**
   * Differs from the one above by a single capital: this takes a box and a group type and gives
   * one row, that one gives all rows.
   */
  static readonly gettaskBoxTableData = rowBy(TaskBoxTableData, 'boxID', 'groupType')

  static InitializeTaskBoxTableData(): void {
    TaskBoxTableDataUtils.getTaskBoxTableData()
  }
}

export class ScoreAchievementTableDataUtils {
  static readonly getAllData = rowsOf(ScoreAchievementTableData)
}

export class OpeningShowTableDataUtils {
  static readonly getAllDataArray = rowsOf(OpeningShowTableData)
}

const updates = rowsOf(UpdateLogTableData)

export class UpdateLogTableDataUtils {
  /** The entries; the row with id 0 is none, it holds the current version. */
  static getAllData(): UpdateLogTableData[] {
    return updates().filter(row => row.id)
  }

  /**
   * Reads the very row that getAllData leaves out; without it the version is 0.
   */
  static getUpdateLogVersion(): number {
    return lastWith(updates(), 'id', 0)?.version ?? 0
  }
}

const loadingTips = rowsOf(LoadingTipsTableData)

export class LoadingTipsTableDataUtils {
  /** One of the tips for a player of this score. */
  static getaRandomTipsTableData(score: number): string {
    const tips = reachedInTurn(loadingTips(), 'score', score)?.tips
    // The draw's upper bound is the last index. An empty list would make it -1, so that case ends
    // in an empty text before any draw.
    return tips?.length ? tips[RandomUtils.randomMinMaxInt(0, tips.length - 1)] : ''
  }
}

const popScenes = rising(PopSceneTableData, 'id')

export class PopSceneTableDataUtils {
  /** From id to row. */
  static readonly getTableDataMap = mapOf(PopSceneTableData, 'id')

  static getDataByType(type: number): PopSceneTableData | undefined {
    // The rows rise by id, so of several with one type the lowest id wins.
    const row = firstWith(popScenes(), 'type', type)
    if (!row) LogUtils.error(`error:PopSceneTableData不含类型为${type}`)
    return row
  }
}

export class NoticeTableDataUtils {
  static readonly getNoticeDataByPlatform = rowBy(NoticeTableData, 'channelID')
}

export class NoticeHeroTableDataUtils {
  static readonly getAllData = rowsOf(NoticeHeroTableData)
}

const roleLevels = rowsOf(RoleLevelTableData)

export class RoleLevelTableDataUtils {
  static get data(): readonly RoleLevelTableData[] {
    return roleLevels()
  }

  static get maxLevelData(): RoleLevelTableData {
    // The blank row to start from keeps reduce from throwing on an empty table, and is then the
    // result.
    return roleLevels().reduce((best, row) => (row.id > best.id ? row : best), new RoleLevelTableData())
  }

  /** The experience of all levels together. */
  static get allExp(): number {
    return sumOf(roleLevels(), row => row.maxExp)
  }

  /** The level that so much experience gives in all. */
  static getRoleLevelDataByExp(exp: number): RoleLevelTableData {
    // `maxExp` is what a single level takes, so the sum has to exceed the experience. With 100,
    // 200 and 300, an experience of 100 gives level 2 (100 is not above 100, but 300 is), and 600
    // exceeds all sums and gets the highest level.
    let sum = 0
    const found = roleLevels().find(row => {
      sum += row.maxExp
      return sum > exp
    })
    return found ?? RoleLevelTableDataUtils.maxLevelData
  }

  static getDataByLv(level: number): RoleLevelTableData | undefined {
    // Goes by position, so level 1 must be the first row and no level may be absent. Level 0 asks
    // for index -1 and gets undefined.
    return roleLevels()[level - 1]
  }
}

const renames = rowsOf(ModifyNameNumTableData)

export class ModifyNameNumTableDataUtils {
  static getTableDataByNum(rename: number): ModifyNameNumTableData | undefined {
    return lastReached(renames(), 'id', rename)
  }
}

export class FightGuideTableDataUtils {
  static readonly getAllData = rowsOf(FightGuideTableData)
  static readonly getAllFocusData = rowsOf(FocusTableData)
}
