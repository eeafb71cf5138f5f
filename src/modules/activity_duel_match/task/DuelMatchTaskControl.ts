import { UI_ViewDuelMatchTask } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { withWay } from '@/modules/activitys/kit/taskList'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { isOutOfReach } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityDuelMatchTaskTableData } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { duelScenes } from '../scenes'
import { VoDuelMatchControl } from '../vos/VoDuelMatchControl'

export class DuelMatchTaskControl extends EventPage<UI_ViewDuelMatchTask> {
  static readonly getInstance = single(() => new DuelMatchTaskControl(UI_ViewDuelMatchTask, duelScenes.tasks))

  protected override draw(): void {
    const store = VoDuelMatchControl.getInstance()
    const ids = ActivityDuelMatchTaskTableData.getData(this.activityID)?.taskVec ?? []
    const tasks = VOTaskControl.getInstance().tasksWith(ids)
    const duelsToCome = store.duelsToCome(this.activity)
    const shown = tasks.map(task => ({ ...withWay(task), isOver: isOutOfReach(task, duelsToCome) }))
    this.view.m_list_tasks.fill(inTaskOrder(shown), showTask)
    fitToList(this.view, this.view.m_list_tasks)
    this.redrawAt(store.checkCurrentTimeInfo(this.activity).end)
  }
}
