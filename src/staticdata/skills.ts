import {
  StructAttributeLimit,
  StructBuffAnimation,
  StructDamageRect,
  StructHurtTime,
  StructInitBuff,
  StructInitBullet,
  StructInitEffect,
  StructInitTrap,
  StructSkillParam,
  StructSummonMonster,
} from './cells'
import { flag, ints, key, list, number, one, real, text, word } from './columns'
import { table } from './table'

// Skills, effects, buffs and the strengthening of PvE battles.

export class BattlePlayerSkillTableData extends table('BattlePlayerSkillTableData', {
  playerSkillId: number,
  /** Skill row that the player skill releases. */
  skillID: number,
  /** Cool-down of the player skill. */
  cd: number,
  /** Most releases in one battle. */
  cdNum: number,
  icon: text,
  /** Release condition checked before a release. */
  releaseType: number,
  releaseEffect: number,
  /** Image address of the release banner background. */
  releaseEffectBg: text,
}) {}

/** By artillery level, from 0. */
export class CSVArtilleryHeroLevel extends table('CSVArtilleryHeroLevel', {
  id: key,
  /** Total experience at which the level starts. */
  exp: number,
  /** Key of the level's name. */
  expName: word,
}) {}

/** By mythic-plus skill id or scene skill id. */
export class CSVMythicSkillEffectInfo extends table('CSVMythicSkillEffectInfo', {
  id: key,
  icon: text,
  name_word: word,
  info_word: word,
  str: text,
}) {}

/** By buff id. */
export class CSVPveBuffData extends table('CSVPveBuffData', {
  id: key,
  animationId: number,
  /** Buff class; the battle holds buffs per type and per target. */
  type: number,
  /** Attack-speed buffs of one value of it add up, different values multiply. */
  towerAttackSpeedLevel: number,
  isDebuff: flag,
  /** The buff's state travels in the battle synchronisation. */
  isSync: flag,
  /** Effect category; buffs are removed and looked up by it. */
  effectType: number,
  /** Order within the buff group; when the group overflows, a buff of the lowest level leaves. */
  level: number,
  /**
   * On overflow the leaving buff is the one of the lowest level with the least time left; without the
   * flag, the one with the most time left.
   */
  isRefreshOneLevel: flag,
  workTime: one(StructSkillParam),
  workCount: number,
  /** Buff group row. */
  groupID: number,
  propertySourceType: number,
  /** The source value is converted once and then kept. */
  propertySourceFix: flag,
  /** Value taken from a tower source. */
  propertySourceTower: one(StructSkillParam),
  propertySourceMonster: one(StructSkillParam),
  /** Skill ids released when the buff ends; their assets are loaded before the battle. */
  skillVecbuffEnd: ints,
  /** Skill effects that are triggered when the buff runs out. */
  effectVecbuffEnd: ints,
  /** For several types the id of a further buff or avatar. */
  paramInt: number,
  paramFloat: real,
  paramStruct: one(StructSkillParam),
  /** A target takes this buff id only once per battle. */
  oneTime: flag,
  /** Bone effect played once, loaded before the battle. */
  oneTimeEffect: number,
  param1Int: number,
  param2Int: number,
  param3Int: number,
  paramVecInt: ints,
  /** Hero ids that the buff leaves unaffected. */
  invalidHeros: ints,
  param1VecInt: ints,
}) {}

/** By buff group id, a buff row's groupID. */
export class CSVPveBuffGroup extends table('CSVPveBuffGroup', {
  id: key,
  /** Most buffs of the group, of one buff type, that one target holds at once. */
  maxNum: number,
  /**
   * Line n is shown while the target holds n buffs of the group; its bone animations are loaded before
   * the battle.
   */
  animationIdVec: list(StructBuffAnimation),
  attributeLimit: one(StructAttributeLimit),
  /**
   * When attributeLimit names an attribute type: 1 caps the group's summed value at the limit, -1 raises
   * it to at least the limit, any other value leaves it.
   */
  limitType: number,
}) {}

/** By equipment id of the upgraded equipment. */
export class CSVPveEquipLevelUpTableData extends table('CSVPveEquipLevelUpTableData', {
  id: key,
  des: text,
  /**
   * Equipment that it replaces: taking the upgrade removes the base equipment and puts the new one in its
   * place in the list.
   */
  baseEquipID: number,
  fightType: number,
}) {}

