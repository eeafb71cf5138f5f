import { TaskShow, TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'

/** Of the tasks of each `order` the first that is not taken, or else the last. */
export function getVecTaskData(): VOTask[] {
  const shown = new Map<number, VOTask>()
  for (const task of VOTaskControl.getInstance().getTaskListByShowType(TaskShow.godVsDemon)) {
    const before = shown.get(task.tableData.order)
    if (!before || before.state === TaskState.taken) shown.set(task.tableData.order, task)
  }
  return [...shown.values()]
}

/** Whole chains may be done: then each link can be taken after the one before it. */
export const godTaskPrizes = () => VOTaskControl.getInstance().duePrizesOf(TaskShow.godVsDemon)

export const getGodVSDemonTaskRedPoint = (): boolean =>
  getVecTaskData().some(({ state }) => state === TaskState.finished)
