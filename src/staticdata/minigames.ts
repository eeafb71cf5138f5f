import {
  drops,
  HeroCardGroupID,
  StructAttribute,
  StructGameRollBone,
  StructGameRollBuffStart,
  StructSkillParam,
} from './cells'
import { flag, ints, key, list, number, one, text, texts, word } from './columns'
import { table } from './table'

// Patrol, roll game, mini-games and farm.

/** By buff group id, a roll buff's groupID. */
export class CSVGameRollBuffGroupTableData extends table('CSVGameRollBuffGroupTableData', {
  id: key,
  max: number,
  desc: text,
  icon: text,
  info_ps: text,
}) {}

/** By roll buff id. */
export class CSVGameRollBuffTableData extends table('CSVGameRollBuffTableData', {
  id: key,
  /** Buff type. */
  type: number,
  /**
   * The buff adds to the attribute that it names only, its value worked out from the roll hero's
   * attributes.
   */
  attribute: one(StructSkillParam),
  workTime: one(StructSkillParam),
  buffTarget: number,
  groupID: number,
  recover: flag,
  /** Bone animation shown while the buff lasts; 0 for none. */
  boneID: number,
  icon: text,
  info_ps: text,
}) {}

export class CSVGameRollHeroLevelTableData extends table('CSVGameRollHeroLevelTableData', {
  heroID: number,
  level: number,
  /** Roll skill ids that the hero fires at this level. */
  initSkill: ints,
  /** Roll buffs put on the hero at the start. */
  initBuff: ints,
  boneId: one(StructGameRollBone),
}) {}

/** By roll skill id. */
export class CSVGameRollHeroSkillTableData extends table('CSVGameRollHeroSkillTableData', {
  skillId: key,
  desc_info: text,
  effectType: number,
  active: flag,
  paramVec: ints,
  buffsInitSkillStart: list(StructGameRollBuffStart),
  /** Worked out from the hero's attributes into the skill's damage. */
  damage: one(StructSkillParam),
  /** Worked out into the interval between shots. */
  cdTime: one(StructSkillParam),
  range: one(StructSkillParam),
  hp: one(StructSkillParam),
  /** Vertical speed of its bullets. */
  flyspeed: number,
  group: number,
  bone: one(StructGameRollBone),
  boomSkSize: number,
  /** Line 1 the bullet width, 20 when 0 or missing; line 2 the bullet height, 60 when 0 or missing. */
  size: ints,
  icon: text,
}) {}

/** By roll monster id, a wave row's enemyId. */
export class CSVGameRollMonsterTableData extends table('CSVGameRollMonsterTableData', {
  id: key,
  /** 0 normal, 1 boss, 2 special. */
  type: number,
  /** The monster's speed. */
  movespeed: number,
  hp: number,
  /**
   * Lane: 0 a random point across the lane area, 1 its left edge, 2 its right edge; a special monster set
   * to lane 0 takes lane 1 or 2 at random.
   */
  runway: number,
  url: text,
  bone: one(StructGameRollBone),
  portableSkill: number,
}) {}

export class CSVGameRollWaveTableData extends table('CSVGameRollWaveTableData', {
  /** Roll game level number. */
  level: number,
  wave: number,
  /** Monsters that the row brings. */
  enemyNum: number,
  /** Roll monster id. */
  enemyId: number,
  /** Milliseconds from the start of the level at which the row's first monster enters. */
  timeline: number,
  /** Milliseconds between the row's monsters. */
  interval: number,
  /** Hit points of each of the row's monsters. */
  hp: number,
}) {}

/** By crop item id, the item planted on a land. */
export class FarmCropTableData extends table('FarmCropTableData', {
  id: key,
  prizeTime: number,
  prizeNum: number,
  /**
   * The harvest reward shows these drops, the first with the count that the server's harvest reply gives,
   * doubled for an extra harvest.
   */
  prize: drops,
  /** Non-zero: harvesting opens the reward panel, whose double-reward state index is this value. */
  prizeExtraMultiple: number,
  solePrize: drops,
  type: number,
  /**
   * Set: the speed-up button offers no paid speed-up, and a type of 1 opens the video-ad speed-up
   * instead.
   */
  notFast: flag,
  /** Seconds, shown in hours on the video-ad speed-up panel. */
  fastTime: number,
  sort: number,
  output: text,
  outputMax: text,
  /** Seconds; at or below this time left the land shows its nearly-ripe state. */
  residual_time: number,
}) {}

