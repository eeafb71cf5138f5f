import { drops, StructActivityDayTask } from './cells'
import { flag, ints, key, list, number, text, texts, word, words } from './columns'
import { table } from './table'

// What all activities share.

/** By gear id. */
export class ActivityCardGroupInfoTableData extends table('ActivityCardGroupInfoTableData', {
  id: key,
  /** Star rating shown on the gear's info panel. */
  difficulty: number,
  /** Key of the description. */
  cardgroupInfo: word,
  /** Key of the gear's title, used in place of the recharge row's name when the gear has a row here. */
  activityName: word,
}) {}

export class ActivityCommonInfoTableData extends table('ActivityCommonInfoTableData', {
  /** Activity id. */
  id: number,
  type: number,
  remark: text,
  /** Copied into every info line. */
  showType: number,
  /** Title image of the panel. */
  activityNameUrl: text,
  /** One word key per info line, filled with the panel's arguments. */
  activityInfo: words,
  /** One icon image per info line. */
  activityIconUrl: texts,
  /** One title image per info line; the panel shows as many lines as this list has entries. */
  activityTitleUrl: texts,
}) {}

/** By exchange group id, as an activity row's param1 gives it. */
export class ActivityExchangeGroupTableData extends table('ActivityExchangeGroupTableData', {
  activityID: number,
  groupID: key,
  /** exchangeID values of ActivityExchangeTableData, in display order. */
  exchangeIDs: ints,
}) {}

export class ActivityExchangeTableData extends table('ActivityExchangeTableData', {
  activityID: number,
  exchangeID: number,
  /** 1: paid with commonCost. */
  costType: number,
  commonCost: drops,
  /** What one exchange gives. */
  exchangeItem: drops,
  /** Exchanges allowed in all, 0 for no limit. */
  conditionTotleNum: number,
  /** Exchanges allowed per day, 0 for no limit. */
  conditionDayNum: number,
  /** Lowest role level, 0 for none. */
  conditionLevel: number,
  conditionVipLevel: number,
  /** Exchanges allowed per week, 0 for no limit. */
  conditionWeekNum: number,
  /** Lowest king-league season level. */
  conditionKingsLeagueLevel: number,
  icon: text,
}) {}

/** By activity client type. */
export class ActivityInfoTableData extends table('ActivityInfoTableData', {
  /** Activity client type. */
  id: key,
  /** Icon of the hub entry. */
  icon: text,
  /** Hub entries are sorted by it, ascending. */
  order: number,
  /** Hub group: the hub lists only entries of its current group. */
  showGroupType: number,
  anniversarycelebration: number,
  /** Hub background shown while the entry is selected. */
  img_bg: text,
  /** 1 hides the entry in the WeChat mini-game host. */
  wechat_Little_Game: number,
  /** 1 hides it in the QQ mini-game host. */
  qq_Little_Game: number,
  /** 1 hides it in the native runtime host. */
  domesticAPP: number,
  /** 1 hides it in the QQ host on iOS, that is when the QQ platform value is 2. */
  qq_Little_Game_IOS: number,
  /** 1 hides it in the OPPO host. */
  oppo_Little_Game: number,
  /** 1 hides it in the vivo host. */
  vivo_Little_Game: number,
  /** 1 hides it in the Huawei host. */
  hw_Little_Game: number,
  /** 1 hides it in the Douyin/Toutiao host. */
  tt_Little_Game: number,
  /** 1 hides it in the Alipay host. */
  zfb_little_game: number,
  /** 1 hides it in overseas builds. */
  overseas: number,
  /** 1 hides it on channels that forbid sharing. */
  platform_forbid_share: number,
}) {}

/** By gear id. */
export class ActivityRechargeGearTableData extends table('ActivityRechargeGearTableData', {
  /** Gear id. */
  id: key,
  autoReceive: flag,
  /** Row of RechargeTableData; 0 for a gear that is not bought with money. */
  rechargeID: number,
  /** Purchases allowed when clientType is 2. */
  rechargeNum: number,
  /** The first entry is the item price of a gear without rechargeID. */
  cost: drops,
  prize: drops,
  /** 2: rechargeNum purchases allowed; 1 and 3: one purchase. */
  clientType: number,
  /** The gear is listed only when the role's highest score is at least this. */
  showLimit: number,
  icon_bg: text,
  /** Picture of the label that the pack bears while it is new. */
  icon_title: text,
  icon_bargain: text,
  /** Has no effect: all packs have the same card. */
  icon_type_bg: text,
  icon_box_name: text,
  /** Key of the name shown when rechargeID is 0. */
  txt_recharge_name: word,
}) {}

export class ActivitySkinCommoniInfoTableData extends table('ActivitySkinCommoniInfoTableData', {
  activityID: number,
  /** Item id of the skin. */
  skinID: number,
  /** Odds weight used while the skin counts as time-limited. */
  time_probability: number,
  /** Odds weight used when the skin counts as permanent. */
  probability: number,
  quality: number,
  type: number,
}) {}

export class ActivityTaskTableData extends table('ActivityTaskTableData', {
  /** Activity id. */
  id: key,
  /** One entry per daily task of the activity. */
  dayTasks: list(StructActivityDayTask),
}) {}

export class ActivityTableData extends table('ActivityTableData', {
  id: key,
  type: number,
  activityTypeClient: number,
  group: number,
  condCreateDayBegin: number,
  condCreateDayEnd: number,
  summonerLv: number,
  condMaxScore: number,
  activityDeadline: number,
  order: number,
  preview: number,
  banpick: number,
  battleArrayGroup: number,
  extranceUrl: text,
  activityText: word,
  excLuckDrawNeed: drops,
  finishPrize: drops,
  param1: number,
  param2: number,
  param3: number,
  param4: number,
  param5: number,
  param6: number,
  param7: number,
  param8: number,
  paramVec1: ints,
  randomArenaFirstCost: drops,
  randomArenaSecondCost: drops,
  clearTaskID: ints,
  /** Tokens that each of a day's first victories brings. */
  winPrize: drops,
}) {}

export class ActivityFestivalPointsPrizeTableData extends table('ActivityFestivalPointsPrizeTableData', {
  activityID: number,
  score: number,
  prizeID: number,
  prize: drops,
}) {}
