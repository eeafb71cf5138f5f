import { PanelControl } from '@/common/scene/PanelControl'
import { storage } from '@/engine/Storage'
import { UI_ViewAlipayHomeTaskTip } from '@/guicode/viewuicode/game_alipay_task'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { single } from '@/utils/single'
import { SENT_TO_ADD } from './homeTask'
import { alipayScenes } from './scenes'

/** Tells how it is done, and leads to the host's game centre. */
export class AlipayHomeTaskTipControl extends PanelControl<UI_ViewAlipayHomeTaskTip> {
  static readonly getInstance = single(
    () => new AlipayHomeTaskTipControl(UI_ViewAlipayHomeTaskTip, alipayScenes.tip),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      this.hideScene()
      storage.setItem(SENT_TO_ADD, '1')
      PlatformSdkControl.getInstance().openAlipayGameCenter()
    })
  }
}
