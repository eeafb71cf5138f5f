import {
  StructAIEmojiType,
  StructDelayRange,
  StructEmojiCondition,
  StructOffset,
  StructPoint,
  StructRoleDirection,
} from './cells'
import { flag, ints, key, list, number, one, real, text, word } from './columns'
import { table } from './table'

// Monsters, bosses, rollers, traps, robots and battle chat.

/** How well a robot plays, by its id; 999 plays for the player's own camp. */
export class AIConfigTableData extends table('AIConfigTableData', {
  id: key,
  /** How well it chooses, from 0. Up to 1 it levels heroes only when its board is full. */
  level: number,
  /** The summon costs from which on it has each of the waits below. */
  priorityKeyVec: ints,
  /** Wait before a summon. */
  delayTimeBuildVec: list(StructDelayRange),
  delayTimeLevelUpVec: list(StructDelayRange),
  /** Wait before a merge. */
  delayTimeMixVec: list(StructDelayRange),
  des: text,
  /** It merges only when its board is full, and never before it has played for so many milliseconds. */
  mixTime: number,
}) {}

export class AIEmojiGroupTableData extends table('AIEmojiGroupTableData', {
  groupID: number,
  emojiType: ints,
  emojiConditions: list(StructEmojiCondition),
  weight: ints,
  time: ints,
  scoreNum: ints,
  delayTime: ints,
  aiEmojiType: list(StructAIEmojiType),
  str: text,
}) {}

export class CSVBattleBossData extends table('CSVBattleBossData', {
  /** Boss wave number, from 1. */
  wave: number,
  /** The row serves players whose trophy score is below it. */
  score: number,
  /** Monster ids whose boss images are loaded before the battle. */
  showBossVec: ints,
  /** Monster ids among which the battle's seeded generator picks the wave's boss. */
  randomBossVec: ints,
}) {}

/** By avatar id, a monster row's monsterAvata. */
export class CSVMonsterAvataTableData extends table('CSVMonsterAvataTableData', {
  id: key,
  animationIdIBorn: one(StructRoleDirection),
  animationIdIdle: one(StructRoleDirection),
  animationIdMove: one(StructRoleDirection),
  animationIdDie: one(StructRoleDirection),
  animationIdSkill: one(StructRoleDirection),
  animationIdSing: one(StructRoleDirection),
  deadSound: text,
  image: text,
  hpPositionType: number,
  flagX: number,
  flagY: number,
  bloodPointOffset: one(StructOffset),
  /** Added to the position of the avatar's "point_beattack" bone point. */
  beAttackPointOffset: one(StructOffset),
}) {}

/** By monster id. */
export class CSVMonsterData extends table('CSVMonsterData', {
  id: key,
  /** Image address of the boss name. */
  bossNameImag: text,
  /** Avatar id. */
  monsterAvata: number,
  bossIcon: text,
  bossIconSmall: text,
  bossShadow: text,
  /** Monster type; bosses are told apart by it. */
  type: number,
  battleMainBoss: flag,
  /** The monster's active skill ids. */
  skillIdVec: ints,
  /** Used unless the spawn gives one. */
  physicalReduction: real,
  /** Used unless the spawn gives one. */
  magicReduction: real,
  /** Used unless the spawn gives one. */
  speed: number,
  /** Range within which the threat of monsters is summed for target choice. */
  patrolRange: number,
  /** Hit points unless the spawn gives them. */
  hp: number,
  lifeTime: number,
  /**
   * Target weight: a tower's ordinary search prefers the highest threat and, on a tie, the monster
   * farthest along the path.
   */
  threat: number,
  /** Energy that the monster carries, unless the spawn gives a value. */
  dropEnergy: number,
  /** Non-zero sets the monster's reverse-energy flag. */
  isReverseAddSP: number,
  /** Kind of damage number shown on it. */
  npcType: number,
  isAnitStun: flag,
  /** Taken from the base's hit points when the monster reaches the end of its path. */
  damage: number,
  deadsound: number,
  describeID: number,
  /**
   * Set, and the monster's camp holds summon information: a monster of the same id is queued for the
   * opposite side with that information's hit points, energy and resistances.
   */
  isAddMonster: flag,
  bloodOffset: one(StructPoint),
  /**
   * Guild boss: hit points of one life bar; bars = hit points divided by it, rounded down, a remainder of
   * 0 showing a full bar.
   */
  lifeHpNum: number,
  /** Key of the boss description. */
  bossInfo: word,
  bossInfo_ps: text,
  bossDescImg: text,
  bossNameImgNew: text,
  bossIconNew: text,
}) {}

