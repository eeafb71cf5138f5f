import { PanelControl } from '@/common/scene/PanelControl'
import { browser } from '@/engine/browser'
import { UI_ViewAlipayHomeTaskTip } from '@/guicode/viewuicode/game_alipay_task'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendLogin } from '@/modules/protocol/login'
import { single } from '@/utils/single'
import { alipayScenes } from './scenes'

/** Tells how it is done, and leads to the host's game centre. */
export class AlipayHomeTaskTipControl extends PanelControl<UI_ViewAlipayHomeTaskTip> {
  static readonly getInstance = single(
    () => new AlipayHomeTaskTipControl(UI_ViewAlipayHomeTaskTip, alipayScenes.tip),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      this.hideScene()
      browser.on('visibilitychange', this, this.queryAlipayHomeTaskStage)
      PlatformSdkControl.getInstance().openAlipayGameCenter()
    })
  }

  /** The player is back from there: the server asks the host whether they have done it. */
  private queryAlipayHomeTaskStage(): void {
    if (!browser.isVisible) return
    browser.offAllCaller(this)
    SendLogin.__cs__p_role_queryzfbhomepage({})
  }
}
