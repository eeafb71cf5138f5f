import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewAdRefreshTask } from '@/guicode/viewuicode/game_task'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { single } from '@/utils/single'
import { taskScenes } from '../scenes'
import { TaskState } from '../taskKinds'
import { ServiceTask } from '../vo/ServiceTask'
import { VOTaskControl } from '../vo/VOTaskControl'

/** Swaps a task of chance after a video. It closes when that task is finished or gone. */
export class AdRefreshTaskControl extends PanelControl<UI_ViewAdRefreshTask> {
  static readonly getInstance = single(() => new AdRefreshTaskControl(UI_ViewAdRefreshTask, taskScenes.swap))

  private readonly store = VOTaskControl.getInstance()
  private taskID = 0

  showScene(taskID: number): void {
    this.taskID = taskID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { m_btn_ad } = this.view
    m_btn_ad.onClick(this, () => watchAd(VideoPlace.taskSwap, () => this.swap()))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'TASK_CHANGE')
  }

  protected override draw(): void {
    if (this.store.getVOTaskById(this.taskID)?.state !== TaskState.open) this.hideScene()
  }

  private swap(): void {
    const task = this.store.getVOTaskById(this.taskID)
    if (task) ServiceTask.getInstance().requestC_Role_ReplaceRandTask(task.randTaskIndex)
    this.hideScene()
  }
}
