import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { DayGift } from '@/modules/activitys/kit/dayGifts'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { type PTCL_S_Activity_SyncActivityOldRoleBackData, SendActivity } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityOldRoleBackPrizeTableDataUtils } from '@/modules/utils/signIn'
import { single } from '@/utils/single'
import { COMEBACK_TASKS } from './comeback'

/** The gifts that a returning player has claimed. */
export class VoRegressionControl extends ActivityRecords<PTCL_S_Activity_SyncActivityOldRoleBackData> {
  static readonly getInstance = single(() => new VoRegressionControl())

  giftsOf({ m_atyID: activityID, day: today }: VOActivityInfo): DayGift[] {
    const rows = ActivityOldRoleBackPrizeTableDataUtils.getActivityOldRoleBackPrizeDataByID(activityID) ?? []
    return rows.map(({ days, prize }) => ({
      day: days,
      prize,
      state:
        today < days
          ? 'not open'
          : this.recordOf(activityID)?.prizeData.containsKey(days)
            ? 'claimed'
            : 'claim',
      take: () => SendActivity.__cs__p_activity_receiveactivityoldrolebackprize({ activityID, days }),
    }))
  }

  /** Once the last day's gift is taken, it calls no more. */
  checkRedPoint(activity: VOActivityInfo): boolean {
    const gifts = this.giftsOf(activity)
    return gifts.at(-1)?.state !== 'claimed' && gifts.some(({ state }) => state === 'claim')
  }

  /** A day's gift finishes the task of that day. */
  receiveSyncActivityOldRoleBackData(reply: PTCL_S_Activity_SyncActivityOldRoleBackData): void {
    this.take(reply)
    const tasks = VOTaskControl.getInstance().getTaskListByClientType(COMEBACK_TASKS)
    for (const day of reply.prizeData.keys) {
      const task = tasks.find(
        ({ tableData, state }) => tableData.finishParam1 === day && state !== TaskState.taken,
      )
      if (task?.state === TaskState.open)
        ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(task.fenmu, task.id)
    }
  }
}
