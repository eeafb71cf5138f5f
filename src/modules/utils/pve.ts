/*
 * Serves the static data of the PvE modes: brave trials, equipment pools, mythic plus, mini-games
 * and cooperation. Lookups built by the shapes helpers sit in constants and static fields, and the
 * methods narrow their rows by level, round or purchase number. Two tables are derived rather than
 * read directly, the tasks and the stage prizes of each camp. Equipment pools also ask the running
 * game which levels are open, so their answer can change during play.
 */
import type { DropItem } from '@/staticdata/cells'
import { fromTables } from '@/staticdata/fromTables'
import { FlagBloodPositionTableData, FlagBloodTalentTableData } from '@/staticdata/guild'
import type { TaskTableData } from '@/staticdata/home'
import {
  CoopRationRoundTableData,
  CooprationActivityBuyCountTableData,
  CooprationActivityChallengeTableData,
  CooprationActivityRoundTableData,
  FightBuyCooperationTableData,
} from '@/staticdata/matches'
import {
  CSVGameRollHeroLevelTableData,
  CSVGameRollHeroSkillTableData,
  CSVGameRollWaveTableData,
  MiniGameEliminateLevelData,
  MiniGameLevelTableData,
  PatrolScorePrizeTableData,
  PatrolShowBoxTableData,
} from '@/staticdata/minigames'
import { CSVMythicPlusSummonBossInfo } from '@/staticdata/monsters'
import {
  MysticRealmFightTableData,
  MysticRealmKeyTableData,
  MysticRealmLastWeekPrizeTableData,
  RoguelikePowerBuyTableData,
  RoguelikeStagePrizeTableData,
  RoguelikeTableData,
} from '@/staticdata/pve'
import { CSVPveEquipPoolTableData, CSVPveEquipTableData } from '@/staticdata/skills'
import type { HashMap } from '@/utils/HashMap'
import { game } from './game'
import {
  all,
  firstWith,
  greatest,
  lastOf,
  lastReachedOrLast,
  lastWith,
  mapOf,
  rowBy,
  rowMap,
  rowsBy,
  rowsOf,
} from './shapes'
import { TaskTableDataUtils } from './TaskTableDataUtils'

// --- brave trials ---

const ROGUELIKE_TASK = 49
const ownPrizes = rowsBy(RoguelikeStagePrizeTableData, 'roguelikeID')
/**
 * Grouped by finishParam1, which holds the camp that a task belongs to.
 */
const roguelikeTasks = fromTables(() =>
  rowMap(TaskTableDataUtils.getTaskDataByClientType(ROGUELIKE_TASK), 'finishParam1'),
)

/** A camp without prizes of its own has those of the nearest camp before it. */
const stagePrizes = fromTables(() => {
  // Carries the last prizes found from camp to camp. It starts empty, so camps ahead of the first
  // one with prizes get an empty list.
  let latest: readonly RoguelikeStagePrizeTableData[] = []
  // The class named here is declared further down, so this callback must not run while the module
  // is still loading. Before means earlier in the order of the camp table, not a lower id.
  return new Map(
    RoguelikeTableDataUtils.getRoguelikeAllData().map(({ id }) => {
      // If camps 1 and 3 have prizes and camp 2 has none, camp 2 gets the very array of camp 1, so
      // nobody may alter it.
      latest = ownPrizes(id) ?? latest
      return [id, latest]
    }),
  )
})

export class RoguelikeTableDataUtils {
  static readonly getRoguelikeAllData = rowsOf(RoguelikeTableData)
  static readonly getRoguelikeTableData = rowBy(RoguelikeTableData, 'id')
  static readonly getPowerTableData = rowBy(RoguelikePowerBuyTableData, 'id')

  static get lastCampId(): number {
    // The id of the last row, which is the highest only while the table is sorted by id; 0 when it
    // is empty.
    return lastOf(RoguelikeTableDataUtils.getRoguelikeAllData())?.id ?? 0
  }

  static getPrizeByCampId(id: number): readonly RoguelikeStagePrizeTableData[] {
    // Only camps in the camp table are keys, so any other id gives an empty list.
    return stagePrizes().get(id) ?? []
  }

  /** The tasks of each camp. */
  static get roguelikeTask(): HashMap<number, readonly TaskTableData[]> {
    return roguelikeTasks()
  }
}

