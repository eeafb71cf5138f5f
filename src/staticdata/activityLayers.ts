import { drops, StructLayerDrawLayerInfo, StructLayerRewardItem, StructRandShopInfo } from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// Layered activities and the random shop.

export class ActivityLayerDrawImportantPrize extends table('ActivityLayerDrawImportantPrize', {
  /** Activity id of the treasure hunt whose grand prizes the rows list. */
  clientActivityID: number,
  round: number,
  roundPrize: drops,
}) {}

export class ActivityLayerDrawProtectTableData extends table('ActivityLayerDrawProtectTableData', {
  id: number,
  protectNum: number,
  probability: number,
  addProbabilityNum: number,
  addProbability: number,
  layer: number,
}) {}

export class ActivityLayerDrawTableData extends table('ActivityLayerDrawTableData', {
  activityID: number,
  /** Layer number of the treasure hunt. */
  round: number,
  /** Prize pool of each stop of the layer. */
  layerInfo: list(StructLayerDrawLayerInfo),
  costItem: drops,
  /** Reward for clearing the layer. */
  roundPrize: drops,
  /** Drop id whose first item is added to the layer's reward preview. */
  companionDropId: number,
}) {}

export class ActivityLayerPosLuckDrawChooseBoxTableData extends table(
  'ActivityLayerPosLuckDrawChooseBoxTableData',
  {
    id: key,
    /**
     * The first entry is the item and count that open the choice box; the panel shows the count held over
     * the count needed.
     */
    cost: drops,
    heroQuality: ints,
    excludeItems: ints,
    extChoise: drops,
  },
) {}

export class ActivityLayerPosLuckDrawLayerPrizeTableData extends table(
  'ActivityLayerPosLuckDrawLayerPrizeTableData',
  {
    activityID: number,
    layer: number,
    prizeID: number,
    prize: drops,
    isGrandPrize: flag,
    weightBase: number,
    weightParam: number,
    weightMin: number,
    weightMax: number,
  },
) {}

export class ActivityLayerPosLuckDrawLayerTableData extends table('ActivityLayerPosLuckDrawLayerTableData', {
  activityID: number,
  layer: number,
  /** The first entry is shown as the layer's draw price. */
  cost: drops,
  /** The layer's rewards. */
  rewardItemDrop: list(StructLayerRewardItem),
  /** The layer's grand prizes; a reward with the same dropID and dropType is marked as grand. */
  obtainDropItem: drops,
  /** Key of the layer's name. */
  floorName: word,
  stageRewardData: drops,
  /** Rewards that the train activity's tip panel shows for the layer. */
  showRewardData: drops,
}) {}

export class ActivityLayerTaskTableData extends table('ActivityLayerTaskTableData', {
  activityID: number,
  taskLayer: number,
  /** Task ids of the layer's pieces. */
  tasks: ints,
  preTasks: ints,
  /** The first entry is shown as the layer's prize. */
  prizes: drops,
  /** Skeleton animation played on each piece, by position. */
  bones: ints,
  /** Background image of the layer. */
  bgUrl: text,
  /** Shows the layer's tip. */
  show_info: flag,
}) {}

/** By prize id. */
export class ActivityLuckyTroupePrizeTableData extends table('ActivityLuckyTroupePrizeTableData', {
  /** Prize id. */
  id: key,
  group: number,
  weight: number,
  /** 1: the special reward. */
  finish: number,
  /** Drop id whose first item is the shown reward. */
  dropID: number,
  info: text,
}) {}

export class ActivityLuckyTroupeStagePrizeTableData extends table('ActivityLuckyTroupeStagePrizeTableData', {
  prizeid: number,
  activityid: number,
  /** Draws needed for the stage reward. */
  count: number,
  prize: drops,
}) {}

export class ActivityLuckyTroupeTableData extends table('ActivityLuckyTroupeTableData', {
  activityid: number,
  round: number,
  /** Cost group of the activity's draws. */
  roundGroup: number,
  specialPrizeIndex: number,
  specialPrizePos: number,
}) {}

/** By shop item id, the shopID of a shop slot sent by the server. */
export class ActivityRandShopPrizeTableData extends table('ActivityRandShopPrizeTableData', {
  id: key,
  weight: number,
  /** Price, one or two entries. */
  cost: drops,
  /** The first entry is the goods shown. */
  prize: drops,
}) {}

export class ActivityRandShopTableData extends table('ActivityRandShopTableData', {
  /** Activity id. */
  id: key,
  /** Shop refreshes per day. */
  dayRefreshNum: number,
}) {}

export class ActivityRandShopTypeTableData extends table('ActivityRandShopTypeTableData', {
  activityID: number,
  type: number,
  level: number,
  randNum: number,
  shopInfo: list(StructRandShopInfo),
  /** Rewards that the shop's help page lists for the row. */
  showAddReward: drops,
}) {}

export class ActivityLuckyTroupeSpecialPrizeTableData extends table(
  'ActivityLuckyTroupeSpecialPrizeTableData',
  {
    id: number,
    activityid: number,
    num: number,
    condRound: number,
  },
) {}

export class ActivityLuckyTroupeRoundTableData extends table('ActivityLuckyTroupeRoundTableData', {
  roundGroup: number,
  indexID: number,
  cost: drops,
}) {}

export class ActivityRandShopLevelTableData extends table('ActivityRandShopLevelTableData', {
  id: number,
  exp: number,
}) {
  /**
   * The exp of the next row, set by the lookup of the random shop's level when it reads the whole table;
   * the last row keeps the default.
   */
  expMax = 999999999
}
