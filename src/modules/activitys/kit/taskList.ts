import { word } from '@/globals/word'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ActivityTaskJumpControl } from '../panel_activitys/ActivityTaskJumpControl'

export function shownTask({ id, fenzi, fenmu, state, tableData: row }: VOTask): ShownTask {
  const jumps = ActivityTaskJumpControl.getInstance()
  return {
    title: word(row.info, row.info3),
    count: fenzi,
    goal: fenmu,
    rewards: row.prizeID,
    isClaimed: state === TaskState.taken,
    claim: () => ServiceTask.getInstance().requestC_Role_TakeTask(id),
    go: jumps.hasWay(row) ? () => jumps.jumpToWay(row) : undefined,
  }
}

/** `showTasks(view.m_list_task, chainHeads(tasksOf(this.activityID)))`. */
export function showTasks(list: UIList<UI_ItemTask>, tasks: readonly VOTask[]): void {
  list.fill(inTaskOrder(tasks.map(shownTask)), showTask)
}
