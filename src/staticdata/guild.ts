import { DanBoxDefault, drops, StructBargainWeight, StructCostItem, StructFlagAttribute } from './cells'
import { flag, ints, key, list, number, real, text, texts, word } from './columns'
import { table } from './table'

// The guild, and flag items.

export class ForeverResoundSeasonTableData extends table('ForeverResoundSeasonTableData', {
  id: number,
  /** UTC seconds. */
  beginTime: number,
  fightTime: number,
  balanceTime: number,
  showTime: number,
  /** UTC seconds; the current season is the row with beginTime <= server time < endTime, else none. */
  endTime: number,
  /** Hours of the day, as is `balanceBeginTime`. */
  matchBeginTime: number,
  matchEndTime: number,
  balanceBeginTime: number,
  arrayMaxIndex: number,
  /** For every match; a win brings `winScore` on top. */
  baseScore: number,
  sortScore: number,
  winScore: number,
  winPrize: number,
  losePrize: number,
  winCompanion: number,
  winRate: texts,
  lostRate: texts,
  info: text,
}) {}

/** By bargain id. */
export class SociatyBargainirgTableData extends table('SociatyBargainirgTableData', {
  id: key,
  prize: drops,
  cost: drops,
  /** The first drop is the lowest price. */
  minCost: drops,
  weightVec: list(StructBargainWeight),
  /**
   * Two price bounds: a current price above the first gives haggle step 0, above the second step 1, else
   * step 2.
   */
  proportion: ints,
}) {}

export class SociatyBoxTableData extends table('SociatyBoxTableData', {
  id: number,
  condGrade: number,
  condGradeSub: number,
  condMedal: number,
  condLevel: number,
  prize: drops,
  random_default: list(DanBoxDefault),
}) {}

export class SociatyCourageMedalGainWay extends table('SociatyCourageMedalGainWay', {
  id: number,
  dayMedal: number,
  info: word,
}) {}

export class SociatyDinnerCommonTableData extends table('SociatyDinnerCommonTableData', {
  id: number,
  openWeekDay: ints,
  lastTime: number,
  createEndTime: number,
  gatherTime: number,
  dinnerTime: number,
  rewardTimes: number,
  modifyTimes: number,
  params: ints,
  maxTableCount: number,
  dinnerMailId: number,
  dinnerValueMailId: number,
}) {}

export class SociatyDinnerPrizeTableData extends table('SociatyDinnerPrizeTableData', {
  id: number,
  prize: drops,
  icon: text,
  title: text,
  showNum: word,
  isHide: flag,
}) {}

/** By feast table id. */
export class SociatyDinnerTableData extends table('SociatyDinnerTableData', {
  id: key,
  /** Seats at the table. */
  seats: number,
  /** Bonus in ten-thousandths. */
  addition: number,
  cost: drops,
  drops: drops,
  info: text,
  icon_small: text,
  icon_big: text,
  title: text,
}) {}

export class SociatyDinnerTimeTableData extends table('SociatyDinnerTimeTableData', {
  id: number,
  /** Non-zero marks the default feast time. */
  isDefault: number,
  hour: number,
  minute: number,
}) {}

export class SociatyDonateNumTableData extends table('SociatyDonateNumTableData', {
  donateType: number,
  donateNum: number,
  addSociatyExp: number,
  addContribution: number,
  prize: drops,
}) {}

/** By donation type. */
export class SociatyDonateTableData extends table('SociatyDonateTableData', {
  id: key,
  cost: drops,
  maxDayNum: number,
}) {}

/** By guild flag id. */
export class SociatyFlagTableData extends table('SociatyFlagTableData', {
  id: key,
  url: text,
  boneID: number,
}) {}

export class SociatyGradeSubTableData extends table('SociatyGradeSubTableData', {
  grade: number,
  gradeSub: number,
  maxExp: number,
  dan_icon: text,
  dan_num_icon: text,
}) {}

/** By guild grade. */
export class SociatyGradeTableData extends table('SociatyGradeTableData', {
  id: key,
  text: text,
  /** War score needed to appear in the grade's ranking. */
  warMinScore: number,
  gradeUpFrontRank: number,
  gradeDownLastRank: number,
  warBalancePrize: drops,
  warUpPrize: drops,
  warNoChangePrize: drops,
  companionDrop: number,
  participationDrop: number,
  dan_icon: text,
  dan_info: word,
  dan_icon_war: text,
}) {}

