import { drops, StructAttribute } from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// Leagues, seasons and ranked score.

export class GoldenLeagueRewardTableData extends table('GoldenLeagueRewardTableData', {
  activityID: number,
  /** Win count. */
  winNum: number,
  prize: drops,
  info: text,
}) {}

export class GoldenLeagueTableData extends table('GoldenLeagueTableData', {
  id: key,
  dayMaxFailNum: number,
  dayMaxMatchNum: number,
  continuoueFailNum: number,
  dayPrize: drops,
}) {}

/** By exchange id. */
export class KingsLeagueExchangeTableData extends table('KingsLeagueExchangeTableData', {
  id: key,
  /** The first drop is the price. */
  commonCost: drops,
  /** The first drop is the goods. */
  exchangeItem: drops,
  /** 0 means no limit. */
  conditionTotalNum: number,
  /** 0 means no limit. */
  conditionDayNum: number,
  /** 0 means no limit. */
  conditionWeekNum: number,
  condWorldRankMin: number,
  condWorldRankMax: number,
}) {}

export class KingsLeagueGroupRankPrizeTableData extends table('KingsLeagueGroupRankPrizeTableData', {
  rankID: number,
  leagueID: number,
  type: number,
  /** A key of KingsLeagueGroupTableData. */
  groupID: number,
  limitScore: number,
  prize: drops,
  mailID: number,
  condMailID: number,
  iconUrl: text,
  /** Passed to the reward panel. */
  attr: ints,
}) {}

/** By room group id. */
export class KingsLeagueGroupTableData extends table('KingsLeagueGroupTableData', {
  id: key,
  maxRoomPlayer: number,
  /** Key of the zone name. */
  sign: word,
}) {}

export class KingsLeagueHeroGroupTableData extends table('KingsLeagueHeroGroupTableData', {
  group: number,
  /** Hero item ids, keys of KingsLeagueHeroTableData. */
  limitHero: ints,
  name: text,
}) {}

export class KingsLeagueHeroTableData extends table('KingsLeagueHeroTableData', {
  heroid: number,
  /** Level of the lent hero when the player does not own it. */
  level: number,
  attr: list(StructAttribute),
  /** Skin group of that lent hero. */
  heroSkinGroupID: number,
  name: text,
}) {}

/** By season level, the level column. */
export class KingsLeagueSeasonLevelTableData extends table('KingsLeagueSeasonLevelTableData', {
  level: key,
  resetLevel: number,
  group: number,
  protect: number,
  score: number,
  /** Score needed to reach this level. */
  limitScore: number,
  /** Tier that groups consecutive levels. */
  dan: number,
  /** Top tier: stars shown as a number instead of star icons. */
  oversize: flag,
  danBigUrl: text,
  danBigNumUrl: text,
  danSmallUrl: text,
  /** A variant with "_big" inserted before the extension is used too. */
  danNameUrl: text,
  /** Key of the tier name. */
  danNameStr: word,
  /** Number shown beside the tier name, 0 hides it. */
  danNameNum: number,
  desc: text,
  /** Stars shown within the tier. */
  stars: number,
}) {}

export class KingsLeagueSeasonTableData extends table('KingsLeagueSeasonTableData', {
  id: number,
  beginTime: number,
  endTime: number,
  seasonTitleUrl: text,
}) {}

/** By league id. */
export class KingsLeagueTableData extends table('KingsLeagueTableData', {
  id: key,
  seasonID: number,
  /** UTC seconds. */
  beginTime: number,
  /** UTC seconds. */
  endTime: number,
  fightType: number,
  mode: number,
  /** Key of BanPickTableData; above 100 marks a ban-pick league. */
  banpick: number,
  /** Array group id; above 100 marks an array-group league. */
  battleArrayGroup: number,
  limitDay: number,
  beginDay: number,
  endDay: number,
  limitHour: number,
  /** First hour of the daily fight window. */
  beginHour: number,
  /** End hour of the daily fight window. */
  endHour: number,
  /** Hours. */
  settleHour: number,
  /** Maximum losses. */
  failNum: number,
  /** Maximum matches. */
  matchNum: number,
  /** Key of KingsLeagueHeroGroupTableData. */
  limitHeroGroup: number,
  heroNum: number,
  heroMedalID: number,
  companionDrop: number,
  titleUrl: text,
  background: text,
}) {}

