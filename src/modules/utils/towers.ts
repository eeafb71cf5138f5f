/*
 * Looks up what a tower's hero has at its levels: attributes, awakened skills, weapons, skeletons
 * and runes. Tables are mostly keyed by several ids together, and the ids must come in the order
 * in which the fields are named. The battle skills take the longest path: a training level is
 * brought down to one with rows, the row is fetched with it, and the running battle's mode picks a
 * skill list from the row. A miss in the awaken or weapon table shows a hint and still returns
 * undefined.
 */
import type { StructAttribute } from '@/staticdata/cells'
import { OWN_LOOK } from '@/staticdata/heroes'
import { CSVBattleBoneSkinTableData } from '@/staticdata/looks'
import { BattlePlayerSkillTableData } from '@/staticdata/skills'
import {
  BattleHeroAwakenTableData,
  BattleHeroIconFunctionTableData,
  BattleHeroWeaponTableData,
  BattleLevelupTableData,
  BattleMixTableData,
  BattleRuneFinalTableData,
  BattleRuneUnionLevelTableData,
  BattleRuneUnionSkillTableData,
  CSVLockBuffGropeTableData,
  TowerTimeBuffGropeTableData,
} from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { type CurrentBattle, game } from './game'
import { countUp, firstAbove, firstWith, groupsOf, listBy, rowBy, rowsBy, rowsOf } from './shapes'

/**
 * Shared by all heroes: getHeroAddLevelUpValue writes it and heroAddLevelUpValue reads it, so read
 * it right after the call, before another hero is asked for.
 */
let growth = 0

export class BattleLevelupTableDataUtils {
  static readonly getTowerLevelupDataByTypeAndLevel = rowBy(BattleLevelupTableData, 'heroId', 'level')

  static getMaxLevelByID(heroId: number): number {
    // Counts from level 1 and stops at the first gap: rows for 1, 2 and 4 give 2. A hero without a
    // row for level 1 gives 0.
    return countUp(level => BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(heroId, level))
  }

  /** What one more battle level adds to an attribute, such as "+0.5"; "" when nothing does. */
  static getHeroAddLevelUpValue(heroId: number, level: number, type: number, divisor: number): string {
    // Cleared before the early returns, so that the getter does not report the growth of an
    // earlier call.
    growth = 0
    if (level === BattleLevelupTableDataUtils.getMaxLevelByID(heroId)) return ''
    const now = levelAttribute(heroId, level, type)
    const next = levelAttribute(heroId, level + 1, type)
    // An attribute missing at either level counts as no growth, even if it first appears at the
    // next one.
    if (!now || !next) return ''
    // With values 100 and 150 and a divisor of 100, growth is 0.5 and the text "+0.5". A negative
    // number brings its own sign, and no change reads "+0".
    growth = (next.value - now.value) / divisor
    return growth >= 0 ? `+${growth}` : String(growth)
  }

  /** The same as a number, from the last call. */
  static get heroAddLevelUpValue(): number {
    return growth
  }
}

function levelAttribute(heroId: number, level: number, type: number): Readonly<StructAttribute> | undefined {
  const row = BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(heroId, level)
  // If a row lists the type more than once, the last entry counts.
  return row?.attr.findLast(attribute => attribute.type === type)
}

export class BattleMixTableDataUtils {
  static readonly getTowerMixDataByTypeAndLevel = rowBy(BattleMixTableData, 'heroId', 'level')
  static readonly getHeroScopeLVData = rowsBy(BattleMixTableData, 'heroId')

  static getMaxLevelByID(heroId: number): number {
    return countUp(level => BattleMixTableDataUtils.getTowerMixDataByTypeAndLevel(heroId, level))
  }
}

const awakened = rowBy(BattleHeroAwakenTableData, 'heroId', 'trainLevel', 'mixLevel')
const awakenedOfHero = rowsBy(BattleHeroAwakenTableData, 'heroId')

export class BattleHeroAwakenTableDataUtils {
  static getDataByHeroIDAndTrainLevelAndMixLevel(
    heroId: number,
    trainLevel: number,
    mixLevel: number,
  ): BattleHeroAwakenTableData | undefined {
    // The training level must match a row exactly. One that lies between two steps has to go
    // through getAwakenLevelByHeroIDAndTrainLevel first.
    const row = awakened(heroId, trainLevel, mixLevel)
    if (!row) game.hintError(`觉醒表没找到：heroID:${heroId} trainlevel:${trainLevel} mixlevel:${mixLevel}`)
    return row
  }

  /** The training level that counts: the highest one with rows that the hero has reached. */
  static getAwakenLevelByHeroIDAndTrainLevel(heroId: number, trainLevel: number): number {
    const levels = (awakenedOfHero(heroId) ?? []).map(row => row.trainLevel)
    // With rows for 1, 5 and 10, training level 7 counts as 5. The result is at least 1, even for
    // a hero without rows.
    const level = Math.max(1, ...levels.filter(one => one <= trainLevel))
    LogUtils.info('换算后的技能培养等级：', level)
    return level
  }

