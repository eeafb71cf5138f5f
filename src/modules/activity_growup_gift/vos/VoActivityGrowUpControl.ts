import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { PTCL_S_Activity_SyncActivityRechargeExpInfo } from '@/modules/protocol/activitygrowup'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ActivityGrowUpTableDataUtils as tables } from '@/modules/utils/funds'
import type {
  ActivityRechargeExpRewardTableData,
  ActivityRechargeExpTableData,
} from '@/staticdata/activityRecharges'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'

/** The growth points of each activity, its packs and its milestones. */
export class VoActivityGrowUpControl extends ActivityRecords<PTCL_S_Activity_SyncActivityRechargeExpInfo> {
  static readonly getInstance = single(() => new VoActivityGrowUpControl())

  pointsOf(activityID: number): number {
    return this.recordOf(activityID)?.nExp ?? 0
  }

  /** With each pack bought once on every day that is left. */
  pointsInReach({ m_atyID, daysToCome }: VOActivityInfo): number {
    return this.getRechargeRewardData(m_atyID).reduce((sum, { rechargeID, expNum }) => {
      const isGone = RechargeControl.getInstance().isSoldOut(RechargeTableData.getData(rechargeID)!)
      return sum + expNum * (daysToCome + Number(!isGone))
    }, this.pointsOf(m_atyID))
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
