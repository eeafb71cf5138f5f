import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { PTCL_S_Activity_SyncActivityRechargeExpInfo } from '@/modules/protocol/activitygrowup'
import { ActivityGrowUpTableDataUtils as tables } from '@/modules/utils/funds'
import type {
  ActivityRechargeExpRewardTableData,
  ActivityRechargeExpTableData,
} from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

/** The growth points of each activity, its packs and its milestones. */
export class VoActivityGrowUpControl extends ActivityRecords<PTCL_S_Activity_SyncActivityRechargeExpInfo> {
  static readonly getInstance = single(() => new VoActivityGrowUpControl())

  pointsOf(activityID: number): number {
    return this.recordOf(activityID)?.nExp ?? 0
  }

  getRechargeRewardData(activityID: number): ActivityRechargeExpTableData[] {
    const ids = this.recordOf(activityID)?.rechargeInfo ?? []
    return ids.flatMap(id => tables.getActivityRechargeExpData(activityID, id) ?? [])
  }

  getActivityRechargeTabDataByID(activityID: number): readonly ActivityRechargeExpRewardTableData[] {
    return tables.getActivityRechargeList(activityID) ?? []
  }

  milestones(activityID: number): Milestone[] {
    const claimed = this.recordOf(activityID)?.data
    return milestonesOf(
      this.pointsOf(activityID),
      this.getActivityRechargeTabDataByID(activityID).map(({ needExpNum: need, prize, rewardID }) => ({
        need,
        prize,
        isTaken: claimed?.getObj(rewardID),
      })),
    )
  }
}
