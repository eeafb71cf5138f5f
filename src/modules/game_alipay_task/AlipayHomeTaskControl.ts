import { PanelControl } from '@/common/scene/PanelControl'
import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { word } from '@/globals/word'
import { UI_ViewAlipayHomeTask } from '@/guicode/viewuicode/game_alipay_task'
import { MeControl } from '@/modules/me_data/MeControl'
import { showDrops } from '@/modules/panels/drops'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { single } from '@/utils/single'
import { AlipayHomeTaskTipControl } from './AlipayHomeTaskTipControl'
import { getAlipayHomeTask, queryAlipayHomeTaskStage, SENT_TO_ADD } from './homeTask'
import { alipayScenes } from './scenes'

const isAdded = (): boolean => !!MeControl.getInstance().voRole.isHomePageTask

/** A prize for putting the game on the host's home page. */
export class AlipayHomeTaskControl extends PanelControl<UI_ViewAlipayHomeTask> {
  static readonly getInstance = single(
    () => new AlipayHomeTaskControl(UI_ViewAlipayHomeTask, alipayScenes.task),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'ALIPAYHOMETASK_UPDATE')
    this.hear(browser, 'visibilitychange', queryAlipayHomeTaskStage)
    queryAlipayHomeTaskStage()
  }

  protected override draw(): void {
    // Only now: if the session ends before the host has answered, the next one asks again.
    if (isAdded()) storage.setItem(SENT_TO_ADD, '')
    this.view.c_stage.pageIf('added', isAdded())
    this.view.m_btn_ensure.title = word(isAdded() ? 'alipay_task_claim' : 'alipay_task_add')
    showDrops(this.view.m_list_awards, getAlipayHomeTask()?.tableData.prizeID ?? [])
  }

  private confirm(): void {
    const task = getAlipayHomeTask()
    if (!isAdded()) return void AlipayHomeTaskTipControl.getInstance().scene.showScene()
    this.hideScene()
    if (task) ServiceTask.getInstance().requestC_Role_TakeTask(task.id)
  }
}
