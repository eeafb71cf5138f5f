import { activity } from '@/modules/protocol/activity'
import { herowaymsg } from '@/modules/protocol/herowaymsg'
import { TaskState } from '@/modules/task/taskKinds'
import { ActivityNewPlayerTableData } from '@/staticdata/activityStages'
import { NewPlayerTaskTableData } from '@/staticdata/home'
import { answering } from '../answering'
import { countOf } from '../bag'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid } from '../prizes'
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

const reached = (role: Role, run: Run) => ({
  prizes: rowsIn(run, ActivityNewPlayerTableData)
    .filter(({ points }) => points <= countOf(role, run.row.param1))
    .map(({ prizeIdx, prizes }) => ({ key: prizeIdx, prize: prizes })),
  taken: taken(role, run),
})

onEvents('NEWPLAYER', { reached })

const messages = [
  ...answeringIn('NEWPLAYER', activity, {
    __cs__p_activity_newplayer_getdata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_newplayer_receiveprize: ({ prizeID }, role, run) => ({
      prizeID,
      ...paid(role, reached(role, run), prizeID, () =>
        tell(role, activity.Activity_NewPlayer_GetData, dataOf(role, run)),
      ),
    }),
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
