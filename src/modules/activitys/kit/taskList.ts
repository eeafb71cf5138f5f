import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ActivityTaskJumpControl } from '../panel_activitys/ActivityTaskJumpControl'

export function withWay(task: VOTask): ShownTask {
  const jumps = ActivityTaskJumpControl.getInstance()
  const { tableData: row } = task
  return { ...shownTask(task), go: jumps.hasWay(row) ? () => jumps.jumpToWay(row) : undefined }
}

/** `showTasks(view.m_list_task, chainHeads(tasksOf(this.activityID)))`. */
export function showTasks(list: UIList<UI_ItemTask>, tasks: readonly VOTask[], isOver = false): void {
  list.fill(inTaskOrder(tasks.map(task => ({ ...withWay(task), isOver }))), showTask)
}
