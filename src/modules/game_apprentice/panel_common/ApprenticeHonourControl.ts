/*
 * Lists the honour tasks in the order of the shared task helpers and leads on to the rewards for
 * an apprentice who stays away. The rows come from the task store, not from the apprentice store,
 * which is asked only about the button.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewApprenticeHonor } from '@/guicode/viewuicode/game_apprentice'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { ApprenticeTasks } from '../apprenticeRules'
import { apprenticeScenes } from '../scenes'
import { VoApprenticePageControl } from '../vos/VoApprenticePageControl'
import { ApprenticeLostTimeContorl } from './ApprenticeLostTimeContorl'

/** What a master earns with every apprentice who graduates. */
export class ApprenticeHonourControl extends PanelControl<UI_ViewApprenticeHonor> {
  static readonly getInstance = single(
    () => new ApprenticeHonourControl(UI_ViewApprenticeHonor, apprenticeScenes.honour),
  )

  private readonly tasks = VOTaskControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_lost_time.onClick(this, () => ApprenticeLostTimeContorl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    // Progress and claims show up as changes of the tasks, so this is the store to watch.
    this.watch(this.tasks, 'TASK_CHANGE')
  }

  protected override draw(): void {
    // With a limit of, say, 3 and 3 graduates, no apprentice can follow and the button goes. For a
    // player who isn't a master it stays, as `hasGraduatedAll` is false then.
    this.view.m_btn_lost_time.visible = !VoApprenticePageControl.getInstance().hasGraduatedAll
    this.view.m_list_task.fill(
      inTaskOrder(this.tasks.getTaskListByShowType(ApprenticeTasks.honour).map(shownTask)),
      showTask,
    )
    fitToList(this.view, this.view.m_list_task)
  }
}
