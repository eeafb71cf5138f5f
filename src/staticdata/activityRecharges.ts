import { ActivityRechargeRondomChoosePrize, drops, StructDayRange } from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// Activities that reward or sell against recharges.

export class ActivityAccumulateRechargeRankListPrizeTableData extends table(
  'ActivityAccumulateRechargeRankListPrizeTableData',
  {
    activityID: number,
    /** Sent with the claim request. */
    prizeID: number,
    /** Cumulative recharge needed, in hundredths of the shown amount. */
    rechargeNum: number,
    prize: drops,
  },
) {}

export class ActivityBattleGiveDiamondRechargeGroupTableData extends table(
  'ActivityBattleGiveDiamondRechargeGroupTableData',
  {
    activityID: number,
    rechargeGroupID: number,
    battleCount: number,
    rechargeID: number,
    info_DiamondPic: text,
  },
) {}

export class ActivityCarnivalTableData extends table('ActivityCarnivalTableData', {
  /** Activity id. */
  id: key,
  fightTypes: ints,
  dropId: number,
  /** Rewards per day; the progress bar's maximum. */
  dailyRewardTimes: number,
  /** Background image of the panel. */
  activity_bg: text,
}) {}

export class ActivityCoinRechargeTableData extends table('ActivityCoinRechargeTableData', {
  /** Also a row of RechargeTableData. */
  positionID: number,
  type: number,
  activityID: number,
  cost: drops,
  /** The recharge row's prize is shown in its place when it is empty. */
  prize: drops,
  /** Purchases allowed. */
  canBuyNum: number,
  /** Price shown. */
  nowPrice: number,
  /** Former price, shown only when it is not 0 and differs from nowPrice. */
  soucePrice: number,
  nextPositionID: number,
  /** 0 for no group. */
  groupID: number,
  title: word,
  iconUrl: text,
  iconSale: text,
  iconBg: text,
}) {}

export class ActivityDayRechargeTableData extends table('ActivityDayRechargeTableData', {
  activityID: number,
  /** Day of the activity that the gift belongs to; it is offered from that day on. */
  dayID: number,
  /** Row of RechargeTableData; 0 for a gift that is not bought with money. */
  rechargeID: number,
  /**
   * With neither rechargeID nor this flag, the gift is claimed by hand: bought with cost when cost is not
   * empty, else free.
   */
  autoReceive: flag,
  rechargeNum: number,
  cost: drops,
  prize: drops,
  /** Days of the activity on which the gift can be bought. */
  limitDay: list(StructDayRange),
  lastDayID: number,
  icon_box_name: text,
  icon_final_box_name: text,
}) {}

export class ActivityDayRedPacketTableData extends table('ActivityDayRedPacketTableData', {
  activityID: number,
  /** Which red packet of the activity, counted from 1. */
  redPacketNum: number,
  /** Seconds the red packet stays open after it begins. */
  limitTime: number,
  prize: drops,
}) {}

export class ActivityFirstRechargeResetTableData extends table('ActivityFirstRechargeResetTableData', {
  id: number,
  resetTimes: number,
  cost: drops,
  resetIds: ints,
}) {}

export class ActivityLimitedTimeSecKillTableData extends table('ActivityLimitedTimeSecKillTableData', {
  activityId: number,
  /** Sort order of the offer. */
  rechargeType: number,
  /** Row of RechargeTableData. */
  rechargeId: number,
  /** Purchases allowed. */
  buyCount: number,
  /** Duration of the offer. */
  lastTime: number,
  heroId: number,
  clientID: number,
  /** Countdown key prefix of the offer: the key is this value followed by "200059". */
  param: number,
  icon: text,
}) {}

export class ActivityLoginFundTableData extends table('ActivityLoginFundTableData', {
  /** Activity id. */
  id: key,
  /** The product that buys the fund. */
  rechargeId: number,
}) {}

export class ActivityLoginFundPrizeTableData extends table('ActivityLoginFundPrizeTableData', {
  activityId: number,
  dayIndex: number,
  prize: drops,
}) {}

export class ActivityRandomPrizeTableData extends table('ActivityRandomPrizeTableData', {
  activityID: number,
  /** Prizes granted once the recharge reaches condRechargeNum. */
  prizeNum: number,
  /** Recharge needed for this step. */
  condRechargeNum: number,
  cost: drops,
  prizeID: number,
  maxItemCount: number,
  maxItemIcon: text,
  /** The previous step's threshold; progress runs from it to condRechargeNum. */
  CondRechargeLastNum: number,
}) {}

export class ActivityRechargeExpRewardTableData extends table('ActivityRechargeExpRewardTableData', {
  activityID: number,
  rewardID: number,
  /** Growth points needed. */
  needExpNum: number,
  prize: drops,
}) {}

export class ActivityRechargeExpTableData extends table('ActivityRechargeExpTableData', {
  activityID: number,
  /** Row of RechargeTableData. */
  rechargeID: number,
  /** Growth points the recharge gives. */
  expNum: number,
  rewardID: drops,
}) {}

export class ActivityRechargeRondomChooseTableData extends table('ActivityRechargeRondomChooseTableData', {
  /** Activity id. */
  id: key,
  /** Row of RechargeTableData. */
  rechargeID: number,
  prize: list(ActivityRechargeRondomChoosePrize),
  /** Seconds: recharging is refused once the activity has at most this much time left. */
  limitTime: number,
}) {}

export class ActivityTotalDayRechargeTableData extends table('ActivityTotalDayRechargeTableData', {
  activityID: number,
  dayID: number,
  rechargeID: number,
  dropID: number,
  dropIDs: ints,
}) {}

export class ActivityTotalGivePrizeTableData extends table('ActivityTotalGivePrizeTableData', {
  id: key,
  type: number,
  /** With param2, names the exchange offer whose items count as opened. */
  param1: number,
  /** See param1. */
  param2: number,
  /** Items to open per reward; the rewards due are the count opened divided by this, rounded down. */
  num: number,
  prize: drops,
  /** Title image of the panel. */
  titleUrl: text,
  iconUrl: text,
}) {}

export class ActivityTotalRechargeTableData extends table('ActivityTotalRechargeTableData', {
  /** Sent with the claim. */
  id: number,
  activityID: number,
  type: number,
  /** What must be spent, in hundredths. */
  rechargeNum: number,
  prize: drops,
}) {}

export class ActivityBattleGiveDiamondTableData extends table('ActivityBattleGiveDiamondTableData', {
  activityID: number,
  days: number,
  rechargeGroupID: number,
}) {}