/** Equipment above this level is offered only when the player has opened it. */
const OPEN_LEVELS = 4
const poolOf = rowsBy(CSVPveEquipPoolTableData, 'fightType')
/**
 * The same table as poolOf, but keyed by the pair, for a single piece of equipment.
 */
const poolRow = rowBy(CSVPveEquipPoolTableData, 'fightType', 'equipID')

export class CSVPveEquipPoolTableDataUtils {
  /** Fills the list with all that a battle of this kind may offer. */
  static getArrayByType(fightType: number, list: CSVPveEquipPoolTableData[]): CSVPveEquipPoolTableData[] {
    // The caller's own array is emptied, refilled and returned, so its former content is lost and
    // whoever holds it sees the new one.
    list.length = 0
    const pool = poolOf(fightType)
    // An unknown kind is reported but doesn't throw; the list just stays empty.
    if (!pool) game.hintError(`没找到对应玩法：${fightType}`)
    // Keeps the order of the pool, and leaves out equipment that is not opened or has no row.
    for (const row of pool ?? []) if (isOffered(row.equipID)) list.push(row)
    return list
  }

  static getTableByTypeAndEquipID(fightType: number, equipID: number): CSVPveEquipPoolTableData | undefined {
    const row = poolRow(fightType, equipID)
    // Reports the miss and still returns undefined, so callers must check the result. Unlike
    // getArrayByType it doesn't ask whether the equipment is opened.
    if (!row) game.hintError(`没找到对应玩法：${fightType} equipID:${equipID}`)
    return row
  }
}

/**
 * Decides for getArrayByType whether a piece may appear. Equipment without a row is reported and
 * refused, so one bad pool entry doesn't stop the others.
 */
function isOffered(equipID: number): boolean {
  const equipment = CSVPveEquipTableData.getData(equipID)
  if (!equipment) game.hintError(`未配置装备ID：CSVPveEquipTableData:${equipID}`)
  // Level 4 passes without asking the game; level 5 passes only if the game offers more levels for
  // this equipment.
  return !!equipment && (equipment.level <= OPEN_LEVELS || game.offersMoreLevels(equipID))
}

// --- mythic plus ---

export class MythicPlusUtils {
  /**
   * Gives rows of the fight table, one per level of a key; the key's own row comes from
   * getKeyTableData.
   */
  static readonly getKeyByType = rowsBy(MysticRealmFightTableData, 'key')
  static readonly getKeyArray = rowsOf(MysticRealmKeyTableData)
  static readonly getKeyTableData = rowBy(MysticRealmKeyTableData, 'id')
  /** From id to the prizes of a layer. */
  static readonly getMythicPlusLayers = mapOf(MysticRealmLastWeekPrizeTableData, 'id')

  static getKeyInfoByLevel(key: number, level: number): MysticRealmFightTableData | undefined {
    return firstWith(MythicPlusUtils.getKeyByType(key), 'keyLevel', level)
  }

  static getMaxKeyLv(key: number): number | undefined {
    const rows = MythicPlusUtils.getKeyByType(key)
    // A key without rows gives undefined rather than 0.
    return rows && greatest(rows, 'keyLevel')
  }
}

export class CSVMythicPlusSummonBossInfoUtils {
  /**
   * The arguments follow the order of these columns: key, key level, task index.
   */
  static readonly getSummonBossByLvAndIndex = rowBy(
    CSVMythicPlusSummonBossInfo,
    'keyID',
    'keyLv',
    'taskIndex',
  )
}

// --- mini-games ---

const rollSkills = mapOf(CSVGameRollHeroSkillTableData, 'skillId')
const rollHeroLevels = rowsBy(CSVGameRollHeroLevelTableData, 'heroID')

export class CSVGameRollHeroSkillTableDataUtils {
  /** From id to skill. */
  static get tabledata() {
    return rollSkills()
  }

  static getCSVSkill(id: number): CSVGameRollHeroSkillTableData | undefined {
    return rollSkills().getObj(id)
  }

  static getHeroDataByLevel(heroId: number, level: number): CSVGameRollHeroLevelTableData | undefined {
    // Reads the level table by hero ID, not the skill table that the rest of this class uses.
    return firstWith(rollHeroLevels(heroId), 'level', level)
  }
}

export class CSVGameRollUtils {
  static readonly getMonsterByLevel = rowsBy(CSVGameRollWaveTableData, 'level')
}

export class MiniGameLevelTableDataUtils {
  static readonly getGameLevelArray = rowsBy(MiniGameLevelTableData, 'gameID')

