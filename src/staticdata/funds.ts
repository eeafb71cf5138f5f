import { drops, StructRandRechargeCondition, StructRandRechargeRefreshTime } from './cells'
import { flag, ints, key, list, number, real, text } from './columns'
import { table } from './table'

// Recharge events, funds and sign-in.

export class MonthSignPrizeTableData extends table('MonthSignPrizeTableData', {
  turn: number,
  day: number,
  prize: drops,
  /** Drop id of an extra prize shown with the day, 0 for none. */
  extDrop: number,
  allowRepair: flag,
}) {}

export class MonthSignSumPrizeTableData extends table('MonthSignSumPrizeTableData', {
  month: number,
  /** Sign-in count. */
  sum: number,
  prize: drops,
  bgUrl: text,
}) {}

export class MonthSignTableData extends table('MonthSignTableData', {
  id: number,
  /** The n-th make-up sign-in costs the n-th drop, every later one the last drop. */
  repairCost: drops,
  /** Make-up sign-ins allowed. */
  maxRepairTimes: number,
}) {}

export class MultipleFundsButtonClientTableData extends table('MultipleFundsButtonClientTableData', {
  id: number,
  btnAreaIndex: number,
  btnName: text,
  url: text,
  openType: number,
  openNum: number,
  /** Has no effect: all funds stand on the page's one ground. */
  bgIconUrl: text,
}) {}

export class NewFirstRechargeGroupTableData extends table('NewFirstRechargeGroupTableData', {
  activityID: number,
  /** Key of RechargeTableData. */
  rechargeID: number,
  groupID: ints,
  rechargeType: number,
}) {}

export class NewFirstRechargeTableData extends table('NewFirstRechargeTableData', {
  index: number,
  groupID: number,
  activityID: number,
  condRechargeTime: number,
  prize: drops,
}) {}

export class NewGrowthFundGroupTableData extends table('NewGrowthFundGroupTableData', {
  activityID: number,
  groupID: number,
  rechargeID: number,
  open: number,
}) {}

export class NewGrowthFundTableData extends table('NewGrowthFundTableData', {
  index: number,
  groupID: number,
  activityID: number,
  condLevel: number,
  condScore: number,
  condRound: number,
  condRoguelikeID: number,
  prize: drops,
  compensates: drops,
  condType: number,
}) {}

export class RandRechargeGroupTableData extends table('RandRechargeGroupTableData', {
  id: number,
  refreshNum: number,
  IsNowRepeat: flag,
  historyNoRefreshNum: number,
  refreshTime: list(StructRandRechargeRefreshTime),
  dayHandRefreshNum: number,
  handRefreshCD: number,
}) {}

export class RandRechargeTableData extends table('RandRechargeTableData', {
  /** Key of RechargeTableData. */
  id: number,
  group: number,
  weight: number,
  totalNum: number,
  minScore: number,
  maxScore: number,
  /** Purchases allowed before the offer is over. */
  buyNum: number,
  refreshBuyNum: number,
  dayRefreshBuyNum: number,
  replaceCondition: drops,
  replaceID: number,
  noOwnCondition: list(StructRandRechargeCondition),
  upCondition: list(StructRandRechargeCondition),
}) {}

/** By flash-sale group id. */
export class SeasonMaxScoreRechargeGroupTableData extends table('SeasonMaxScoreRechargeGroupTableData', {
  id: key,
  limitTime: number,
  nextFinishGroupId: number,
  nextGroupId: number,
  /** Client id given to the group's entry. */
  client: number,
}) {}

export class SecKillRechargeGroupTableData extends table('SecKillRechargeGroupTableData', {
  groupID: number,
  watchItemID: ints,
  condItemID: number,
  type: number,
  /** Client id given to the group's entries. */
  clientID: number,
}) {}

export class SecKillRechargeTableData extends table('SecKillRechargeTableData', {
  bagID: number,
  condItemID: number,
  condItemNum: number,
  condLevel: number,
  condLastBagID: number,
  condScore: number,
  condHeroLevel: number,
  rechargeID: number,
  refreshTime: number,
  bagType: number,
  icon_small: text,
  wakeful_icon: text,
  /** 1, 2 or 3 chooses the offer's background and its place in the sort order. */
  skill_type: number,
  /** 0 for none; offers whose first rows share a non-zero value are shown together. */
  combine_group: number,
}) {}

/** By round of the event. */
export class SevenDayLegendTableData extends table('SevenDayLegendTableData', {
  id: key,
  rechargeIds: ints,
  dropIds: ints,
  companionDropId: number,
  companionDropWeight: number,
  /** Offered ahead of the pool built from itemType and itemQuality. */
  choosePool: drops,
  /** Item type of the selectable pool. */
  itemType: number,
  /** Qualities of the selectable pool. */
  itemQuality: ints,
  /** Item ids left out of the selectable pool. */
  exclude: ints,
  guaranteedTimes: number,
  rewards: drops,
  probability: ints,
}) {}

export class TotalSignInTableData extends table('TotalSignInTableData', {
  index: number,
  day: number,
  prizeID: number,
  extraPrizeID: number,
  showPicture: text,
  scale: real,
  tipsPicture: text,
  dayicon: text,
}) {}
