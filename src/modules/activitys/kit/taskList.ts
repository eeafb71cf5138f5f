import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ActivityTaskJumpControl } from '../panel_activitys/ActivityTaskJumpControl'
import { VOActivityControl } from '../vos/VOActivityControl'

/** Asks the player to come on so many days. */
const DAYS_PLAYED = 'task_aim_come'

/** More days are missing than its event has left. */
function isTooLate({ tableData: { activityID, info, info2 }, fenzi, fenmu }: VOTask): boolean {
  const { daysToCome = fenmu } = VOActivityControl.getInstance().getVOActivityInfo(activityID) ?? {}
  return (info2 || info) === DAYS_PLAYED && fenmu - fenzi > daysToCome
}

export function withWay(task: VOTask): ShownTask {
  const jumps = ActivityTaskJumpControl.getInstance()
  const { tableData: row } = task
  return {
    ...shownTask(task),
    isOver: isTooLate(task),
    go: jumps.hasWay(row) ? () => jumps.jumpToWay(row) : undefined,
  }
}

/** `showTasks(view.m_list_task, chainHeads(tasksOf(this.activityID)))`. */
export function showTasks(list: UIList<UI_ItemTask>, tasks: readonly VOTask[], isOver = false): void {
  const shown = tasks.map(withWay).map(task => ({ ...task, isOver: isOver || task.isOver }))
  list.fill(inTaskOrder(shown), showTask)
}