  static getGameLevelInfo(gameId: number, level: number): MiniGameLevelTableData | undefined {
    return firstWith(MiniGameLevelTableDataUtils.getGameLevelArray(gameId), 'gameLeve', level)
  }

  static getGameMaxLv(gameId: number): number | undefined {
    // Counts rows instead of reading levels, so it is the highest level only while they run from 1
    // without gaps: levels 1, 2 and 3 give 3. Without rows it is undefined.
    return MiniGameLevelTableDataUtils.getGameLevelArray(gameId)?.length
  }
}

export class MiniGameEliminateLevelDataUils {
  static readonly getGameLevelArray = rowsBy(MiniGameEliminateLevelData, 'level_id')
}

const patrolPrizes = rowsOf(PatrolScorePrizeTableData)

export class PatrolTableDataUtils {
  static getPatrolBox(itemId: number): PatrolShowBoxTableData | undefined {
    // Finds a box even if its row is not marked to be shown, unlike getAllBox.
    return PatrolShowBoxTableData.getData(itemId)
  }

  static getAllBox(): PatrolShowBoxTableData[] {
    return all(PatrolShowBoxTableData).filter(row => row.show)
  }

  /** What an opened box shows: all but what its row leaves out, which is another list for VIPs. */
  static filterPatrolReward<Reward extends Pick<DropItem, 'dropType' | 'dropID'>>(
    boxId: number,
    rewards: readonly Reward[],
    isVip: boolean,
  ): Reward[] {
    const box = PatrolShowBoxTableData.getData(boxId)
    // The two lists are not merged: a VIP is judged by filter_vip alone. A box without a row hides
    // nothing.
    const hidden = (isVip ? box?.filter_vip : box?.filter) ?? []
    // Type and ID must both match, and the amount plays no part: a hidden type 1 with ID 20 leaves
    // type 2 with ID 20 visible. The result is a new array; rewards stays as it was.
    return rewards.filter(
      ({ dropType, dropID }) => !hidden.some(drop => drop.dropType === dropType && drop.dropID === dropID),
    )
  }

  static get firstPrizeScoreItem(): PatrolScorePrizeTableData | undefined {
    // First in table order; undefined when the table is empty.
    return patrolPrizes()[0]
  }
}

export class FlagBloodUtils {
  static readonly getFlagBloodPositionArrayByID = rowsBy(FlagBloodPositionTableData, 'flagID')
  static readonly getFlagBloodTalentArrayByID = rowsBy(FlagBloodTalentTableData, 'flagID')
}

// --- cooperation ---

export class CooprationActivityChallengeTableDataUtils {
  static readonly getCoopAcitivityChallengeDataArray = rowsBy(
    CooprationActivityChallengeTableData,
    'activityid',
  )
}

export class CooprationActivityBuyCountTableDataUtils {
  static readonly getCoopAcitivityCumulateDataArray = rowsBy(
    CooprationActivityBuyCountTableData,
    'activityid',
  )

  /** The price of the n-th purchase. */
  static getBuyCooperationDataByNum(
    activityId: number,
    purchase: number,
  ): CooprationActivityBuyCountTableData | undefined {
    const rows = CooprationActivityBuyCountTableDataUtils.getCoopAcitivityCumulateDataArray(activityId)
    // The id column doubles as the purchase number, so ids have to start anew for each activity.
    return lastReachedOrLast(rows, 'id', purchase)
  }
}

const roundsOfActivity = rowsBy(CooprationActivityRoundTableData, 'activityid')

export class CooprationActivityRoundTableDataUtils {
  static getCoopActivityRoundTableData(
    activityId: number,
    round: number,
  ): CooprationActivityRoundTableData | undefined {
    // Searches from the other end than the firstWith lookups above, which matters if an activity
    // has several rows for a round.
    return lastWith(roundsOfActivity(activityId), 'num', round)
  }
}

const rounds = rowsOf(CoopRationRoundTableData)

export class CoopRationRoundTableDataUtils {
  static getMaxRound(): number {
    // One row stands for one round, so the number of rows is the last round.
    return rounds().length
  }
}

const purchases = rowsOf(FightBuyCooperationTableData)

export class FightBuyCooperationTableDataUtils {
  /** The price of the n-th purchase. */
  static getBuyCooperationDataByNum(purchase: number): FightBuyCooperationTableData | undefined {
    // Same rule as for activities, but over the whole table, as these prices belong to no
    // activity.
    return lastReachedOrLast(purchases(), 'id', purchase)
  }
}
