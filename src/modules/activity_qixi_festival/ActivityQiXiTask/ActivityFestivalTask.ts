import { UI_ViewFestivalTask } from '@/guicode/viewuicode/activity_qixi_festival'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { chainHeads, tasksOf } from '@/modules/activitys/tasks'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { qixiScenes } from '../scenes'

/** The festival's tasks: of each chain the step that is under way. */
export class ActivityFestivalTask extends EventPage<UI_ViewFestivalTask> {
  static readonly getInstance = single(() => new ActivityFestivalTask(UI_ViewFestivalTask, qixiScenes.tasks))

  protected override draw(): void {
    showTasks(this.view.m_item_task, chainHeads(tasksOf(this.activityID)))
    fitToList(this.view, this.view.m_item_task)
  }
}
