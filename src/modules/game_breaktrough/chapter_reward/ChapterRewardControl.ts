import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRoguelikeChapterReward } from '@/guicode/viewuicode/game_breaktrough'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { trialsScenes } from '../scenes'
import { TRIAL_TASKS } from '../trialRules'

/** The tasks of the chapters. */
export class ChapterRewardControl extends PanelControl<UI_ViewRoguelikeChapterReward> {
  static readonly getInstance = single(
    () => new ChapterRewardControl(UI_ViewRoguelikeChapterReward, trialsScenes.chapterReward),
  )

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    const tasks = VOTaskControl.getInstance().getTaskListByShowType(TRIAL_TASKS)
    this.view.m_list_task.fill(inTaskOrder(tasks.map(shownTask)), showTask)
    fitToList(this.view, this.view.m_list_task)
  }
}
