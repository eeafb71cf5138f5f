/*
 * Lists the prizes for achievement points in a panel of their own. Each draw turns the phase tasks
 * into rows for the shared task display, puts them in order and fills the list. A change of tasks
 * is watched from the moment the panel is shown.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewTaskAchievementPhase } from '@/guicode/viewuicode/game_task'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { single } from '@/utils/single'
import { taskScenes } from '../scenes'
import { shownTask } from '../shownTask'
import { Achievement } from '../taskKinds'
import { VOTaskControl } from '../vo/VOTaskControl'

/** All prizes for achievement points. */
export class TaskAchievementPhaseControl extends PanelControl<UI_ViewTaskAchievementPhase> {
  static readonly getInstance = single(
    () => new TaskAchievementPhaseControl(UI_ViewTaskAchievementPhase, taskScenes.phases),
  )

  private readonly store = VOTaskControl.getInstance()

  override updateOnShow(): void {
    this.watch(this.store, 'TASK_CHANGE')
  }

  protected override draw(): void {
    // The title is replaced in a copy: a phase with a `fenmu` of 100 is named with that 100.
    const phases = this.store
      .getTaskListByClientType(Achievement.phase)
      .map(phase => ({ ...shownTask(phase), title: word('task_phase_title', phase.fenmu) }))
    this.view.m_list_phase.fill(inTaskOrder(phases), showTask)
    // Comes after the fill, so that the panel is fitted to the new rows.
    fitToList(this.view, this.view.m_list_phase)
  }
}
