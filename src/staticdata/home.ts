import { drops, StructPoint } from './cells'
import { flag, ints, key, list, number, text, word, words } from './columns'
import { table } from './table'

// The home page: tasks, functions, notices, levels, settings.

/** By button id. */
export class ButtonAreaTableData extends table('ButtonAreaTableData', {
  id: key,
  /** The area of the home page that holds the button. */
  btnArea: number,
  /** Sort order within the area. */
  btnAreaIndex: number,
  /** Not 0: a button of the second-level button list. */
  secondBtn: number,
  btnName: text,
  url: text,
  isAutoOpen: number,
  /** 1: hidden in mini-game hosts where recharge is shielded on iOS. */
  trial: number,
  tipType: number,
  showType: number,
  overseas: number,
  wechat_Little_Game: number,
  domesticAPP: number,
  qq_Little_Game: number,
  qq_Little_Game_IOS: number,
  quick_Game_IOS: number,
  quick_little_Game: number,
  oppo_little_game: number,
  vivo_little_game: number,
  hw_little_game: number,
  honor_little_game: number,
  tt_little_game: number,
  zfb_little_game: number,
  h5_4399_game: number,
  harmonyOS: number,
  /**
   * Columns 10 to 23 and 25: 1 hides the button in that edition or host, in order: the foreign edition,
   * WeChat, the native host, QQ, QQ under iOS, quick games under iOS, quick games, OPPO, vivo, Huawei,
   * Honor, Douyin, Alipay, the 4399 portal, and hosts that forbid sharing.
   */
  platform_forbid_share: number,
  btnXY: list(StructPoint),
  /** The button shows only when the player's highest score is at least this. */
  maxScore: number,
}) {}

export class ClientCheckBoxTableData extends table('ClientCheckBoxTableData', {
  id: number,
  postion: number,
  titleNum: number,
  isReserve: number,
  wordStr: word,
}) {}

export class FocusTableData extends table('FocusTableData', {
  gid: number,
  id: number,
  /** Picture. */
  imgUrl: text,
}) {}

/** By function id. */
export class FunctionOpenTableData extends table('FunctionOpenTableData', {
  id: key,
  /** Id of the condition row that opens the function; 0 always open. */
  condition: number,
  /** Id of the condition row from which the function's entrance shows; 0 always shown. */
  showCondition: number,
  info: text,
  /** The message when the function is still locked. */
  noOpenTip: word,
  /** Shown on the level-up panel. */
  icon: text,
}) {}

export class GameStuckInfoTableData extends table('GameStuckInfoTableData', {
  id: number,
  title: text,
  content: text,
  icon: text,
  taskId: number,
}) {}

export class LoadingTipsTableData extends table('LoadingTipsTableData', {
  id: number,
  score: number,
  tips: words,
}) {}

export class NewPlayerTaskTableData extends table('NewPlayerTaskTableData', {
  id: number,
  tasksID: ints,
  preTasksID: ints,
  endTaskID: number,
  showDropItem: ints,
  url: text,
}) {}

export class NoticeHeroTableData extends table('NoticeHeroTableData', {
  id: number,
  title: word,
  title1: word,
  desc: word,
  /** The hero's picture. */
  url: text,
  condition: word,
  condition_title: word,
  ps: text,
}) {}

export class OpeningShowTableData extends table('OpeningShowTableData', {
  id: number,
  desc: text,
  /** The page of the show's view to select. */
  page: number,
  /** The child of the view whose transition plays. */
  item_name: text,
  /** The name of that transition. */
  item_anim: text,
  /** Milliseconds after the transition ends before the show moves on by itself; -1 waits for a tap. */
  jumpDelay: number,
}) {}

export class PopSceneTableData extends table('PopSceneTableData', {
  id: number,
  type: number,
  mutexType: ints,
  isShield: flag,
}) {}

/** By player level. */
export class RoleLevelTableData extends table('RoleLevelTableData', {
  /** Level. */
  id: key,
  /** Experience to pass this level. */
  maxExp: number,
  lvDrop: drops,
  /** Functions unlocked at this level, shown on the level-up panel with their icons. */
  funcId: ints,
  /** Picture of the level-up panel. */
  iconInfo: text,
}) {}

/** By settings entry id. */
export class SettingClinetInfo extends table('SettingClinetInfo', {
  id: key,
  name: text,
  desc_1: number,
  order: number,
  QQMini_shielding: number,
  WXMini_Shielding: number,
}) {}

export class TaskBoxTableData extends table('TaskBoxTableData', {
  groupType: number,
  boxID: number,
  /** Count of the group's box item needed to open the box; 0 none. */
  needBoxItemNum: number,
  prizeID: number,
}) {}

/** By task group type. */
export class TaskGroupTableData extends table('TaskGroupTableData', {
  id: key,
  /** The item whose count opens the group's boxes. */
  boxItemID: number,
}) {}

/** By task id. */
export class TaskTableData extends table('TaskTableData', {
  id: key,
  /**
   * 3: an advertisement task, whose finishParam1 is the advertisement id; 36: progress counted in
   * hundredths, shown as a percentage.
   */
  type: number,
  /** The panel that lists the task; 19 achievements with a level condition, 32 the hero road. */
  showType: number,
  clientType: number,
  /** 1 common, 2 daily, 3 random chain, 4 weekly. */
  groupType: number,
  jumpType: number,
  /** The first task of the main chain. */
  init: flag,
  cdTime: number,
  weekDay: ints,
  activityID: number,
  conditionLevel: number,
  conditionMinScore: number,
  conditionMaxScore: number,
  conditionFinishLevel: number,
  conditionFinishMinScore: number,
  conditionFinishMaxScore: number,
  takeConGrowthFundID: number,
  /** The first entry is the next task of the chain. */
  nextTask: ints,
  finishTask: ints,
  randGroup: number,
  randWeight: number,
  /** The target. */
  finishCount: number,
  finishParam1: number,
  finishParam2: number,
  finishParam3: number,
  finishParam4: number,
  finishParam5: number,
  prizeID: number,
  extraprizeID: number,
  order: number,
  /** Key of the task text, formatted with info3. */
  info: word,
  info2: word,
  info3: text,
  isShowJumpButton: number,
  functionTriggerId: number,
  task_achieventment_icon: text,
  task_achieventment_IsHidden: number,
}) {}

export class UpdateLogTableData extends table('UpdateLogTableData', {
  id: number,
  version: number,
  titleWord: word,
  contentWord: word,
}) {}

/** By open condition id. */
export class FunctionOpenConditionTableData extends table('FunctionOpenConditionTableData', {
  id: key,
  levelMin: number,
  levelMax: number,
  maxScore: number,
  scoreMin: number,
  scoreMax: number,
}) {}

/** By channel id. */
export class NoticeTableData extends table('NoticeTableData', {
  channelID: key,
  noticeTopWord: word,
}) {}
