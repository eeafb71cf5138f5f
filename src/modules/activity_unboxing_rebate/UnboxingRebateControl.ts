import { UI_ViewUnboxingRebate } from '@/guicode/viewuicode/activity_unboxing_rebate'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { tasksOf } from '@/modules/activitys/tasks'
import { standBelow } from '@/modules/panels/standBelow'
import { TaskState } from '@/modules/task/taskKinds'
import { single } from '@/utils/single'
import { unboxingScenes } from './scenes'

/** Prizes for so many chests that were opened. */
export class UnboxingRebateControl extends EventPage<UI_ViewUnboxingRebate> {
  static readonly getInstance = single(
    () => new UnboxingRebateControl(UI_ViewUnboxingRebate, unboxingScenes.main),
  )

  protected override draw(): void {
    const { view } = this
    const { clientType } = this.activity
    view.c_variant.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    const tasks = tasksOf(this.activityID).sort((a, b) => a.fenmu - b.fenmu)
    view.m_txt_line.visible = tasks.some(({ state }) => state === TaskState.open)
    showTasks(view.m_list_task, tasks)
    standBelow(view.m_host, view.m_list_task)
  }
}