export class CSVMythicPlusSummonBossInfo extends table('CSVMythicPlusSummonBossInfo', {
  /** Mythic-plus key. */
  keyID: number,
  /** Key level. */
  keyLv: number,
  /** Task, from 1. */
  taskIndex: number,
  /** Hit points of the summoned boss. */
  maxHP: real,
  finalReduce: real,
  resistDamageChange: number,
  resistCritrate: number,
  /** Hundredths. */
  resistCritDamage: number,
  resistElementFire: number,
  resistElementIce: number,
  resistElementEarth: number,
  resistElementLight: number,
  resistElementDark: number,
  resistSpeed: number,
  shieldReduce: number,
  shield: number,
}) {}

/** By battle data id, a campaign level's pveDataId. */
export class CSVPveBattleData extends table('CSVPveBattleData', {
  id: key,
  name: text,
  /** The monster script, written to the log when the battle is entered. */
  pveXmlId: text,
  /** Map image loaded before the battle. */
  mapTexture: text,
  mapTiledName: text,
  zhugongHp: number,
}) {}

/** By avatar id, a roller row's avataID. */
export class CSVRollerAvataTableData extends table('CSVRollerAvataTableData', {
  id: key,
  name: text,
  animationIdIBorn: one(StructRoleDirection),
  animationIdIdle: one(StructRoleDirection),
  animationIdDie: one(StructRoleDirection),
}) {}

/** By roller id. */
export class CSVRollerData extends table('CSVRollerData', {
  id: key,
  name: text,
  avataID: number,
  /** Skill ids. */
  skillIdVec: ints,
  /** One bone effect per skill, line by line; used only when both lists have the same length. */
  effectIdVec: ints,
  /** Path distance within which its skills find monsters. */
  radius: number,
  /** 1: the roller is removed once a skill has hit. */
  type: number,
  /** Pixels per second along the monster path, walked from its end to its start. */
  moveSpeed: number,
  /**
   * 1: the sprite turns to the direction of travel; 2: the sprite is mirrored while the direction is
   * between 89 and 91 degrees.
   */
  rotationType: number,
}) {}

/** By avatar id. */
export class CSVTrapAvataTableData extends table('CSVTrapAvataTableData', {
  /** 1001 to 1004 are drawn as the trap pictures 1 to 4 of the trap view instead of a bone animation. */
  id: key,
  name: text,
  animationIdIBorn: one(StructRoleDirection),
  animationIdIdle: one(StructRoleDirection),
  animationIdDie: one(StructRoleDirection),
  animationIdSkill: one(StructRoleDirection),
}) {}

/** By phrase id. */
export class FightChatWordTableData extends table('FightChatWordTableData', {
  id: key,
  /** Key of the phrase. */
  text_word: word,
  /** Sound played with it. */
  soundId: number,
}) {}

export class FightChatWordTypeTableData extends table('FightChatWordTypeTableData', {
  /** Game mode of the battle in which the phrase is offered. */
  type: number,
  /** Phrase id. */
  wordID: number,
}) {}

export class PveCampaignByScoreTableData extends table('PveCampaignByScoreTableData', {
  /** The row serves matches whose chosen score is below it. */
  score: number,
  /** 1: the chosen score is the lower of the two players' scores; 2: the higher. */
  scoreType: number,
  /** Fight pattern. */
  mode: number,
  /** Fight types; 0 marks the default rows. */
  typeVec: ints,
  banpick: number,
  /** 1: for matches with an array group, 0: without. */
  arrayGroup: number,
  /** 0: any activity. */
  activityID: number,
  /**
   * Empty: no further condition; for fight types 12 and 14 the first line is the network mode, 1 or 2;
   * for fight type 15 the first line is the reward boss's script id.
   */
  paramIntVec: ints,
  /** The monster script of the battle. */
  campaignID: number,
  /** Loading-screen background; empty keeps the default. */
  loadImg: text,
  /** State index of the loading screen's hero-information view. */
  showHeroInfo: number,
  difficulty: number,
  /** Must equal the match's quickened flag. */
  isQuicken: number,
}) {}

export class PvePopWordTableData extends table('PvePopWordTableData', {
  id: number,
  groupID: number,
  /** Milliseconds the line stays before the next line of the group. */
  interval: number,
  word: word,
}) {}

/** By trap id. */
export class CSVTrapData extends table('CSVTrapData', {
  id: key,
  radius: number,
  skillIdVec: ints,
  effectIdVec: ints,
  disappear: flag,
  forbiddenStart: number,
  forbiddenEnd: number,
  interval: number,
  /** Row of CSVTrapAvataTableData. */
  avataID: number,
  /** Milliseconds that the trap lives. */
  lifeTime: number,
}) {}