/** By job id. */
export class SociatyJobTableData extends table('SociatyJobTableData', {
  id: key,
  maxNum: number,
  /** May handle the application list. */
  dispossApplyList: flag,
  kickPlayer: flag,
  modifySociaty: flag,
  changeJob: flag,
  invitePlayer: flag,
  setDinnerTime: flag,
  jobUrl: text,
}) {}

/** By guild level. */
export class SociatyLevelTableData extends table('SociatyLevelTableData', {
  id: key,
  maxExp: number,
  /** Member limit. */
  maxPlayerNum: number,
  /** Sign-in popularity that fills the sign-in box; the box of level n uses the row of level n + 1. */
  maxSignInExp: number,
  /** Daily experience limit. */
  maxDayExp: number,
  maxDayMedal: number,
  addGradeExp: number,
  /** Players who may haggle on one bargain. */
  bargainirgNum: number,
  unionLvIcon: text,
}) {}

export class SociatyShopBoxTableData extends table('SociatyShopBoxTableData', {
  /** Item id of the box. */
  id: number,
  luckyValue: number,
  /** The first drop is the price. */
  cost: drops,
}) {}

/** By sign-in prize id. */
export class SociatySignInPrizeTableData extends table('SociatySignInPrizeTableData', {
  id: key,
  sociatyLevel: number,
  weight: number,
  /** The first drop is shown as the box reward. */
  prize: drops,
  prizeNum: number,
  isReset: flag,
}) {}

export class SociatySignInSeriesNumTableData extends table('SociatySignInSeriesNumTableData', {
  id: number,
  /** Popularity shown on the sign-in button. */
  addSignInExp: number,
  addSociatyExp: number,
}) {}

export class SociatyWarBossLevelTableData extends table('SociatyWarBossLevelTableData', {
  bossID: number,
  bossLevel: number,
  maxHP: real,
  /** Damage reduction of the boss, 0 for none. */
  finalReduce: real,
  /** Monster fought in a two-player boss battle. */
  fightBossIDDouble: number,
  /** Monster fought in a single-player boss battle. */
  fightBossIDSingle: number,
  boss_life: text,
  boss_death: text,
  boss_sleep: text,
  boss_skill: word,
  boss_sleepname: text,
  boss_name: text,
}) {}

export class SociatyWarGradePrizeTableData extends table('SociatyWarGradePrizeTableData', {
  grade: number,
  roomRank: number,
  prize: drops,
  upType: number,
}) {}

/** By guild war id. */
export class SociatyWarTableData extends table('SociatyWarTableData', {
  id: key,
  beginTime: text,
  fightTime: text,
  /** The next war's countdown runs to this time of the week, such as "7 20:30" on a Sunday. */
  noticeTime: text,
  balanceTime: text,
  endTime: text,
  /** The first three are the war's three bosses. */
  boss: ints,
}) {}

export class SociatyWarTaskTableData extends table('SociatyWarTaskTableData', {
  id: number,
  condBossDeathNum: number,
  prize: drops,
}) {}

export class FlagBloodPositionTableData extends table('FlagBloodPositionTableData', {
  flagID: number,
  positionID: number,
  needOpen: number,
  contionLevel: number,
  cost: list(StructCostItem),
}) {}

/** By talent effect id. */
export class FlagBloodTalentEffectTableData extends table('FlagBloodTalentEffectTableData', {
  id: key,
  /** 1 adds attribute effectValue1 with value effectValue2. */
  effectType: number,
  effectValue1: number,
  effectValue2: number,
}) {}

export class FlagBloodTalentTableData extends table('FlagBloodTalentTableData', {
  flagID: number,
  index: number,
  /** The talent applies when the flag has at least bloodQualityNum bloodlines of this quality or higher. */
  bloodQuality: number,
  bloodQualityNum: number,
  /** Keys of FlagBloodTalentEffectTableData. */
  effects: ints,
}) {}

/** By flag item id. */
export class FlagTableData extends table('FlagTableData', {
  id: key,
  flagImage: text,
  skillName: text,
  ornamentsType: number,
  flagType: number,
  flagValue: real,
  /** Item id of the next level, 0 at the highest level. */
  nextid: number,
  avataId: number,
  eatenExp: number,
  upNextExp: number,
  /** Added to the holder's attributes. */
  vecAddValue: list(StructFlagAttribute),
  buffID: number,
  bloodPoolID: number,
  pvpSkillID: number,
  /** Flag level. */
  level: number,
  animationKey: number,
}) {}
