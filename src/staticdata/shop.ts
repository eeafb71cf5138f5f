import {
  BossRewardOrderHeroGroup,
  drops,
  StructRewardOrderFinalRune,
  StructRewardOrderRune,
  StructRewardOrderUnlockHero,
  StructThemeBoxRewardItem,
} from './cells'
import { flag, ints, key, list, number, real, text, texts, word } from './columns'
import { table } from './table'

// What can be bought, and paid privileges.

export class BossRewardOrderHeroTableData extends table('BossRewardOrderHeroTableData', {
  id: number,
  heros: list(BossRewardOrderHeroGroup),
  runeGroup: number,
}) {}

/** By bounty boss id. */
export class BossRewardOrderInfoTableData extends table('BossRewardOrderInfoTableData', {
  id: key,
  groupID: number,
  /** The boss's hit points at the start of the fight, also its maximum. */
  maxHp: real,
  unlockHero: list(StructRewardOrderUnlockHero),
  killDropID: number,
  helpDropID: number,
  successKillDropID: number,
  successHelpDropID: number,
  failKillDropID: number,
  failHelpDropID: number,
  /** The boss id that the battle fights. */
  fightBossIDDouble: number,
  difficultyIndex: number,
  /** Picture used when the bounty is shared. */
  shareImageIndex: number,
}) {}

export class BossRewardOrderPrizeTableData extends table('BossRewardOrderPrizeTableData', {
  id: number,
  killNum: number,
  dropid: number,
}) {}

export class BossRewardOrderRuneTableData extends table('BossRewardOrderRuneTableData', {
  id: number,
  runes: list(StructRewardOrderRune),
  finalrunes: list(StructRewardOrderFinalRune),
}) {}

/** By shop entry id. */
export class MallClientTableData extends table('MallClientTableData', {
  id: key,
  /** Shop tab of the entry. */
  tab: number,
  exchangeIDs: number,
  exchangeIDs_1: number,
  /** Id of a RandShopTableData row. */
  randShopIDs: number,
  /** Recharge ids. */
  rechargeTableDataIDs: ints,
  groupID: number,
  extraType: number,
  yuekainfo: texts,
  vipCardinfo: texts,
  vipCardInfoIcon: text,
  /** The entry is listed only when the player's highest score is at least this; 0 always. */
  maxScore: number,
  exchangeID: number,
  order: number,
  activityID: number,
  activityTypeClient: number,
  /** A free exchange that takes a video. */
  adPrizeID: number,
}) {}

export class ModifyNameNumTableData extends table('ModifyNameNumTableData', {
  /** Rename count from which the cost applies. */
  id: number,
  /** The cost of the next rename. */
  cost: drops,
}) {}

/** By month card type. */
export class MonthCardPrivilegeTableData extends table('MonthCardPrivilegeTableData', {
  monthCardType: key,
  battleWinAddScore: drops,
  /** How many won battles a day get the extra score. */
  battleWinAddScoreNum: number,
  cooperationWatchADNum: number,
  cooperationGivePrizeNum: number,
  randShopType: ints,
  /** Extra random-shop refreshes a day. */
  randShopAddRefreshNum: number,
  randRechargeGroupID: ints,
  randRechargeAddRefreshNum: number,
  mysticRealmWeeklyRefreshNum: number,
  /** Extra daily power purchases in mythic plus. */
  mysticRealmDailyPowerBuyNum: number,
  mysticRealmPowerUpLimit: number,
  freeSupplySign: number,
  speedUpBattle: number,
  timeBoxOpenFree: number,
  /** Not 0: holding the card also opens the legend gem page. */
  legendGemOpen: number,
}) {}

/** By shop item id. */
export class RandShopItemTableData extends table('RandShopItemTableData', {
  id: key,
  group: number,
  /** The first drop is the price. */
  cost: drops,
  /** The first drop is the goods. */
  give: drops,
  buyNum: number,
  weight: number,
  repeatAddWeight: number,
  repeatDelWeight: number,
  minScore: number,
  maxScore: number,
  replaceReset: flag,
}) {}

/** By position id. */
export class RandShopPositionTableData extends table('RandShopPositionTableData', {
  id: key,
  group: number,
  replaceGroup: number,
  replaceNeedNum: number,
  conditionScore: number,
}) {}

/** By random shop id. */
export class RandShopTableData extends table('RandShopTableData', {
  id: key,
  name: text,
  /** The shop's position ids. */
  position: ints,
  IsDayRefresh: flag,
  IsBuyRefreshPosition: flag,
  /**
   * One line per refresh a day; the panel shows the refreshes left today out of the number of lines, both
   * raised by the luxury month card's randShopAddRefreshNum while that card is active.
   */
  dayCDRefreshNum: ints,
}) {}

