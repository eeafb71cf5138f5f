/*
 * Joins the server's record of an activity with the static tables, the task list and the items the
 * player owns. Days, score and prizes are worked out at each call and not kept, so a caller sees
 * the state of that moment. Until a record has come, day 1 counts as today and no prize as taken.
 */
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { type PTCL_S_Activity_NewPlayer_GetData, SendActivity } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityNewPlayerTaskTableDataUtils } from '@/modules/utils/activities'
import { listBy } from '@/modules/utils/shapes'
import { ActivityNewPlayerTableData } from '@/staticdata/activityStages'
import { single } from '@/utils/single'

export interface WelcomeDay {
  readonly dayIndex: number
  readonly isOpen: boolean
  readonly tasks: readonly VOTask[]
  readonly isRed: boolean
}

const prizesOf = listBy(ActivityNewPlayerTableData, 'activityID')

/** A newcomer's first week: its days, and the prizes for its points. */
export class VoActivityCreateRoleControl extends ActivityRecords<PTCL_S_Activity_NewPlayer_GetData> {
  static readonly getInstance = single(() => new VoActivityCreateRoleControl())

  /**
   * The points are an item, named by `param1`, so the score is simply how many of it the player
   * has.
   */
  score({ m_activityTableData }: VOActivityInfo): number {
    return VOItemControl.getInstance().getCountByStaticId(m_activityTableData.param1)
  }

  daylist(activityID: number): WelcomeDay[] {
    const today = this.recordOf(activityID)?._data.dayIndex ?? 1
    return ActivityNewPlayerTaskTableDataUtils.getNewPlayerTasks(activityID).map(row => {
      const tasks = VOTaskControl.getInstance().tasksWith([...row.preTasks, ...row.tasks])
      // The mark depends on the tasks alone and not on whether the day is open.
      const isRed = tasks.some(({ state }) => state === TaskState.finished)
      return { dayIndex: row.dayIndex, isOpen: row.dayIndex <= today, tasks, isRed }
    })
  }

  /**
   * The page passes the score it is counting through; without one the real score decides, as for
   * the prizes that are due.
   */
  rewardlist(activity: VOActivityInfo, score = this.score(activity)): Milestone[] {
    const taken = this.recordOf(activity.m_atyID)?._data.gettedPrize
    return milestonesOf(
      score,
      prizesOf(activity.m_atyID).map(({ prizeIdx, points, prizes }) => ({
        need: points,
        prize: prizes,
        isTaken: taken?.getObj(prizeIdx),
      })),
    )
  }

  requestPrize(activityID: number, need: number): void {
    // A prize is found again by its points, so these must be unique within an activity, and `need`
    // must come from `rewardlist`.
    const prizeID = prizesOf(activityID).find(({ points }) => points === need)!.prizeIdx
    SendActivity.__cs__p_activity_newplayer_receiveprize({ activityID, prizeID })
  }
}
