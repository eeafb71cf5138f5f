import { UI_ViewDuelMatchTask } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityDuelMatchTaskTableData } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { duelScenes } from '../scenes'
import { VoDuelMatchControl } from '../vos/VoDuelMatchControl'

export class DuelMatchTaskControl extends EventPage<UI_ViewDuelMatchTask> {
  static readonly getInstance = single(() => new DuelMatchTaskControl(UI_ViewDuelMatchTask, duelScenes.tasks))

  protected override draw(): void {
    const { state, end } = VoDuelMatchControl.getInstance().checkCurrentTimeInfo(this.activity)
    const ids = ActivityDuelMatchTaskTableData.getData(this.activityID)?.taskVec ?? []
    showTasks(
      this.view.m_list_tasks,
      ids.flatMap(id => VOTaskControl.getInstance().getVOTaskById(id) ?? []),
      state !== 'battle',
    )
    this.redrawAt(end)
  }
}