/** By recharge id. */
export class RechargeTableData extends table('RechargeTableData', {
  id: key,
  info: text,
  /**
   * Price in hundredths of the currency: shown as money / 100 followed by "元", and as money / 10 platform
   * coins on the Douyin host under iOS.
   */
  money: number,
  /** Set, the product is always bought directly, without the offer to pay with recharge tickets. */
  isTicket: flag,
  /**
   * Recharge tickets that pay for the product; the offer shows when the player holds at least this many
   * of the item named by the configuration value "recharge_ticket_id".
   */
  ticketNum: number,
  firstPrize: drops,
  prize: drops,
  /** Purchases allowed in all. */
  limitMaxNum: number,
  /** Purchases allowed a day. */
  limitMaxDayNum: number,
  limitVipLevel: number,
  /**
   * 1 VIP card, 2 month card, 5 week card, 10 luxury month card, 13 lifetime card; a type-2 or type-10
   * row named by the returning-friends table is that event's card instead.
   */
  extraType: number,
  extraParam1: number,
  extraParam2: number,
  mailID: number,
  /** The product id on the QQ host. */
  qqgame_rechargeID: text,
  limitSeasonNum: number,
  limitWeekNum: number,
  limitMonthNum: number,
  name: word,
  icon: text,
  basePicture: text,
  /** Picture of the bargain label. */
  special_label: text,
  /** Picture of the "new" label, shown when not empty. */
  icon_title: text,
  /** Has no effect: all products have the same card. */
  icon_type_bg: text,
  /** Shown when not empty. */
  icon_box_name: text,
  /** Struck-out price in the unit of money, shown when above 0. */
  original_cost: number,
  /** 1: after the purchase the rewards pop up; otherwise the hint "recharge_success" shows. */
  isPopGeneral: number,
  /**
   * Bonus shown as "+" and the number, and added to the first reward when that reward is item 20 or 51
   * and the purchase is not the doubled first one.
   */
  first_show: number,
  /** Show the count label. */
  special_show: flag,
  /** Shown in the reward pop-up just before the reward at index extraPrizeIdx. */
  extraPrize: drops,
  extraPrizeIdx: number,
}) {}

/** By right value id. */
export class SpecialRightsValueTableData extends table('SpecialRightsValueTableData', {
  id: key,
  rights: number,
  /**
   * The count of the first drop is the bonus that the month-card panels show for a lifetime-card holder.
   */
  prize: drops,
}) {}

/** By theme box id. */
export class ThemeBoxBuyExtraTableData extends table('ThemeBoxBuyExtraTableData', {
  id: key,
  privilegetype: number,
  time: number,
  /** The reward of the bought privilege, shown in the reward pop-up. */
  prize: drops,
  /** Picture of the reward bubble, hidden once the box is recharged. */
  bubble_icon: text,
}) {}

export class ThemeBoxLevelTableData extends table('ThemeBoxLevelTableData', {
  boxID: number,
  boxLevel: number,
  maxExp: number,
  upCost: drops,
  /** Seconds after the box's start from which the level's prize opens. */
  prizeBeginTime: number,
  prize: drops,
  rechargePrize: drops,
  showPrizeIcon: text,
  /** The next-level reward bubble shows these two pictures and is hidden when both are empty. */
  showPrizeWord: text,
}) {}

/** By theme box id. */
export class ThemeBoxTableData extends table('ThemeBoxTableData', {
  id: key,
  beginTime: number,
  lastTime: number,
  expType: number,
  extraExp: number,
  extraExpUnit: number,
  extraPrize: drops,
  extraID: number,
  virtualItemId: number,
  /** Background picture. */
  themebg: text,
  /** Background of the privilege panel. */
  themebgCharge: text,
  /** Item id of the emote shown and played on the privilege panel; 0 none. */
  phizId: number,
  reward: drops,
  freeRewardItem: drops,
  /** The free list of the privilege panel. */
  specialRewardItem: list(StructThemeBoxRewardItem),
  /** Its reward list. */
  allRewardItem: list(StructThemeBoxRewardItem),
  /** The reward list once the privilege is bought. */
  superRewardItem: list(StructThemeBoxRewardItem),
  /** Title picture. */
  titalUrl: text,
}) {}

/** By position id. */
export class TimeLockBoxPositionTableData extends table('TimeLockBoxPositionTableData', {
  id: key,
  conditionLevel: number,
}) {}

export class TotalWatchADBoxTableData extends table('TotalWatchADBoxTableData', {
  /** Cycle. */
  index: number,
  day: number,
  /** Videos to watch that day. */
  time: number,
  /** Drop id of the day's reward. */
  prizeID: number,
  /** Not 0: the day also has an extra prize, which the claim request asks for. */
  extraPrizeId: number,
  /** Picture of the reward, in the slot of its item type. */
  showPicture: text,
  scale: real,
  tipsPicture: text,
  dayicon: text,
}) {}

/** By VIP level. */
export class VipTableData extends table('VipTableData', {
  id: key,
  maxExp: number,
  rights: ints,
  gift: number,
  buyType: number,
  cost: drops,
  vipTitleUrl: text,
}) {}

/** By boss group id. */
export class BossRewardOrderGroupTableData extends table('BossRewardOrderGroupTableData', {
  id: key,
  bossIcon: text,
}) {}

/** By advertisement source id. */
export class TotalWatchADBoxInfoClientTableData extends table('TotalWatchADBoxInfoClientTableData', {
  id: key,
  info: word,
}) {}

export class FightAdditionalPrizeTableData extends table('FightAdditionalPrizeTableData', {
  id: number,
  dayNum: number,
  prizeID: number,
}) {}
