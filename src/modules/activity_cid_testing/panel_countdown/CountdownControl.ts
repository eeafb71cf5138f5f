import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewCountdown } from '@/guicode/viewuicode/activity_cid_testing'
import { OfflineAlertControl } from '@/modules/alert/panel_normal_alert/OfflineAlertControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { cidScenes } from '../scenes'
import { CD_PROTECT_UNDER_AGE } from '../vos/VOCidTesting'

const secondsLeft = (): number => GameCDControl.getInstance().getVOCDTime(CD_PROTECT_UNDER_AGE).leftSecond

/** Tells a minor how long they may still play. When no time is left, closing it logs them out. */
export class CountdownControl extends PanelControl<UI_ViewCountdown> {
  static readonly getInstance = single(() => new CountdownControl(UI_ViewCountdown, cidScenes.countdown))

  private m_alert_txt = ''

  openScene(text: string): void {
    this.m_alert_txt = text
    if (this.isOnStage) this.redraw()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    for (const button of [this.view.m_btn_ok, this.view.m_btn_close]) button.onClick(this, this.dismiss)
  }

  override updateOnShow(): void {
    this.watch(GameCDControl.getInstance(), CD_PROTECT_UNDER_AGE)
  }

  protected override draw(): void {
    const left = secondsLeft()
    this.view.m_txt_info.text = this.m_alert_txt
    this.view.m_txt_time.text = left > 0 ? TimeUtils.formater4(left) : word('ant_minute', 0)
  }

  private dismiss(): void {
    this.hideScene()
    if (secondsLeft() > 0) return
    OfflineAlertControl.getInstance().hideScene()
    LoginControl.getInstance().logOut()
    go.exit()
  }
}
