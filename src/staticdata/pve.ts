import {
  CampaignLevel,
  drops,
  StructInfoTip,
  StructMythicBattleTask,
  StructMythicKeyTask,
  StructSceneSkill,
} from './cells'
import { ints, key, list, number, text, texts, word, words } from './columns'
import { table } from './table'

// Chapters, brave trials and the mystic realm.

export class MysticRealmExchangeGroupTableData extends table('MysticRealmExchangeGroupTableData', {
  id: number,
  exchangeIDs: ints,
  costID: ints,
}) {}

export class MysticRealmExchangeTableData extends table('MysticRealmExchangeTableData', {
  id: number,
  cost: drops,
  prize: drops,
  condDayNum: number,
  condWeekNum: number,
  condSeasonNum: number,
  condLevel: number,
}) {}

export class MysticRealmFightTableData extends table('MysticRealmFightTableData', {
  /** Key id. */
  key: number,
  keyLevel: number,
  needHeroCount: number,
  /** Fighting value below which the key screen warns with "mythic_plus_upon_need_power". */
  needPower: number,
  /** The key's battle tasks in order. */
  task: list(StructMythicKeyTask),
  joinReward: ints,
  task1Reward: ints,
  task2Reward: ints,
  assistReward: drops,
  joinCompanionDrop: number,
  task1CompanionDrop: number,
  task2CompanionDrop: number,
  lifeCardReward: number,
  timeNeed1: number,
  timeNeed2: number,
  /** Scene skills released during the battle. */
  sceneSkills: list(StructSceneSkill),
  /** The battle's monster script. */
  campaignID: number,
  battleTask: list(StructMythicBattleTask),
  /** Monster id of the boss that the player may summon. */
  summonBoss: number,
  /** The task tips of the key. */
  taskInfo: list(StructInfoTip),
  /** The monster tips. */
  monsterInfo: list(StructInfoTip),
  /** The skill tips. */
  skillInfo: list(StructInfoTip),
  /** Shown as the current award. */
  levelAward: drops,
  rate: texts,
  /** The lines of the award preview. */
  previewAward: texts,
  /** Fighting value of the battle. */
  campaignFigthValue: number,
  campaignName: word,
}) {}

/** By key id. */
export class MysticRealmKeyTableData extends table('MysticRealmKeyTableData', {
  id: key,
  randWeight: number,
  ranklist: number,
  /** Word keys; line n names the key at key level n. */
  name: words,
  /** Image address of the name, line n for key level n. */
  name_url: texts,
  /** Line n for key level n. */
  icon: texts,
  /** Line n for key level n. */
  icon_small: texts,
  /** Line n for key level n. */
  icon_bg: texts,
  /** Share picture, line n for key level n. */
  share_icon: texts,
  /** Key of the share title, a format text. */
  share_title: word,
}) {}

export class MysticRealmLastWeekPrizeTableData extends table('MysticRealmLastWeekPrizeTableData', {
  id: number,
  ceilPrize: number,
  floorPrize: number,
  /** Preview lines of the upper prize. */
  previewCeilAward: texts,
  /** Preview lines of the lower prize. */
  previewFloorAward: texts,
}) {}

/** By pass level. */
export class MysticRealmScoreTableData extends table('MysticRealmScoreTableData', {
  id: key,
  /** Pass points at which the level is reached; the points are the count of the item with static id 64. */
  score: number,
  /** Free track. */
  freePrize: drops,
  /** First paid track. */
  stage1Prize: drops,
  /** Second paid track. */
  stage2Prize: drops,
}) {}

/** By season id. */
export class MysticRealmSeasonTableData extends table('MysticRealmSeasonTableData', {
  id: key,
  beginTime: number,
  fightEndTime: number,
  /** Positive: the mythic-plus screen shows the season's countdown. */
  endTime: number,
  refreshWeekDay: number,
  randCost: drops,
  wishCost: drops,
  weekClearItem: ints,
  lifeCardDailyPrize: drops,
  lifeCardWeeklyPrize: drops,
  weekBuff: ints,
  keyInitLevel: number,
  seasonClearItem: ints,
  /** The first is the price of unlocking a locked mythic-plus team. */
  unlockCost: drops,
  /** The first is the price of one battle. */
  fightCost: drops,
  /** Recharge id of the first paid track. */
  recharge1: number,
  /** Recharge id of the second paid track. */
  recharge2: number,
  rechargeAll: number,
  vipRechargeID: number,
  allAwardItem1: drops,
  allAwardItem2: drops,
  allAwardItemUp: drops,
}) {}

/** By chapter id, a campaign row's chapter. */
export class PveChapterTableData extends table('PveChapterTableData', {
  id: key,
  name: text,
  checkpointmap: text,
  width: number,
  height: number,
  bonus1: drops,
  bonus2: drops,
  bonus3: drops,
  /** Item of the chapter reward. */
  itemRewardId: number,
  titleBgUrl: text,
  panelBgUrl: text,
  eliteTitleBgUrl: text,
  /** Count of the chapter reward item. */
  itemRewardNumber: number,
  checkpointjointmap: text,
}) {}

export class RoguelikePassGiftTableData extends table('RoguelikePassGiftTableData', {
  id: number,
  rechargeID: number,
  condition: number,
  specialUrl: text,
  type: number,
}) {}

/** By number of the paid power purchase of the day, from 1. */
export class RoguelikePowerBuyTableData extends table('RoguelikePowerBuyTableData', {
  id: key,
  /** The first is the price shown and paid. */
  cost: drops,
}) {}

export class RoguelikeStagePrizeTableData extends table('RoguelikeStagePrizeTableData', {
  roguelikeID: number,
  stage: number,
  /** Seconds; the reward list shows it in minutes with the word "roguelike_word_minite". */
  condFightTime: number,
  condWinNum: number,
  prize: drops,
}) {}

/** By roguelike id. */
export class RoguelikeTableData extends table('RoguelikeTableData', {
  id: key,
  type: number,
  /** Battle data of the roguelike battle. */
  fightID: number,
  condLastID: ints,
  condMaxPlayNum: number,
  condDayMaxPlayNum: number,
  condMaxFinishNum: number,
  condDayMaxFinishNum: number,
  reviveMaxNum: number,
  /** The first is the price of a run, shown on the fight button. */
  cost: drops,
  winPrize: number,
  failPrize: number,
  firstWinPrize: number,
  /** Image address of the title. */
  icon: text,
  /** Key of the name. */
  title: word,
  /** Key of the roguelike's number. */
  number: word,
}) {}

/** By fight id. */
export class CSVRoguelikeBattleData extends table('CSVRoguelikeBattleData', {
  id: key,
  /** Seconds. */
  maxFightTime: number,
  mapTexture: text,
}) {}

/** By campaign id. */
export class PveCampaignTableData extends table('PveCampaignTableData', {
  id: key,
  chapter: number,
  campaignType: number,
  lvInfo: list(CampaignLevel),
  pveDataID: number,
  /** Of a campaign that has gates. */
  picture: text,
}) {}
