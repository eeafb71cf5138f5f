import {
  drops,
  StructAnniversaryActivityClient,
  StructDrawPool,
  StructQQNewYearCashPrize,
  StructShareImage,
} from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// Further events, exchanges, shares and notices.

export class AnniversaryCelebrationClientTableData extends table('AnniversaryCelebrationClientTableData', {
  ID: number,
  /** Activities of the entry, keyed by their activity client type. */
  vecActivityClientType: list(StructAnniversaryActivityClient),
  direction: number,
}) {}

/** By conditional share id, the key of the server's share record. */
export class CondShareTableData extends table('CondShareTableData', {
  id: key,
  condDayOnlineTime: number,
  lastTime: number,
  /** Players needed before the reward can be taken. */
  finishPlayerNum: number,
  prize: drops,
  companionDrop: number,
  icon_reward: text,
}) {}

/** By draw type. */
export class DrawPrizeTableData extends table('DrawPrizeTableData', {
  type: key,
  score: number,
  /** Role level needed. */
  limitLevel: number,
  /** Draws allowed per day. */
  drawNum: number,
  /** The first drop is the price of a paid draw. */
  cost: drops,
  totalNum: number,
  guideDrawNum: number,
  /** Draw cycle used while the common draw count is 0. */
  guidePool: list(StructDrawPool),
  /** Draw cycle used afterwards. */
  commonPool: list(StructDrawPool),
}) {}

/** By exchange group id. */
export class ExchangeGroupTableData extends table('ExchangeGroupTableData', {
  id: key,
  /** Keys of ExchangeTableData, in shop order. */
  exchangeIDs: ints,
  info: text,
}) {}

/** By exchange id. */
export class ExchangeTableData extends table('ExchangeTableData', {
  id: key,
  /** 1: the price is commonCost. */
  costType: number,
  /** Price. */
  commonCost: drops,
  /** Goods. */
  exchangeItem: drops,
  /** 0 means no limit. */
  conditionTotleNum: number,
  /** 0 means no limit. */
  conditionDayNum: number,
  /** Role level needed, 0 for none. */
  conditionLevel: number,
  conditionVipLevel: number,
  /** 0 means no limit. */
  conditionWeekNum: number,
  /** King league season level needed. */
  conditionKingsLeagueLevel: number,
  condItemID: number,
  condCharm: number,
  condSeasonNum: number,
  conditionGate: number,
  commonOriginalCost: ints,
  discount: ints,
  name_word: word,
  icon: text,
}) {}

/** By notice id. */
export class LimitTimeTableData extends table('LimitTimeTableData', {
  id: key,
  /** The notice, or the key of its word. */
  timeTips: text,
}) {}

export class LiveTvActivityTableData extends table('LiveTvActivityTableData', {
  id: number,
  name: text,
  upUrl: text,
  downUrl: text,
  order: number,
  hide: flag,
}) {}

/** By box id. */
export class LuckyTimeTableData extends table('LuckyTimeTableData', {
  id: key,
  timeInterval: number,
  dayMaxNum: number,
  popNum: number,
  dropID: number,
  condMaxScore: number,
  condRechargeDays: number,
  condRecharge: number,
  condDayRecharge: number,
  condADDays: number,
  condDayADs: number,
  condADs: number,
  popWay: number,
}) {}

export class OldFriendActiveInviteTableData extends table('OldFriendActiveInviteTableData', {
  /** Bound returning friends needed. */
  id: number,
  prize: drops,
}) {}

export class OldFriendActiveSumActivityTableData extends table('OldFriendActiveSumActivityTableData', {
  id: number,
  /** Activity total needed. */
  score: number,
  prize: drops,
}) {}

export class OldFriendBackActivityTableData extends table('OldFriendBackActivityTableData', {
  id: number,
  cost: drops,
  prize: drops,
}) {}

export class OldFriendBackRechargeTableData extends table('OldFriendBackRechargeTableData', {
  round: number,
  rechargeID: number,
  rechargeNum: number,
}) {}

export class OldFriendBackSignTableData extends table('OldFriendBackSignTableData', {
  id: number,
  /** The first drop is shown as the day's reward. */
  prize: drops,
  url: text,
}) {}

export class QQNewYearCashActivityTableData extends table('QQNewYearCashActivityTableData', {
  activityid: number,
  /** Task id. */
  taskid: number,
  title: text,
  /** 0: the task counts once; otherwise once a day. */
  isdayrefresh: number,
  mincreatetime: number,
  maxcreatetime: number,
  prize: list(StructQQNewYearCashPrize),
  /** Within one groupType the row with the lowest showSort is listed. */
  showSort: number,
  groupType: number,
  /** Money of the task. */
  maxMoney: number,
  islast: flag,
  minMoney: text,
}) {}

export class QQNewYearCashWithdrawalActivityTableData extends table(
  'QQNewYearCashWithdrawalActivityTableData',
  {
    activityid: number,
    withdrawalnum: number,
    money: number,
    title: text,
  },
) {}

/** By share id. */
export class ShareImgTableData extends table('ShareImgTableData', {
  id: key,
  /** Share type passed on with the share. */
  type: number,
  /** Share variants; one is taken at random unless the caller names one. */
  shareDate: list(StructShareImage),
}) {}

/** By row id named by the rank entry. */
export class ShareRankPrizeTableData extends table('ShareRankPrizeTableData', {
  id: key,
  conditionMaxScore: number,
  /** The first drop is shown as the cost. */
  prize: drops,
}) {}

export class TimeBoxTableData extends table('TimeBoxTableData', {
  id: number,
  initNum: number,
  maxNum: number,
  dayRecoveryNum: number,
  dayNum: number,
  cdTime: number,
  receiveCDTime: number,
  prize: drops,
}) {}
