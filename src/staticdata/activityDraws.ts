import { ActivityWishingPoolPrize, DropItem, drops } from './cells'
import { flag, ints, key, list, number, one, text, word } from './columns'
import { table } from './table'

// Draw activities: bingo, blind box, treasure, raffle, wishing pool.

export class ActivityBingoLuckDrawBingoPositionTableData extends table(
  'ActivityBingoLuckDrawBingoPositionTableData',
  {
    activityID: number,
    /** Bingo line id, sent when the line's prize is claimed. */
    postionID: number,
    receivePositions: ints,
  },
) {}

export class ActivityBingoLuckDrawBingoPrizeTableData extends table(
  'ActivityBingoLuckDrawBingoPrizeTableData',
  {
    activityID: number,
    round: number,
    prizeID: number,
    weight: number,
    prizes: drops,
  },
) {}

export class ActivityBingoLuckDrawTableData extends table('ActivityBingoLuckDrawTableData', {
  id: key,
  /** Number of claimable bingo prizes at which the board shows its refresh state. */
  limitBingoPrizeNum: number,
  /** Draws allowed per day. */
  dayCommonNum: number,
  /** The first entry is the price of one draw. */
  commonCost: drops,
  endDel: drops,
  endBingoPrizeMail: number,
  endTotalLuckDrawNumPrizeMail: number,
}) {}

export class ActivityBingoLuckDrawTotalNumPrizeTableData extends table(
  'ActivityBingoLuckDrawTotalNumPrizeTableData',
  {
    activityID: number,
    prizeID: number,
    /** Total draws needed. */
    condTotalDrawNum: number,
    prizes: drops,
  },
) {}

/** By show id, the showID of a blind-box prize record. */
export class ActivityBlindBoxPrizeClientTableData extends table('ActivityBlindBoxPrizeClientTableData', {
  showID: key,
  isSpecial: number,
  smallIcon: text,
  /** Figure image. */
  figureIcon: text,
  /** Figure name, shown unchanged, not through the word table. */
  figureName: text,
}) {}

export class ActivityBlindBoxTableData extends table('ActivityBlindBoxTableData', {
  activityId: number,
  position: number,
}) {}

export class ActivityBraveTreasureDrawNumPrizeTableData extends table(
  'ActivityBraveTreasureDrawNumPrizeTableData',
  {
    activityID: number,
    drawNum: number,
    prize: drops,
    info: text,
  },
) {}

export class ActivityBraveTreasurePoolTableData extends table('ActivityBraveTreasurePoolTableData', {
  activityId: number,
  groupId: number,
  /** Odds of the group in hundredths of a percent; shown only when above 0. */
  rate: number,
  /** Icon of the prize group. */
  groupIcon: text,
  info: text,
  /**
   * The group's item; when its dropID is 0 the word of a non-empty desc is shown instead of an item tip.
   */
  dropItem: one(DropItem),
  desc: word,
  order: number,
  /** Grand-prize group. */
  isGrand: flag,
}) {}

export class ActivityBraveTreasureTableData extends table('ActivityBraveTreasureTableData', {
  activityID: number,
  /** Draws made at once; rows for 1 and 5 are asked for. */
  drawNum: number,
  /** The first entry is the price of those draws. */
  cost: drops,
}) {}

export class ActivityLuckDrawGroupTableData extends table('ActivityLuckDrawGroupTableData', {
  activityID: number,
  group: number,
  /** The panel shows the player's luck value over this number. */
  protectNum: number,
  probability: number,
  addProbabilityNum: number,
  addProbability: number,
  pool: number,
  clearGroup: ints,
  isGrandPrize: number,
  skinType: number,
  info: text,
}) {}

export class ActivityLuckDrawPoolTableData extends table('ActivityLuckDrawPoolTableData', {
  pool: number,
  weight: number,
  dropType: number,
  dropID: number,
  dropNum: number,
  info: text,
}) {}

export class ActivityLuckDrawRebateTableData extends table('ActivityLuckDrawRebateTableData', {
  id: number,
  activityID: number,
  need: number,
  drop: drops,
  next: number,
}) {}

export class ActivityLuckDrawTypeTableData extends table('ActivityLuckDrawTypeTableData', {
  activityID: number,
  type: number,
  /** The first entry is the price shown for drawing again. */
  cost: drops,
  drawNum: number,
  mold: number,
  dayDrawNum: number,
  dailyFreeNum: number,
  weekFreeNum: number,
}) {}

export class ActivityLuckRafflePoolTableData extends table('ActivityLuckRafflePoolTableData', {
  luckRafflePoolID: number,
  prizeID: number,
  raffleTotalNum: number,
  prizeNum: number,
  weight: number,
  prize: drops,
}) {}

export class ActivityLuckRaffleTableData extends table('ActivityLuckRaffleTableData', {
  /** Activity id. */
  id: key,
  raffleCost: drops,
  /** The first entry is the price of a make-up raffle. */
  replenishCost: drops,
  /** Raffles per day. */
  dayNum: number,
  cdTime: number,
  /** LuckRafflePoolID of the prize rows of ActivityLuckRafflePoolTableData. */
  luckRafflePoolID: number,
  mailID: number,
}) {}

export class ActivityLuckRaffleTotalNumTableData extends table('ActivityLuckRaffleTotalNumTableData', {
  activityID: number,
  /** Total raffles needed; progress runs from the previous row's value. */
  totalNum: number,
  prize: drops,
  /** The row is shown as the special item. */
  grandPrize: flag,
}) {}

export class ActivityWishingPoolTableData extends table('ActivityWishingPoolTableData', {
  activityid: number,
  roundNum: number,
  prize: list(ActivityWishingPoolPrize),
  finalRewardType: number,
  param: number,
  /** Count shown with the final reward. */
  finalRewardNum: number,
  costItem: drops,
  choosePool: drops,
  cardNumLabel: text,
  costItemID: number,
  rewardLeveInfo: word,
  chooseBoxNumber: number,
  prizeReward: list(ActivityWishingPoolPrize),
}) {}

export class ActivityBingoLuckDrawCommonPrizeTableData extends table(
  'ActivityBingoLuckDrawCommonPrizeTableData',
  {
    activityID: number,
    round: number,
    prizeID: number,
    prizes: drops,
  },
) {}
