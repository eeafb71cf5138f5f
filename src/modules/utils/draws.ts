/*
 * Looks up prizes, costs and steps for the activities in which players draw: lucky draws, bingo,
 * layers, treasure, wishes, raffles and prizes for recharging. Lookups built at module level or as
 * static fields collect the rows by activity, pool, round or layer, and the methods then pick one
 * row from such a group. Nothing here keeps a player's progress, so callers pass in the round, the
 * draws or the recharge. What happens to a round outside the table differs: bingo and wishes fall
 * back to a last row or group, layers do not.
 */
import {
  ActivityBingoLuckDrawBingoPrizeTableData,
  ActivityBingoLuckDrawCommonPrizeTableData,
  ActivityBingoLuckDrawTotalNumPrizeTableData,
  ActivityBraveTreasureDrawNumPrizeTableData,
  ActivityBraveTreasurePoolTableData,
  ActivityBraveTreasureTableData,
  ActivityLuckDrawGroupTableData,
  ActivityLuckDrawPoolTableData,
  ActivityLuckRafflePoolTableData,
  ActivityLuckRaffleTotalNumTableData,
  ActivityWishingPoolTableData,
} from '@/staticdata/activityDraws'
import {
  ActivityLayerDrawImportantPrize,
  ActivityLayerDrawTableData,
  ActivityLayerPosLuckDrawLayerPrizeTableData,
  ActivityLayerPosLuckDrawLayerTableData,
  ActivityLayerTaskTableData,
} from '@/staticdata/activityLayers'
import { ActivityRandomPrizeTableData } from '@/staticdata/activityRecharges'
import type { HashMap } from '@/utils/HashMap'
import { firstWith, greatest, lastOf, listBy, mapsOf, rowBy, rowsBy } from './shapes'

export class ActivityLuckDrawGroupTableDataUtils {
  static readonly getGroupVec = rowsBy(ActivityLuckDrawGroupTableData, 'activityID')

  /**
   * The group number is unique only within an activity, so the rows are narrowed by activity
   * first.
   */
  static getGroupDataByID(activityId: number, group: number): ActivityLuckDrawGroupTableData | undefined {
    return firstWith(ActivityLuckDrawGroupTableDataUtils.getGroupVec(activityId), 'group', group)
  }

  static getDataByActivityIdAndType(
    activityId: number,
    skinType: number,
  ): ActivityLuckDrawGroupTableData | undefined {
    return firstWith(ActivityLuckDrawGroupTableDataUtils.getGroupVec(activityId), 'skinType', skinType)
  }
}

export class ActivityLuckDrawPoolTableDataUtils {
  /**
   * Keyed by the pool, not by the activity, unlike most lookups here.
   */
  static readonly getPoolPrize = rowsBy(ActivityLuckDrawPoolTableData, 'pool')
}

// --- bingo ---

const commonPrizes = mapsOf(ActivityBingoLuckDrawCommonPrizeTableData, 'activityID', 'round')
const bingoPrizes = mapsOf(ActivityBingoLuckDrawBingoPrizeTableData, 'activityID', 'round')

/** A round without prizes of its own has those of the activity's last one. */
function ofRound<Row>(rounds: HashMap<number, readonly Row[]> | undefined, round: number): readonly Row[] {
  // The last round is the one at the end of the map, not the one with the highest number. With
  // rounds 1 to 3 stored in that order, round 5 gets the prizes of round 3, and so would round 0.
  // An unknown activity gives an empty list.
  return rounds?.getObj(round) ?? lastOf(rounds?.values) ?? []
}

export class ActivityBingoTableDataUtils {
  static readonly getBingoLuckDrawTotalPrize = rowsBy(
    ActivityBingoLuckDrawTotalNumPrizeTableData,
    'activityID',
  )

  static getCommonAllRewards(
    activityId: number,
    round: number,
  ): readonly ActivityBingoLuckDrawCommonPrizeTableData[] {
    return ofRound(commonPrizes(activityId), round)
  }

  static getCommonTableData(
    activityId: number,
    round: number,
    prizeId: number,
  ): ActivityBingoLuckDrawCommonPrizeTableData | undefined {
    // Searches the list after the fallback, so a prize is also found for a round that borrows the
    // prizes of the last one.
    return firstWith(ActivityBingoTableDataUtils.getCommonAllRewards(activityId, round), 'prizeID', prizeId)
  }

  static getBingoAllRewards(
    activityId: number,
    round: number,
  ): readonly ActivityBingoLuckDrawBingoPrizeTableData[] {
    return ofRound(bingoPrizes(activityId), round)
  }

  static getBingoTableData(
    activityId: number,
    round: number,
    prizeId: number,
  ): ActivityBingoLuckDrawBingoPrizeTableData | undefined {
    return firstWith(ActivityBingoTableDataUtils.getBingoAllRewards(activityId, round), 'prizeID', prizeId)
  }

  /** The step that needs the most draws. */
  static getBingoLuckDrawMaxTotalTimes(
    activityId: number,
  ): ActivityBingoLuckDrawTotalNumPrizeTableData | undefined {
    const rows = ActivityBingoTableDataUtils.getBingoLuckDrawTotalPrize(activityId)
    // Finds the greatest number first and then the row that has it. A greatest number of 0 counts
    // as no step at all and gives undefined.
    const most = greatest(rows, 'condTotalDrawNum')
    return most ? firstWith(rows, 'condTotalDrawNum', most) : undefined
  }
}

// --- layers ---

const layerRows = rowsBy(ActivityLayerDrawTableData, 'activityID', 'round')

