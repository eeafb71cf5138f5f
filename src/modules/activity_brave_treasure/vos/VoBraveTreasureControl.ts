import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { PTCL_S_Activity_BraveTreasure_SyncData as Sync } from '@/modules/protocol/activity'
import { ActivityBraveTreasureTableDataUtils } from '@/modules/utils/draws'
import { single } from '@/utils/single'

/** How far the player is in each event that draws from prize groups: the brave treasure and the turntable. */
export class VoBraveTreasureControl extends ActivityRecords<Sync, Sync, 'NOTICES'> {
  static readonly getInstance = single(() => new VoBraveTreasureControl())

  totalTimes(activityID: number): number {
    return this.recordOf(activityID)?.totalTimes ?? 0
  }

  freeLeft({ m_atyID, m_activityTableData: row }: VOActivityInfo): number {
    const data = this.recordOf(m_atyID)
    return data ? Math.max(0, row.param1 - data.freeTimes) : 0
  }

  /** The draws since a group came last. */
  luckOf(activityID: number, group: number): number {
    return this.recordOf(activityID)?.protectList.getObj(group) ?? 0
  }

  milestones(activityID: number): Milestone[] {
    const taken = this.recordOf(activityID)?.drawNumPrize
    const rows = ActivityBraveTreasureTableDataUtils.getDrawPrizeArray(activityID) ?? []
    return milestonesOf(
      this.totalTimes(activityID),
      rows.map(({ drawNum, prize }) => ({
        need: drawNum,
        prize,
        isTaken: taken?.getObj(drawNum)?.isReceive,
      })),
    )
  }

  hasFreeDraw(activity: VOActivityInfo): boolean {
    return this.freeLeft(activity) > 0 && VideoAdControl.getInstance().isReady
  }
}
