import { activity } from '@/modules/protocol/activity'
import { herowaymsg } from '@/modules/protocol/herowaymsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { TaskState } from '@/modules/task/taskKinds'
import { ActivityNewPlayerTableData } from '@/staticdata/activityStages'
import { NewPlayerTaskTableData } from '@/staticdata/home'
import { answering } from '../answering'
import { countOf, give } from '../bag'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { taskOf } from '../tasks'
import { mapOf } from '../wire'

// For newcomers: the prizes for the points that the first week's tasks bring, and how far the hero road is walked.

const taken = keptForRun('welcome prizes', (): number[] => [], 'by its kind')

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  _data: { dayIndex: run.day, gettedPrize: mapOf(taken(role, run).map(id => [id, true])) },
})

const earned = (role: Role, run: Run) =>
  rowsOf(ActivityNewPlayerTableData).filter(
    ({ activityID, prizeIdx, points }) =>
      activityID === run.id &&
      points <= countOf(role, run.row.param1) &&
      !taken(role, run).includes(prizeIdx),
  )

onEvents('NEWPLAYER', { ended: (role, run) => earned(role, run).flatMap(({ prizes }) => prizes) })

const messages = [
  ...answeringIn('NEWPLAYER', activity, {
    __cs__p_activity_newplayer_getdata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_newplayer_receiveprize({ prizeID }, role, run) {
      if (taken(role, run).includes(prizeID)) return refused(Refusal.taken)
      const rewards = earned(role, run).find(({ prizeIdx }) => prizeIdx === prizeID)?.prizes
      if (!rewards) return refused(Refusal.notReached)
      taken(role, run).push(prizeID)
      give(role, rewards)
      tell(role, activity.Activity_NewPlayer_GetData, dataOf(role, run))
      return { prizeID, rewards }
    },
  }),
  ...answering(herowaymsg, {
    __cs__p_role_syncnewplayertaskdata(_, { role }) {
      const walked = rowsOf(NewPlayerTaskTableData).filter(
        ({ endTaskID }) => taskOf(role, endTaskID)?.taskState === TaskState.taken,
      )
      return { _data: { dayIndex: walked.length + 1 } }
    },
  }),
]

export const feature: Feature = { messages }
