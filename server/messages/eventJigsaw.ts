import { activity } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import { ActivityLayerTaskTableData } from '@/staticdata/activityLayers'
import { onEvents } from '../events/course'
import { joined } from '../events/joined'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runOf } from '../events/runs'
import type { Feature } from '../features'
import { claimOne } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { taskOf } from '../tasks'

// Layers of tasks. When all of a layer are taken it has a prize, and after that the next layer's tasks pay.

const progress = keptForRun('layers of tasks', () => ({ layer: 1, isTaken: false }), 'by its kind')

const layerOf = (run: Run, layer: number) =>
  rowsIn(run, ActivityLayerTaskTableData).find(row => row.taskLayer === layer)

function dataOf(role: Role, run: Run) {
  const { layer, isTaken } = progress(role, run)
  return { activityID: run.id, currLayer: layer, isRecieveLayerPrize: isTaken }
}

const layerPrize = (role: Role, run: Run) => {
  const mine = progress(role, run)
  const { tasks, prizes } = layerOf(run, mine.layer)!
  const isFilled = tasks.every(id => taskOf(role, id)?.taskState === TaskState.taken)
  return {
    prizes: isFilled ? [{ key: mine.layer, prize: prizes }] : [],
    taken: {
      includes: () => mine.isTaken,
      push() {
        if (layerOf(run, mine.layer + 1)) mine.layer++
        else mine.isTaken = true
      },
    },
  }
}

onEvents('LAYER_TASK', { reached: layerPrize })

const messages = answeringIn('LAYER_TASK', activity, {
  __cs__p_activity_getlayertaskdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivelayertasklayerprize(_, role, run) {
    const rewards = claimOne(role, layerPrize(role, run), progress(role, run).layer)
    if (typeof rewards === 'number') return refused(rewards)
    tell(role, activity.Activity_GetLayerTaskData, dataOf(role, run))
    return { rewards }
  },
})

export const feature: Feature = {
  messages,
  withholdsPrize(role, { id }) {
    const row = rowsOf(ActivityLayerTaskTableData).find(({ tasks }) => tasks.includes(id))
    const round = row && joined(role)[row.activityID]
    return !!row && !(round && row.taskLayer <= progress(role, runOf(row.activityID, round)).layer)
  },
}
