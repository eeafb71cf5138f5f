import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { PTCL_S_Acticity_AccumulateRechargeRankList_SyncRechargeData as Told } from '@/modules/protocol/activity'
import { listBy } from '@/modules/utils/shapes'
import { ActivityAccumulateRechargeRankListPrizeTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

export const tiersOf = listBy(ActivityAccumulateRechargeRankListPrizeTableData, 'activityID')

/** What the player has spent in each ranking, and the tiers that this opens. Amounts are in hundredths. */
export class VoAnniRechargeRankControl extends ActivityRecords<Told> {
  static readonly getInstance = single(() => new VoAnniRechargeRankControl())

  totalOf(activityID: number): number {
    return this.recordOf(activityID)?.rechargeNum ?? 0
  }

  milestones(activityID: number): Milestone[] {
    const received = this.recordOf(activityID)?.prize
    return milestonesOf(
      this.totalOf(activityID),
      tiersOf(activityID).map(({ rechargeNum: need, prize, prizeID }) => ({
        need,
        prize,
        isTaken: received?.getObj(prizeID)?.isReceive,
      })),
    )
  }
}
