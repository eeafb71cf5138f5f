import {
  drops,
  StructAttribute,
  StructHelperLevelUpCondition,
  StructHelperMixCondition,
  StructRuneAttrItem,
  StructSkillParam,
  StructSyntheticValue,
  StructWeaponSkill,
} from './cells'
import { flag, ints, key, list, number, one, real, text, texts, words } from './columns'
import { table } from './table'

// Heroes as towers of the battle board, runes and battle arrays.

export class BattleArrayGemTableData extends table('BattleArrayGemTableData', {
  id: number,
  slotType: number,
  condLevel: number,
}) {}

/** By battle array group id, as an activity row's battleArrayGroup gives it. */
export class BattleArrayGroupByFightTypeTableData extends table('BattleArrayGroupByFightTypeTableData', {
  id: key,
  battleArrayGroupID: number,
  /**
   * Fewest heroes the player must own to open the array group screen; with fewer, the hint
   * "arryGroup_hero_min_hint" is shown.
   */
  minHeroNum: number,
}) {}

/** By array id. */
export class BattleArrayTableData extends table('BattleArrayTableData', {
  arrayID: key,
  canDefine: flag,
  canDown: flag,
  notInit: flag,
  /** Array group that lists this array. */
  arrayGroup: number,
  /** 0 for an ordinary array; otherwise the fight type whose rune team this array is. */
  fightType: number,
  /**
   * Team index shown for the array; array ids 1 to 5 are their own index, a larger id maps to its teamId.
   */
  teamId: number,
  /** Non-zero: a change of fighting value on this array opens the attribute view. */
  showFightValue: number,
  order: number,
}) {}

export class BattleHeroAwakenTableData extends table('BattleHeroAwakenTableData', {
  heroId: number,
  trainLevel: number,
  mixLevel: number,
  /** Skill ids in ordinary battles and the guide. */
  battleSkillVec: ints,
  /**
   * Skill ids in cooperation battles, and the fallback of unionSkillVec, huntingSkillVec and
   * mythicSkillVec when these are empty.
   */
  cooprationSkillVec: ints,
  /** Guild-boss battles. */
  unionSkillVec: ints,
  /** Extra attributes of kind awaken, taken from the row of merge level 1 at the hero's awaken level. */
  attributeVec: list(StructSkillParam),
  /** -1: the attributes go to all heroes; any other value: to the awakened hero only. */
  attributeTarget: number,
  /** -1 is passed on as the rate of these attributes; any other value counts as 1. */
  attributeRate: number,
  /** Hunting race and duel match. */
  huntingSkillVec: ints,
  /** Roguelike battles; used even when empty. */
  roguelikeSkillVec: ints,
  /** Mythic-plus battles. */
  mythicSkillVec: ints,
  /** Quickened ordinary battles and the gods-and-demons event, when not empty. */
  battleSpeedSkillVec: ints,
}) {}

export class BattleHeroIconFunctionTableData extends table('BattleHeroIconFunctionTableData', {
  heroId: number,
  des: text,
  functionID: number,
  level: number,
}) {}

export class BattleHeroLevelMaxTableData extends table('BattleHeroLevelMaxTableData', {
  id: key,
  /** Line n is the hero's highest in-battle level at train level n. */
  upperLimit: ints,
}) {}

export class BattleHeroWeaponTableData extends table('BattleHeroWeaponTableData', {
  weaponId: number,
  /** The row applies from this weapon level up to the next row's. */
  level: number,
  /** Ordinary battles and the guide. */
  battleSkillVec: list(StructWeaponSkill),
  /** Cooperation battles. */
  cooprationSkillVec: list(StructWeaponSkill),
  /** Guild-boss battles when not empty. */
  unionSkillVec: list(StructWeaponSkill),
  /** Roguelike battles. */
  roguelikeSkillVec: list(StructWeaponSkill),
  /**
   * The hero's highest in-battle level while this row applies, unless the hero has a row in
   * BattleHeroLevelMaxTableData, which then sets it.
   */
  upperLimit: number,
}) {}

export class BattleLevelupTableData extends table('BattleLevelupTableData', {
  heroId: number,
  /** In-battle level-up level of the hero type. */
  level: number,
  cost: number,
  /** Added to every tower of the hero at this level. */
  attr: list(StructAttribute),
  /** One line per shown attribute: the value text. A line without one tells how much attack was gained. */
  strLevel: texts,
  /** Key of the shown attribute names, line by line with strLevel. */
  strAttri: words,
}) {}