/** By land id, the id that farm requests carry. */
export class FarmLandTableData extends table('FarmLandTableData', {
  id: key,
  /** A locked land is opened by lease through the lease panel. */
  isLock: flag,
  /** Highest trophy score that opens the land; below it the hint "farm_open" names the score. */
  conditionMaxScore: number,
  cropQuality: ints,
  /** Recharge ids offered by the lease panel. */
  vecRechargeID: ints,
  icon: text,
  tips: text,
  quality_title: number,
}) {}

export class MiniGameEliminateLevelData extends table('MiniGameEliminateLevelData', {
  level_id: number,
  base_integral: number,
  multiple1: number,
  multiple2: number,
  multiple3: number,
  /** A matched hero's picture grows to 1 + role_Increment times its match count / 100 of its size. */
  role_Increment: number,
  /** Highest match count that counts. */
  role_Increment_max: number,
  /** Moves allowed. */
  step: number,
  /** The opponent's attack value: the player wins when the own attack exceeds it. */
  other_integral: number,
  own_card_group_heroId: list(HeroCardGroupID),
  /** The first line is the opponent's five heroes. */
  other_card_group_heroId: list(HeroCardGroupID),
  /** The board, one line of five hero ids per row. */
  checkerboard_data: list(HeroCardGroupID),
}) {}

export class MiniGameLevelTableData extends table('MiniGameLevelTableData', {
  gameID: number,
  /** Level number. */
  gameLeve: number,
  reward: drops,
  /** Highest trophy score needed to go on to this level. */
  condMaxScore: number,
  /** Level row of the climb-the-tower game. */
  towerLevelID: number,
}) {}

/** By puzzle level id. */
export class MiniGameSupperzzle extends table('MiniGameSupperzzle', {
  levelID: key,
  /**
   * Pairs of flips allowed; what remains is this number less half the cards turned so far, never below 0.
   */
  levelTime: number,
  /** Hero id of each kind of card. */
  cardID: ints,
  /** Line by line with cardID: how many cards of that kind are dealt. */
  cardNum: ints,
  /** Line by line with cardID: picture of the card. */
  heroUrl: texts,
}) {}

/** By mini-game id. */
export class MiniGameTableData extends table('MiniGameTableData', {
  id: key,
  /** 1: listed. */
  isOpen: number,
  /** The game is listed when the player's highest trophy score is above it. */
  condMaxScore: number,
  allowRepeat: flag,
  name: word,
}) {}

export class PatrolCommonPrizeTableData extends table('PatrolCommonPrizeTableData', {
  prizeNum: number,
  prizes: drops,
  prizeID: number,
}) {}

/** By patrol prize id. */
export class PatrolScorePrizeTableData extends table('PatrolScorePrizeTableData', {
  id: key,
  /**
   * The first is the score item and amount that the prize needs: the prize can be taken once the player
   * holds that many, and the progress bar shows held against needed.
   */
  cost: drops,
  /** The first is shown as the prize. */
  prizes: drops,
  /** Next prize row. */
  nextID: number,
}) {}

/** By box item id. */
export class PatrolShowBoxTableData extends table('PatrolShowBoxTableData', {
  id: key,
  show: flag,
  filter: drops,
  filter_vip: drops,
  /** Image address of the box title. */
  nameUrl: text,
}) {}

/** By roll hero id. */
export class CSVGameRollHeroTableData extends table('CSVGameRollHeroTableData', {
  id: key,
  order: number,
  baseAttr: list(StructAttribute),
}) {}

/** By tower level. */
export class ClimbTheTowerLevelTableData extends table('ClimbTheTowerLevelTableData', {
  id: key,
  tower_left: ints,
  tower_right: ints,
}) {}

/** By tower floor id. */
export class ClimbTheTowerFloorTableData extends table('ClimbTheTowerFloorTableData', {
  id: key,
  boneID_idle: number,
  bone_attack: number,
  hp: number,
  type: number,
  /** Has no effect. */
  direct: number,
}) {}
