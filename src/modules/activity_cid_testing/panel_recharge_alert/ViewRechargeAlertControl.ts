import { PanelControl } from '@/common/scene/PanelControl'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewRechargeAlert } from '@/guicode/viewuicode/activity_cid_testing'
import { single } from '@/utils/single'
import { cidScenes } from '../scenes'
import { VOCidTesting } from '../vos/VOCidTesting'

/** Tells a minor why they can't pay, and what they may still spend this month. */
export class ViewRechargeAlertControl extends PanelControl<UI_ViewRechargeAlert> {
  static readonly getInstance = single(
    () => new ViewRechargeAlertControl(UI_ViewRechargeAlert, cidScenes.rechargeAlert),
  )

  private m_alert_txt = ''
  /** Yuan; nothing for whoever may not pay at all. */
  private m_reMounthAmount: number | undefined

  openScene(text: string, leftThisMonth?: number): void {
    this.m_alert_txt = text
    this.m_reMounthAmount = leftThisMonth
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ok.onClick(this, this.hideScene)
  }

  override updateOnHide(): void {
    if (browser.isConchApp && VOCidTesting.getInstance().isAgeUnknown) PageGlobals.PopUpSorbeFangChenMiPanel()
  }

  protected override draw(): void {
    const { view, m_reMounthAmount: left } = this
    view.m_txt_info.text = this.m_alert_txt
    view.m_txt_amount.text = word('recharge_price', left)
    view.c_recharge_type.pageIf('with the amount left this month', left !== undefined)
  }
}