  /** The skills that count in the current battle; for a side's hero with those that it brings along. */
  static getSkillVectorByGameMod(
    row: BattleHeroAwakenTableData | undefined,
    camp = 0,
  ): readonly number[] | undefined {
    if (!row) {
      game.hintError('觉醒表为Null')
      return undefined
    }
    const battle = game.battle()
    const skills = battle && skillsIn(battle, row)
    // Camp 0 stands for no side, so nothing is added to the row's own skills.
    const more = camp ? battle?.superSkills(camp, row.heroId) : undefined
    // Joined into a new list, because the skill list belongs to the shared table row and adding to
    // it would change the table. When the mode has no list, the brought skills are left out as
    // well.
    return skills && more ? [...skills, ...more] : skills
  }
}

function skillsIn(battle: CurrentBattle, row: BattleHeroAwakenTableData): readonly number[] | undefined {
  if (battle.isBattleMod || battle.isGuideMod) {
    const fast = game.match()?.getBattleFightIsQuicken() === 1 || battle.isGodVsDemon
    // An empty list for fast battles falls back to the normal one.
    return fast && row.battleSpeedSkillVec.length ? row.battleSpeedSkillVec : row.battleSkillVec
  }
  if (battle.isCooperationMod) {
    const own = skillsOfMode(battle, row)
    // An empty list of the mode's own counts as none, so the general co-op skills apply.
    return own?.length ? own : row.cooprationSkillVec
  }
  // Any mode not caught so far has no skills from this table.
  return battle.isRoguelikeMod ? row.roguelikeSkillVec : undefined
}

/** Some co-op modes may have skills of their own. */
function skillsOfMode(battle: CurrentBattle, row: BattleHeroAwakenTableData): readonly number[] | undefined {
  // The order decides when several flags are set: the union boss comes before the hunting modes,
  // and those before mythic.
  if (battle.isUnionBoss) return row.unionSkillVec
  if (battle.isHuntingRace || battle.isDuelMatchMod) return row.huntingSkillVec
  return battle.isMythicPlus ? row.mythicSkillVec : undefined
}

const weapon = rowBy(BattleHeroWeaponTableData, 'weaponId', 'level')

export class BattleHeroWeaponTableDataUtils {
  /** From weapon id to the weapon's rows. */
  static readonly getTableDataMap = groupsOf(BattleHeroWeaponTableData, 'weaponId')

  static getDataByWeaponIDAndLevel(weaponId: number, level: number): BattleHeroWeaponTableData | undefined {
    const row = weapon(weaponId, level)
    if (!row) game.hintError(`BattleHeroWeaponTableData没找到：weaponId:${weaponId} level:${level}`)
    return row
  }
}

export class BattleHeroIconFunctionTableDataUtils {
  static readonly getDataByHeroID = rowBy(BattleHeroIconFunctionTableData, 'heroId')
}

export class TowerTimeBuffGropeTableDataUtils {
  static readonly getTowerTimeGrope = rowBy(TowerTimeBuffGropeTableData, 'mixLv', 'mode', 'mixNum')
}

export class CSVLockBuffGropeTableDataUtils {
  /**
   * Takes the mode first, whereas getTowerTimeGrope takes mixLv first. An id may be any number or
   * text, so the compiler does not notice swapped arguments.
   */
  static readonly getLockBuffTableData = rowBy(CSVLockBuffGropeTableData, 'mode', 'mixLv')
}

const replacement = rowBy(CSVBattleBoneSkinTableData, 'heroID', 'heroSkinGroupID', 'boneID')

export class CSVBattleBoneSkinTableDataUtils {
  /** The skeleton that a look shows in place of the given one. */
  static getBoneBySkinAndBone(heroId: number, skinGroup: number, boneId: number): number {
    if (skinGroup === OWN_LOOK) return boneId
    // A look without a replacement for this skeleton keeps the given one, so callers get an id in
    // every case.
    return replacement(heroId, skinGroup, boneId)?.nowBoneID ?? boneId
  }
}

export class BattlePlayerSkillTableDataUtils {
  /**
   * Asks by the skill id alone; of several rows with that id the last one answers.
   */
  static readonly getPlayerSkillDataByIDAndLevel = rowBy(BattlePlayerSkillTableData, 'playerSkillId')
}

export class BattleRuneUnionSkillTableDataUtils {
  static readonly getDataByIDAndLevel = rowBy(BattleRuneUnionSkillTableData, 'groupID', 'level')
  /**
   * A group without rows gives a shared frozen empty list, which can be walked without a check but
   * not added to.
   */
  static readonly getDataArrayByGroupID = listBy(BattleRuneUnionSkillTableData, 'groupID')
}

const unionLevels = rowsOf(BattleRuneUnionLevelTableData)

export class BattleRuneUnionLevelTableDataUtils {
  static getUnionLevelByRuneLevel(runeLevel: number): number {
    // The row whose levelRune lies above the rune level answers, so the rows must rise. With
    // levelRune 10, 20 and 30, rune level 9 takes the row of 10, and rune level 10 already the row
    // of 20.
    return runeLevel > 0 ? (firstAbove(unionLevels(), 'levelRune', runeLevel)?.levelUnion ?? 0) : 0
  }

  static getZeroLevelData(unionLevel: number): BattleRuneUnionLevelTableData | undefined {
    // Unlike the method above, this needs an exact union level; if several rows share it, the
    // first one answers.
    return firstWith(unionLevels(), 'levelUnion', unionLevel)
  }
}

export class BattleRuneFinalTableDataUtils {
  static readonly getDataByIDAndLevel = rowBy(BattleRuneFinalTableData, 'runeId', 'level')
}