export class CSVPveEquipPoolTableData extends table('CSVPveEquipPoolTableData', {
  id: number,
  fightType: number,
  equipID: number,
  weightVec: ints,
  maxNum: number,
  sourceVec: ints,
  /** Condition ids that must all hold before the equipment enters the offer. */
  conditionVec: ints,
}) {}

/** By skill-effect id. */
export class CSVSkillEffectTableData extends table('CSVSkillEffectTableData', {
  id: key,
  type: number,
  cd: number,
  p1: number,
  p2: number,
  p3: number,
  p4: real,
  structTower: one(StructSkillParam),
  structMonster: one(StructSkillParam),
  /** Clear: the effect ends when its source is removed; set: it stays. */
  removeSourceRetain: flag,
  /** Monsters that boss summon effects bring out in turn. */
  structSummonVec: list(StructSummonMonster),
  structIntVec: ints,
  structIntVec_ext: ints,
  groupSkillEffect: number,
  /**
   * Camps that a boss effect serves: 0 or 1 its own camp, 2 the other camp, 3 both camps, taking turns
   * and starting with the home side.
   */
  bossCampType: number,
  /** Non-zero: the effect takes part in a weapon skill's level-up check. */
  supportLevelUp: number,
  /** Bone effect played with it, 0 for none. */
  effectID: number,
  /** Sound played with it for the own camp. */
  soundID: number,
}) {}

/** By skill id. */
export class CSVSkillTimesTableData extends table('CSVSkillTimesTableData', {
  id: key,
  /** Milliseconds after which all charges are refilled; the battle scales it by the role's attribute 36. */
  cd: number,
  /** When positive, the lowest refill time. */
  cdMin: number,
  initNum: number,
  /** Charges, at least 1. */
  maxNum: number,
  icon: text,
  skillName: text,
  desDetail: text,
}) {}

/** By strength id. */
export class CSVStrengthLimitTableData extends table('CSVStrengthLimitTableData', {
  id: key,
  des: word,
  /**
   * Role type that the attribute or skill reaches, -1 for any; 11 gives the skill to the side's trainer
   * and the attribute to trainers too.
   */
  roleTypeLimit: number,
  /** Hero job that it reaches, -1 for any. */
  jobLimit: number,
  /** Hero id that it reaches, -1 for any. */
  heroLimit: number,
  /** Skill-effect id added, 0 for none. */
  skillEffect: number,
  insteadSkillEffect: number,
  /** Extra attribute added when it is a valid formula. */
  attr: one(StructSkillParam),
  /** Player skill given, 0 for none. */
  playerSkill: number,
  /** Skill id added, 0 for none. */
  skill: number,
  /** Non-zero: on towers, skill replaces the skill of this id instead of being added. */
  insteadSkill: number,
  /** Non-zero: of all strengths with the same onlyId only the first one added is in force. */
  onlyId: number,
  cehua: text,
  /**
   * Non-zero: the absolute part of attr is multiplied by the number of in-battle level-ups of that hero.
   */
  paramAddHeroId: number,
}) {}

/** By trophy level, from 0. */
export class CSVTrophyLevelTableData extends table('CSVTrophyLevelTableData', {
  id: key,
  /** Total trophy experience at which the level starts. */
  exp: number,
  dropVec: ints,
  strTxt: text,
}) {}

/** By sub-row id of a PvE function of type 2. */
export class PveFunctionAwakenTableData extends table('PveFunctionAwakenTableData', {
  id: key,
  heroID: number,
  qaulity: number,
  des: text,
  icon: text,
  awakenSkillInfo: text,
  beizhu: text,
}) {}

/** By sub-row id of a PvE function of type 3. */
export class PveFunctionEquipMoreLevelTableData extends table('PveFunctionEquipMoreLevelTableData', {
  id: key,
  /** Equipment whose levels above 4 may be offered. */
  equipID: number,
  designer: text,
}) {}

/** By sub-row id of a PvE function of type 1. */
export class PveFunctionStrengthTableData extends table('PveFunctionStrengthTableData', {
  id: key,
  /** Strength ids added for the player's side. */
  strengthLimitVec: ints,
  sourceType: number,
}) {}

/** By PvE function id. */
export class PveFunctionTableData extends table('PveFunctionTableData', {
  id: key,
  /** 1 strength, 2 awaken, 3 equipment levels: the table that the sub-row id points into. */
  type: number,
  /** Battle type modes in which the function does nothing. */
  disableType: ints,
  /** Sub-row id in ordinary and guide battles, and the fallback of the next three when they are 0. */
  battleSubID: number,
  /** Cooperation battles. */
  cooprationSubID: number,
  /** Roguelike battles. */
  roguelikeSubID: number,
  /** Duel match. */
  duelMatchSubID: number,
}) {}

