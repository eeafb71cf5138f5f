/*
 * Lists one task for each chain, with its progress, its claim and whether it is out of reach. The
 * battles still to come are counted once for all tasks and decide what can no longer be finished.
 */
import { UI_ViewGodAndDevilTask } from '@/guicode/viewuicode/activity_god_and_devil'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { isOutOfReach, shownTask } from '@/modules/task/shownTask'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { single } from '@/utils/single'
import { godScenes } from '../scenes'
import { VoActivityGodAndDemonControl } from '../vos/VoActivityGodAndDemonControl'
import { getVecTaskData } from './godTasks'

/** One tap claims all of its tasks that are finished. */
export class GodVSDemonTaskControl extends EventPage<UI_ViewGodAndDevilTask> {
  static readonly getInstance = single(
    () => new GodVSDemonTaskControl(UI_ViewGodAndDevilTask, godScenes.tasks),
  )

  protected override draw(): void {
    const store = VoActivityGodAndDemonControl.getInstance()
    const battlesToCome = store.battlesToCome(this.activity)
    // The fields below come after the spread, so they win over any of the same name in the shown
    // task.
    const tasks = getVecTaskData().map(task => ({
      ...shownTask(task),
      isOver: isOutOfReach(task, battlesToCome),
      claim: () => ServiceTask.getInstance().requestC_Role_TakeTask(task.id, false, true),
    }))
    this.view.m_list_task.fill(inTaskOrder(tasks), showTask)
    fitToList(this.view, this.view.m_list_task)
    // The count of battles drops to 0 when the challenge ends, so the list must be drawn again at
    // that moment.
    this.redrawAt(store.checkBattleState(this.activity).end)
  }
}