export class ActivityLayerDrawTableDataUtils {
  static readonly getAllDataByActivityID = rowsBy(ActivityLayerDrawTableData, 'activityID')
  /**
   * The important prizes are keyed by clientActivityID, a different column from the activityID of
   * the layers.
   */
  static readonly getImportDataByActivityID = rowsBy(ActivityLayerDrawImportantPrize, 'clientActivityID')

  static getDataByActivityID(activityId: number, round: number): ActivityLayerDrawTableData | undefined {
    // Several rows may share an activity and a round; the first stands for them. A round without
    // rows gives undefined.
    return layerRows(activityId, round)?.[0]
  }
}

const starLayers = listBy(ActivityLayerPosLuckDrawLayerTableData, 'activityID')
const starPrizes = listBy(ActivityLayerPosLuckDrawLayerPrizeTableData, 'activityID', 'layer')

export class ActivityLayerPosLuckTableDataUtils {
  static getActivityLayerPosLuckByID(activityId: number): ActivityLayerPosLuckDrawLayerTableData[] {
    // The copy lets a caller sort or cut the list without changing the shared one. The rows in it
    // are still the shared objects.
    return [...starLayers(activityId)]
  }

  static getActivityLayerPosLuckData(
    activityId: number,
    layer: number,
  ): ActivityLayerPosLuckDrawLayerTableData | undefined {
    return firstWith(starLayers(activityId), 'layer', layer)
  }

  static getActivityLayerPosLuckyPrizeDataByID(
    activityId: number,
    layer: number,
  ): ActivityLayerPosLuckDrawLayerPrizeTableData[] {
    // Copied for the same reason as the layers; the search for a single prize below reads the
    // shared list directly, since it changes nothing.
    return [...starPrizes(activityId, layer)]
  }

  static getActivityLayerPosLuckyPrizeData(
    activityId: number,
    layer: number,
    prizeId: number,
  ): ActivityLayerPosLuckDrawLayerPrizeTableData | undefined {
    return firstWith(starPrizes(activityId, layer), 'prizeID', prizeId)
  }
}

export class ActivityLayerTaskTableDataUtils {
  static readonly getDataByActivityID = rowsBy(ActivityLayerTaskTableData, 'activityID')

  static getDataByActivityIDAndLayer(
    activityId: number,
    layer: number,
  ): ActivityLayerTaskTableData | undefined {
    // A layer is expected to have one task row; of several, only the first is found.
    return firstWith(ActivityLayerTaskTableDataUtils.getDataByActivityID(activityId), 'taskLayer', layer)
  }
}

// --- treasure, wishes, raffle ---

const drawCosts = rowsBy(ActivityBraveTreasureTableData, 'activityID')

export class ActivityBraveTreasureTableDataUtils {
  static readonly getDrawPrizeArray = rowsBy(ActivityBraveTreasureDrawNumPrizeTableData, 'activityID')
  /**
   * The column names differ in case between these tables, activityId here and activityid for the
   * wishing pool, and each key has to match its own table.
   */
  static readonly getPoolGroupData = rowsBy(ActivityBraveTreasurePoolTableData, 'activityId')

  static getDrawCount(activityId: number, draws: number): ActivityBraveTreasureTableData | undefined {
    // Needs a row for exactly this number of draws; a number between two rows does not take the
    // nearest one.
    return firstWith(drawCosts(activityId), 'drawNum', draws)
  }
}

export class ActivityWishingPoolTableDataUtils {
  static readonly getWishingPoolByActivityID = rowsBy(ActivityWishingPoolTableData, 'activityid')

  /** The row of a round; rounds behind the last row have that one. */
  static getDataByActivityIDAndRound(
    activityId: number,
    round: number,
  ): ActivityWishingPoolTableData | undefined {
    const rows = ActivityWishingPoolTableDataUtils.getWishingPoolByActivityID(activityId)
    const last = lastOf(rows)
    // Only rounds beyond the last row fall back to it. If the last roundNum is 5, round 7 gets
    // that row, but a gap at round 3 gives undefined. This relies on the row with the highest
    // round standing last.
    return firstWith(rows, 'roundNum', round) ?? (last && round > last.roundNum ? last : undefined)
  }
}

export class ActivityLuckRaffleTableDataUtils {
  static readonly getLuckRaffleTotalTime = rowsBy(ActivityLuckRaffleTotalNumTableData, 'activityID')
  static readonly getLuckRafflePool = rowsBy(ActivityLuckRafflePoolTableData, 'luckRafflePoolID')
}

const randomPrizes = listBy(ActivityRandomPrizeTableData, 'activityID')

export class ActivityRandomPrizeTableDataUtils {
  static readonly getRandomPrizeTableData = rowBy(ActivityRandomPrizeTableData, 'activityID', 'prizeNum')

  static getPrizeNumLimit(activityId: number): number {
    // Counts the rows, while getPrizeNum reads the prizeNum column; the two agree at the top only
    // if prizeNum runs from 1 without gaps.
    return randomPrizes(activityId).length
  }

  static getCondRechargeMaxNum(activityId: number): number {
    return greatest(randomPrizes(activityId), 'condRechargeNum')
  }

  /** How many prizes so much recharge gives. */
  static getPrizeNum(activityId: number, recharge: number): number {
    // Keeps the rows whose condition is met, equality included, so their order does not matter.
    // With conditions 0, 50 and 100 for the prizes 1, 2 and 3, a recharge of 60 gives 2.
    const reached = randomPrizes(activityId).filter(row => row.condRechargeNum <= recharge)
    return greatest(reached, 'prizeNum')
  }

  static getPrizeNeedMoney(activityId: number): ActivityRandomPrizeTableData[] {
    // Leaves out the prizes that need no recharge. The filter makes a new list, so the caller may
    // reorder it.
    return randomPrizes(activityId).filter(row => row.condRechargeNum > 0)
  }
}
