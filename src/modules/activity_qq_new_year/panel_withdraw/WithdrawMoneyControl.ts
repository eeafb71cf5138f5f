/*
 * Shows the sum just withdrawn and offers to share it. Callers go through openScene, which sets
 * the amount before draw needs it.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewWithdrawMoney } from '@/guicode/viewuicode/activity_qq_new_year'
import { single } from '@/utils/single'
import { yuan } from '../cash'
import { newYearScenes } from '../scenes'
import { showOff } from '../showOff'

/** A withdrawal is worth telling friends about. */
export class WithdrawMoneyControl extends PanelControl<UI_ViewWithdrawMoney> {
  static readonly getInstance = single(
    () => new WithdrawMoneyControl(UI_ViewWithdrawMoney, newYearScenes.withdrawn),
  )

  /** Hundredths. */
  private amount = 0

  openScene(hundredths: number): void {
    this.amount = hundredths
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    // The handler is attached once but reads the amount at each click, so a later withdrawal
    // shares its own sum.
    this.view.m_btn_shard.onClick(this, () => showOff(this.amount))
  }

  protected override draw(): void {
    this.view.m_txt_money_num.text = yuan(this.amount)
  }
}
