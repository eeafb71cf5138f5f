import type { Drop } from '@/modules/item_datas/itemKinds'
import { canBeDone } from '@/modules/task/canBeDone'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { listBy } from '@/modules/utils/shapes'
import { TaskTableData } from '@/staticdata/home'

const rowsOfActivity = listBy(TaskTableData, 'activityID')

/** The tasks that the player has of an activity, without those that can't be done here. */
export const tasksOf = (activityID: number): VOTask[] =>
  rowsOfActivity(activityID).flatMap(row => {
    const task = VOTaskControl.getInstance().getVOTaskById(row.id)
    return task && (canBeDone(row) || task.state !== TaskState.open) ? task : []
  })

/** One task of each chain: the one in progress. Of a chain that is done the last one stays, unless it is not wanted. */
export function chainHeads(tasks: readonly VOTask[], keepsDone = true): VOTask[] {
  const ids = new Set(tasks.map(({ id }) => id))
  const isTaken = ({ state }: VOTask): boolean => state === TaskState.taken
  const waiting = new Set(tasks.flatMap(task => (isTaken(task) ? [] : task.tableData.nextTask)))
  const isPassed = (task: VOTask): boolean =>
    isTaken(task) && (!keepsDone || task.tableData.nextTask.some(id => ids.has(id)))
  return tasks.filter(task => !waiting.has(task.id) && !isPassed(task))
}

/** What its finished tasks bring. */
export const taskPrizes = (activityID: number): Drop[] => duePrizesIn(tasksOf(activityID))

/** Whether some of it waits in a finished task. Whoever lacks it is led there before any is sold to them. */
export const waitsInTasks = (activityID: number, itemID: number): boolean =>
  taskPrizes(activityID).some(({ dropID }) => dropID === itemID)

/** For red points. */
export const hasFinishedTask = (activityID: number): boolean =>
  tasksOf(activityID).some(({ state }) => state === TaskState.finished)
