/*
 * Answers questions about activity matches, guesses, duels, prizes and cash events from rows of
 * static tables. Helpers from shapes build the lookup functions once, as constants or static
 * fields; callers pass an activity or similar ID and get a row, a list or a single number. The
 * methods keep no state and need no order of calls. Two of the maximum lookups read the last row
 * of a list, so they depend on the order of the table.
 */
import { setting } from '@/modules/utils/setting'
import {
  ActivityDuelMatchRewardTableData,
  ActivityHuntingMatchPrizeTableData,
  ActivityLimitChallengePrizeTableData,
  ActivityMatchGuessingTableData,
  ActivityMirrorArenaPrizeTableData,
  ActivityTotalWinPrizeTableData,
  ActivityTotalWinTableData,
} from '@/staticdata/activityMatches'
import {
  ActivityBenedictionRechargeTableData,
  ActivityBenedictionTableData,
} from '@/staticdata/activityStages'
import { QQNewYearCashActivityTableData, QQNewYearCashWithdrawalActivityTableData } from '@/staticdata/events'
import { CSVDuelMatchFigthPlayer } from '@/staticdata/matches'
import { guessPayout } from './guessPayout'
import { firstWith, greatest, lastOf, listBy, mapOf, rowBy, rowsBy, spanning } from './shapes'

const guesses = mapOf(ActivityMatchGuessingTableData, 'subActivityID')

export class ActivityMatchGuessingTableDataUtils {
  /** From sub-activity to row. */
  static get tabledata() {
    return guesses()
  }

  static getData(subActivityId: number): ActivityMatchGuessingTableData | undefined {
    return guesses().getObj(subActivityId)
  }

  static getDataByPosId(position: number): ActivityMatchGuessingTableData | undefined {
    // Stops at the first row that lists the position, so if two rows share one, the earlier wins.
    return guesses().values.find(row => row.posId.includes(position))
  }

  /**
   * Takes a number as well as a boolean: 0 counts as lost, 1 as won. It doesn't use this, so it
   * can be passed on as a plain function.
   */
  static getGuessEndValue(won: boolean | number, percent: number, stake: number): number {
    return guessPayout(!!won, percent, stake, setting)
  }
}

export class CSVDuelMatchFigthPlayerUtils {
  static readonly getDataByIdAndLevel = rowBy(CSVDuelMatchFigthPlayer, 'evilId', 'level')
}

export class ActivityDuelMatchRewardTableDataUtils {
  static readonly getRewardsByActivityID = listBy(ActivityDuelMatchRewardTableData, 'activityId')

  static getMaxTimes(activityId: number): number {
    // Reads the last row rather than comparing all, so the rows must rise in battleTimes; without
    // rows the answer is 0.
    return lastOf(ActivityDuelMatchRewardTableDataUtils.getRewardsByActivityID(activityId))?.battleTimes ?? 0
  }
}

export class ActivityTotalWinTableDataUtils {
  static readonly getDataByActivityId = rowBy(ActivityTotalWinTableData, 'activityID')
}

const winPrizes = listBy(ActivityTotalWinPrizeTableData, 'activityID')

export class ActivityTotalWinPrizeTableDataUtils {
  static getDataByActivityId(activityId: number): ActivityTotalWinPrizeTableData[] {
    // A fresh array, so a caller may sort or cut it without touching the list that the lookup
    // handed out.
    return [...winPrizes(activityId)]
  }
}

const arenaPrizes = listBy(ActivityMirrorArenaPrizeTableData, 'activityID')

export class ActivityMirrorArenaPrizeTableDataUtils {
  /** The prize of a win count, which counts at most as high as there are rows. */
  static getDataByIDAndWinNum(
    activityId: number,
    wins: number,
  ): ActivityMirrorArenaPrizeTableData | undefined {
    const rows = arenaPrizes(activityId)
    // With 3 rows, 10 wins count as 3, while 2 wins stay 2.
    const counted = Math.min(wins, rows.length)
    const last = lastOf(rows)
    // When no row spans the count, the last row serves if its winNum is at least that count: for a
    // count of 3, a last winNum of 3 will do, but 2 gives undefined.
    return spanning(rows, 'winNum', counted) ?? (last && counted <= last.winNum ? last : undefined)
  }

  static getMaxWinNum(activityId: number): number {
    return lastOf(arenaPrizes(activityId))?.winNum ?? 0
  }
}

export class ActivityLimitChallengePrizeTableDataUtils {
  static readonly getLimitChallengePrizeList = rowsBy(ActivityLimitChallengePrizeTableData, 'activityID')

  static getLimitChallengePrizeByIndex(
    activityId: number,
    wins: number,
  ): ActivityLimitChallengePrizeTableData | undefined {
    const rows = ActivityLimitChallengePrizeTableDataUtils.getLimitChallengePrizeList(activityId)
    return firstWith(rows, 'winNum', wins)
  }
}

export class ActivityHuntingMatchPrizeTableDataUtils {
  static readonly getHuntingMatchPrize = rowsBy(ActivityHuntingMatchPrizeTableData, 'activityID')

  static getHuntingMatchMaxScore(activityId: number): number | undefined {
    const rows = ActivityHuntingMatchPrizeTableDataUtils.getHuntingMatchPrize(activityId)
    // An activity without a list gives undefined here, not the 0 of getMaxTimes and getMaxWinNum.
    return rows && greatest(rows, 'maxScore')
  }
}

export class ActivityBenedictionTableDataUtils {
  static readonly getDataByActivityId = rowBy(ActivityBenedictionTableData, 'activityID')
}

export class ActivityBenedictionRechargeTableDataUtils {
  static readonly getDataByActivityId = rowBy(ActivityBenedictionRechargeTableData, 'activityID')
}

export class QQNewYearCashActivityTableDataUtils {
  static readonly getListByActivity = rowsBy(QQNewYearCashActivityTableData, 'activityid')
}

export class QQNewYearCashWithdrawalActivityTableDataUtils {
  /**
   * Despite its name this gives one row, found by activity first and withdrawal number second.
   */
  static readonly getListByActivityAndNum = rowBy(
    QQNewYearCashWithdrawalActivityTableData,
    'activityid',
    'withdrawalnum',
  )
}
