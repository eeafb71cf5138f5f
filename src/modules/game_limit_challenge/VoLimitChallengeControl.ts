/*
 * Keeps the synced data of limit challenges by activity and turns it into prize steps. The static
 * tables are read by the same activity ID, so a caller needs nothing else to get at both.
 */
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { type Step, stepOf } from '@/modules/playassemble/steps'
import { PTCL_S_Activity_SyncLimitChallengeData } from '@/modules/protocol/activity'
import { ActivityLimitChallengePrizeTableDataUtils } from '@/modules/utils/matches'
import { rowBy } from '@/modules/utils/shapes'
import {
  ActivityLimitChallengeHeroTableData,
  ActivityLimitChallengeTableData,
} from '@/staticdata/activityMatches'
import { single } from '@/utils/single'

export const configOf = rowBy(ActivityLimitChallengeTableData, 'id')

/**
 * Only the first entry of heroIndex counts; an activity without a row looks up hero row 0 instead.
 */
export const featuredRowOf = (activityID: number) =>
  ActivityLimitChallengeHeroTableData.getData(configOf(activityID)?.heroIndex[0] ?? 0)

export class VoLimitChallengeControl extends ModeStore<PTCL_S_Activity_SyncLimitChallengeData> {
  static readonly getInstance = single(
    () => new VoLimitChallengeControl(PTCL_S_Activity_SyncLimitChallengeData),
  )

  /**
   * With 4 wins, the row for 3 wins gives stepOf the numbers 3 and 4. No prize list means no
   * steps.
   */
  stepsOf(activityID: number): Step[] {
    const { winNum, prize } = this.getData(activityID)
    return (ActivityLimitChallengePrizeTableDataUtils.getLimitChallengePrizeList(activityID) ?? []).map(row =>
      stepOf(row.winNum, row.winPrize, winNum, prize.getObj(row.winNum)?.isReceive),
    )
  }
}