/** By skill id. */
export class PvpSkill2TableData extends table('PvpSkill2TableData', {
  id: key,
  skillType: number,
  skillName: text,
  skillLevelUpConsume: number,
  damageFactor: real,
  levelDamageFactor: real,
  damageFactor2: number,
  levelDamageFactor2: number,
  levelLifeFactor: number,
  attackAddValue: number,
  armorAddValue: number,
  hpAddValue: number,
  timesWhenLianji: number,
  cdTime: number,
  selfAnger: number,
  enemyAnger: number,
  triggerGroup: ints,
  efectGroup: ints,
  skillOrder: number,
  sound: text,
  skillInfo: text,
  skillNameImage: text,
  buffWorkTimes: number,
  buffUpdateType: number,
  skillNameEffectImage: text,
  friendlySkillAngle: number,
  hostileSkillAngle: number,
  topEffect: number,
  bottomEffect: number,
  skillLabel: text,
  skillReleaseType: number,
  hurtTimeVector: list(StructHurtTime),
}) {}

/** By scene buff id. */
export class SceneBuffDetailTableData extends table('SceneBuffDetailTableData', {
  id: key,
  type: number,
  p1: number,
  p2: real,
  paramVec: ints,
  heroid: number,
  attributeVec: list(StructSkillParam),
  skillVec: ints,
  str: text,
  /** Only rows with it set appear in the item buff tip and as the mythic-plus week buff. */
  isShow: flag,
}) {}

/** By scene buff id. */
export class SceneBuffInfoTableData extends table('SceneBuffInfoTableData', {
  id: key,
  icon: text,
  name_word: word,
  info_word: word,
  isBenefit: flag,
  /**
   * Skill-effect id whose live value the scene buff panel shows beside the text: for effect type 1525 the
   * sum of the merge levels of all towers on the board, capped at p1; for 1521 the own side's passive
   * merge count, capped at p1; for 1528 both players' total energy divided by p1, rounded down and capped
   * at p2, followed by "%"; 0 or a missing row shows nothing.
   */
  showAtt: number,
  str: text,
}) {}

/** By equipment id. */
export class CSVPveEquipTableData extends table('CSVPveEquipTableData', {
  id: key,
  name: word,
  icon: text,
  level: number,
  strengthLimitVec: ints,
  isShowDesDetail: flag,
  desDetail: word,
  isGrowup: flag,
}) {}

/** By pool condition id. */
export class CSVPvePoolConditionTableData extends table('CSVPvePoolConditionTableData', {
  id: key,
  type: number,
  p1: number,
}) {}

/** By skill id. */
export class CSVSkillTableData extends table('CSVSkillTableData', {
  id: key,
  skillType: number,
  attackType: number,
  skillReleaseType: number,
  releaseSkillDelay: number,
  cdTime: one(StructSkillParam),
  cdTimeInit: one(StructSkillParam),
  cdTimeMax: number,
  isAction: flag,
  isBullet: flag,
  isWaitMonster: flag,
  ignoreLock: number,
  ignoreOnBattle: number,
  typeFindEnemy: number,
  targetType: number,
  skillDamage: one(StructSkillParam),
  damageRange: one(StructSkillParam),
  damageType: number,
  damageRectRange: one(StructDamageRect),
  maxDamageCount: number,
  elementType: number,
  ignoreRuneDamageChange: flag,
  damageDelay: number,
  hitCount: number,
  hitIntervale: number,
  typeSkillMove: number,
  /** Pixels per millisecond. */
  flySpeed: real,
  flyDuration: number,
  isRotation: flag,
  bornOffsetX: number,
  bornOffsetY: number,
  animationIdStart: number,
  animationIdFly: number,
  animationIdBoom: number,
  animationIdBoomSpecial: number,
  animationIdTargetDead: number,
  effectInitSkillStart: one(StructInitEffect),
  aurasInitSkillStart: list(StructInitBuff),
  buffsInitSkillStart: list(StructInitBuff),
  buffsInitBulletStart: list(StructInitBuff),
  buffsInitFly: list(StructInitBuff),
  buffsInitHurt: list(StructInitBuff),
  buffsInitBoom: list(StructInitBuff),
  bulletsInitFly: list(StructInitBullet),
  bulletsInitBoom: list(StructInitBullet),
  trapsInitBoom: one(StructInitTrap),
  skillEffectVec: ints,
  soundId: number,
  hitSoundId: number,
}) {}
