import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { isTooLate, shownTask } from '@/modules/task/shownTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ActivityTaskJumpControl } from '../panel_activitys/ActivityTaskJumpControl'
import { VOActivityControl } from '../vos/VOActivityControl'

const endOf = ({ tableData }: VOTask): number =>
  VOActivityControl.getInstance().getVOActivityInfo(tableData.activityID)?.endTime ?? Number.POSITIVE_INFINITY

export function withWay(task: VOTask): ShownTask {
  const jumps = ActivityTaskJumpControl.getInstance()
  const { tableData: row } = task
  return {
    ...shownTask(task),
    isOver: isTooLate(task, endOf(task)),
    go: jumps.hasWay(row) ? () => jumps.jumpToWay(row) : undefined,
  }
}

/** `showTasks(view.m_list_task, chainHeads(tasksOf(this.activityID)))`. */
export const showTasks = (list: UIList<UI_ItemTask>, tasks: readonly VOTask[]): void =>
  list.fill(inTaskOrder(tasks.map(withWay)), showTask)