export class BattleMixTableData extends table('BattleMixTableData', {
  heroId: number,
  /** Merge level. */
  level: number,
  /** Added to the tower at this merge level. */
  attr: list(StructAttribute),
  battleSkillVec: ints,
  cooprationSkillVec: ints,
  /** Key of CSVHeroAvataTableData. */
  avataID: number,
  isCanMixed: number,
  pvehero: text,
  /** Up to three word keys of attribute labels shown on the hero's merge-level page. */
  syntheticType: words,
  /** The values shown beside them, line by line. */
  syntheticValue: list(StructSyntheticValue),
  /** Key of the unit behind each value; "0" or an empty line for none. */
  syntheticSymbol: words,
  /** Image address of the merge-level number. */
  indexLoader: text,
}) {}

export class BattlePositionBuffTableData extends table('BattlePositionBuffTableData', {
  id: number,
  heroid: number,
  sourceType: number,
  attributeVec: list(StructSkillParam),
  addBuffVec: ints,
  addSkillVec: ints,
  removeSkillVec: ints,
  effectID: number,
  zOrder: number,
  str: text,
  sourceid: number,
}) {}

export class BattleRuneFinalTableData extends table('BattleRuneFinalTableData', {
  runeId: number,
  level: number,
  name: text,
  /** Skill ids that the rune brings into battle. */
  skillVec: ints,
  /** Extra attributes of kind rune. */
  attributeVec: list(StructSkillParam),
  arrtItem: list(StructRuneAttrItem),
}) {}

export class BattleRuneIndexTableData extends table('BattleRuneIndexTableData', {
  id: number,
  condLevel: number,
  holeType: number,
  upCost: drops,
  showLine: number,
}) {}

export class BattleRuneUnionLevelTableData extends table('BattleRuneUnionLevelTableData', {
  levelUnion: number,
  levelRune: number,
}) {}

export class BattleRuneUnionSkillTableData extends table('BattleRuneUnionSkillTableData', {
  /** Rune group. */
  groupID: number,
  /** Union level. */
  level: number,
  /** Skill ids that a rune of the group brings into battle at this union level. */
  skillVec: ints,
  skillinfo: text,
  strText: text,
}) {}

export class CSVLockBuffGropeTableData extends table('CSVLockBuffGropeTableData', {
  mixLv: number,
  mode: number,
  buffId: number,
}) {}

export class HelperConfigTableData extends table('HelperConfigTableData', {
  id: number,
  heroNum: number,
  levelUpCondition: list(StructHelperLevelUpCondition),
  mixConditionAssist: one(StructHelperMixCondition),
  mixConditionAttack: one(StructHelperMixCondition),
  /** The helper may summon when the player's energy reaches the summon price. */
  summonCondition: flag,
}) {}

export class PVECondAttrTableData extends table('PVECondAttrTableData', {
  id: number,
  type: number,
  condition: ints,
  allAttr: list(StructAttribute),
  trainerAttr: list(StructAttribute),
  allPveFunctions: ints,
  trainerPveFunctions: ints,
}) {}

/** By merge level. */
export class TowerMixLvBuffGropeTableData extends table('TowerMixLvBuffGropeTableData', {
  mixLv: key,
  /** Buff put on every newly born monster in ordinary battles. */
  battleBuffId: number,
  /** The same in other battles. */
  cooperationBuffId: number,
  /** Play-speed factor of the speed effects on the map. */
  timeScale: real,
}) {}

export class TowerTimeBuffGropeTableData extends table('TowerTimeBuffGropeTableData', {
  /** Merge level of the tower that receives the buff. */
  mixLv: number,
  /** 1 ordinary battle, 2 other battles. */
  mode: number,
  /** Number of time-changing towers, skill-effect type 1033, that count for that merge level. */
  mixNum: number,
  /** Buff caused by the time-changers of the other side. */
  otherBuffId: number,
  /** Buff caused by the time-changers of the own side. */
  meBuffId: number,
  awakenOtherBuffId: number,
  awakenMeBuffId: number,
}) {}

export class TrainerTableData extends table('TrainerTableData', {
  id: number,
  trainerAttr: list(StructAttribute),
  trainerPveFunctions: ints,
}) {}

/** By rune id. */
export class BattleRuneTableData extends table('BattleRuneTableData', {
  id: key,
  attributeVec: list(StructSkillParam),
  groupID: number,
}) {}
