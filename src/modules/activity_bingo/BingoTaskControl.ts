import { UI_ViewBingoTask } from '@/guicode/viewuicode/activity_bingo'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { chainHeads, tasksOf } from '@/modules/activitys/tasks'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { bingoScenes } from './scenes'

/** The tasks that bring balls. */
export class BingoTaskControl extends EventPage<UI_ViewBingoTask> {
  static readonly getInstance = single(() => new BingoTaskControl(UI_ViewBingoTask, bingoScenes.tasks))

  protected override draw(): void {
    const tasks = chainHeads(tasksOf(this.activityID))
    showTasks(
      this.view.m_list_task,
      tasks.sort((a, b) => a.tableData.order - b.tableData.order),
    )
    fitToList(this.view, this.view.m_list_task)
  }
}