export class KingsLeagueWinPrizeTableData extends table('KingsLeagueWinPrizeTableData', {
  id: number,
  prize: drops,
  honorPrize: flag,
}) {}

export class RoleScoreGradeTableData extends table('RoleScoreGradeTableData', {
  id: number,
  grade: number,
  isDown: flag,
  statueID: number,
  name_word: word,
  nameUrl: text,
}) {}

export class RoleScoreTableData extends table('RoleScoreTableData', {
  id: number,
  scoreLevel: number,
  winPrize: drops,
  encouragePrize: drops,
  loseDec: drops,
  loopDropPrize: number,
  winRobotPrize: drops,
  loseRobotDec: drops,
  winSeriesRobotPrize: drops,
  loseSeriesRobotDec: drops,
  icon: text,
}) {}

export class RoleScoreWinTableData extends table('RoleScoreWinTableData', {
  scoreLevel: number,
  winNum: number,
  prize: drops,
}) {}

export class ScoreAchievementTableData extends table('ScoreAchievementTableData', {
  id: number,
  scoreReward: drops,
  privilegeScoreReward: drops,
  /** Score needed. */
  needMaxScore: number,
}) {}

/** By challenge group id, the challengeGroup of SeasonTableData. */
export class SeasonChallengeTableData extends table('SeasonChallengeTableData', {
  id: key,
  tasks: ints,
  seasonRecharge: ints,
  dailyRecharge: ints,
  exchange: ints,
  clearItems: ints,
  exchangeGroupID: number,
  icon: text,
  info_word: word,
}) {}

/** By prize id. */
export class SeasonForeverScorePrizeTableData extends table('SeasonForeverScorePrizeTableData', {
  id: key,
  /** Score needed. */
  score: number,
  prize: drops,
  prizeExtra: drops,
  /** 0 for a plain prize. */
  statueID: number,
  tileMapID: number,
  decorateID: number,
  /** Hero ids unlocked with the prize. */
  pirzeUnlockHeroID: ints,
  /** Non-zero: a myth-hero entry is shown ahead of the unlocked heroes. */
  hasMythHero: number,
}) {}

export class SeasonGradeTableData extends table('SeasonGradeTableData', {
  seasonID: number,
  grade: number,
  statueID: number,
}) {}

/** By season id. */
export class SeasonOpenTableData extends table('SeasonOpenTableData', {
  id: key,
  nameUrl: text,
  iconUrl: text,
  /** Hero item id. */
  recommendHeroId: number,
  iconBuffTilteUrl: text,
  iconBuffTitleWord: word,
  iconBuffBtn: text,
  iconPanelUrl: text,
}) {}

export class SeasonScorePrizeTableData extends table('SeasonScorePrizeTableData', {
  seasonID: number,
  prizeID: number,
  /** Score needed. */
  score: number,
  prize: drops,
  prizeExtra: drops,
  /** 0 for a plain prize. */
  statueID: number,
  tileMapID: number,
  decorateID: number,
}) {}

/** By season id. */
export class SeasonTableData extends table('SeasonTableData', {
  id: key,
  beginTime: number,
  lastTime: number,
  /** Lower end of the season's score range. */
  minScore: number,
  /** Upper end of the season's score range. */
  maxScore: number,
  scoreDecPre: number,
  isForceChangeScore: number,
  forceMinScore: number,
  forceMaxScore: number,
  forceChangeScore: number,
  isResetSeasonPrize: number,
  resetSeasonMinScore: number,
  resetSeasonMaxScore: number,
  buffID: ints,
  battleBuffID: ints,
  /** Key of SeasonChallengeTableData, 0 for none. */
  challengeGroup: number,
  nameUrl: text,
  showPrize: drops,
  name_word: word,
}) {}

export class SeasonTileDecorateTableData extends table('SeasonTileDecorateTableData', {
  id: number,
  decorateUrl: text,
}) {}

export class SeasonTileMapTableData extends table('SeasonTileMapTableData', {
  id: number,
  mapUrl: text,
  maskUrl: text,
}) {}

export class SeasonInfoFuncTableData extends table('SeasonInfoFuncTableData', {
  id: number,
  type: number,
  order: number,
  imgUrl: text,
  titleUrl: text,
  hide: flag,
}) {}
