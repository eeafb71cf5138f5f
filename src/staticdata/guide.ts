import { StructPoint } from './cells'
import { flag, ints, key, number, one, optional, text, texts, word, words } from './columns'
import { table } from './table'

// The tutorial.

/** By auto-build id, as a guide step's build lists give it. */
export class CSVGuideAutoBuildTower extends table('CSVGuideAutoBuildTower', {
  id: key,
  heroId: number,
  camp: number,
  /** Square index on that camp's board. */
  index: number,
  level: number,
  /** Merge level. */
  mixLevel: number,
  str: text,
}) {}

/** By guide panel id, a step's guidePanelId. */
export class CSVGuideAutoOpenTableData extends table('CSVGuideAutoOpenTableData', {
  id: key,
  x_pos: number,
  /** Position of the panel when it is not centred. */
  y_pos: number,
  /** 1 centres the panel on the stage. */
  isCenter: number,
  flagCloseToNextguide: number,
  /** Name of the panel's transition that is played. */
  mov_name: text,
  /** Music started with the panel when longer than one character. */
  sound: text,
  /** Milliseconds before the music starts; 0 or less starts it at once. */
  soundDelay: number,
  /** 0: the panel closes when its transition ends; otherwise it waits for a click on it. */
  isClickToClose: number,
}) {}

export class CSVGuideCoopTableData extends table('CSVGuideCoopTableData', {
  id: number,
  info: text,
  /** Image address of the tip picture. */
  tipImgUrl: text,
  /** Milliseconds from the start or from closing the previous tip until the tip opens. */
  delayTime: number,
  /** Non-zero pauses the battle while the tip is open. */
  stop: number,
}) {}

/** By colour id, a hint row's statecolors line. */
export class CSVGuideHintColorTableData extends table('CSVGuideHintColorTableData', {
  id: key,
  desc: text,
  type: number,
  /** A format text whose placeholder takes the keyword, written in the markup of the hint text. */
  colorUBB: text,
}) {}

/** By hint id, the first element of a step's hintID. */
export class CSVGuideHintTableData extends table('CSVGuideHintTableData', {
  id: key,
  desc: text,
  /** Key of the hint text. */
  plotInfo: word,
  /**
   * 0: the whole text at once, with each keyword that it contains wrapped in its colour; 1: the text
   * typed out character by character, the typing step running every "guide_word_speed" frames, a
   * configuration value.
   */
  plotInfoType: number,
  /** Key of the keywords. */
  keys: words,
  /** Line by line with keys: colour id, 0 for none. */
  statecolors: ints,
  /** Image address of the speaker; empty for none. */
  icon: text,
  /** Key of the speaker's name; empty for none. */
  name: word,
  /** State index of the hint box position. */
  pos: number,
  /** State index of the hint box arrow. */
  arrow: number,
}) {}

/**
 * By guide level id. The rows come from the block that levelTableData of the guide plan names, not from a
 * block of the class's own name.
 */
export class CSVGuideLevelTableData extends table('CSVGuideLevelTableData', {
  /**
   * Also the client-data key of the level's state; id + 1 and id + 2 key its open-show and finish-show
   * states, so level ids lie at least 3 apart.
   */
  id: key,
  desc: text,
  /**
   * The assist-battle switch opens in guide battles once the current level's guideID reaches the
   * configuration value "guide_open_assit_battle_level".
   */
  guideID: number,
  name: text,
  icon: text,
  icon_big: text,
  /** Word keys; the first line is the end-screen text after a win. */
  winWordVec: words,
  /** Word keys; the first line after a loss. */
  lostWordVec: words,
  /** 0: the random-boss animation is not loaded for this level. */
  randomBoss: number,
  /** 0: the monster-or-boss indicator is not reset when the level's battle starts. */
  bossTime: number,
  hp: number,
  selftRobotGroup: number,
  otherRobotGroup: number,
  /** Not empty: a won level shows the reward hero, the item of the first line. */
  rewardList: ints,
  /** Name of the child of the reward view from which the reward hero's show transition starts. */
  rewardHeroItemName: text,
  /** Item ids of the extra heroes of the first guide level's battle. */
  heroExtList: ints,
  /** Non-zero: the win screen follows the reward hero. */
  showWin: number,
  /** -1: nothing; any other value is written at start as the level's state. */
  debugState: number,
  levelTime: text,
  nameUrl: text,
}) {}

/** By condition id, a step's openconditionId. */
export class CSVGuideOpenConditionTableData extends table('CSVGuideOpenConditionTableData', {
  id: key,
  /** Guide that the condition belongs to. */
  guideid: number,
  breakGuideid: number,
  type: number,
  param1: number,
  param2: number,
}) {}

/** By guide plan id, the player record's guidePlanID. */
export class CSVGuidePlanTableData extends table('CSVGuidePlanTableData', {
  id: key,
  desc: text,
  /** Name of the configuration block that holds this plan's guide level rows; empty: no guide levels. */
  levelTableData: text,
  /** Name of the block that holds this plan's guide step rows; empty: no guide steps. */
  guideTableData: text,
}) {}

export class CSVGuidePlotTableData extends table('CSVGuidePlotTableData', {
  id: number,
  bLeft: flag,
  heroIcon: text,
  heroName: text,
  plotInfo: text,
  deviationX: number,
  deviationY: number,
  keys: texts,
  statecolors: ints,
  stateIntroduction: number,
  heroType: number,
  Introduction: text,
}) {}

export class FightGuideTableData extends table('FightGuideTableData', {
  /** Tab of the fight-guide picture book, from 1. */
  gid: number,
  id: number,
  /** Image address of the page. */
  imgUrl: text,
  /** Key of the caption; empty: no caption. */
  words: word,
}) {}

/** By guide animation id. */
export class CSVGuideAnimationTableData extends table('CSVGuideAnimationTableData', {
  id: key,
  transitionName: text,
  endPosLabel: text,
  start_xoffset: number,
  start_yoffset: number,
  end_xoffset: number,
  end_yoffset: number,
  flagLoopPlay: number,
  flagTransitionFinishToNextguide: number,
}) {}

/**
 * By guide step id. The rows come from the block that guideTableData of the guide plan names, not from a
 * block of the class's own name. maskAlpha and shape are null when they are not set; only a maskAlpha of 0
 * makes the mask transparent.
 */
export class CSVGuideTableData extends table('CSVGuideTableData', {
  id: key,
  guideid: number,
  subid: number,
  guideType: number,
  isForce: number,
  sortIndex: number,
  connectid: number,
  buttonName: texts,
  buttonName2: text,
  tooltips: text,
  stop: number,
  delayTIme: number,
  Upgrade: number,
  jumpguideid: number,
  openconditionId: number,
  triggerByPanelId: number,
  animationId: number,
  guidePanelId: number,
  addMask: number,
  maskAlpha: optional,
  shape: optional,
  customClickRect: text,
  border: number,
  arrowDirection: number,
  arrowPosition: one(StructPoint),
  shapeCircle: number,
  quimboUrl: text,
  quimboRect: text,
  tipImgUrl: text,
  tipImgRect: text,
  tipImgAnim: number,
  hintID: ints,
  hintRect: text,
  guideTipsUrl: text,
  guideTipsRect: text,
  guideTipsName: word,
  camp: number,
  bossID: number,
  pvespeed: number,
  buildId: ints,
  otherBuildId: ints,
  mixBuildId: ints,
  otherMixBuildId: ints,
  pvpshieldButtonValueList: ints,
}) {}
