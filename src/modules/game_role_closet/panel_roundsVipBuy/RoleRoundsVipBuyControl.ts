import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRoleRoundsVipBuy } from '@/guicode/viewuicode/game_role_closet'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { closetScenes } from '../scenes'

const ROUNDS_VIP = 109

/** Sells the patrol's VIP pass. */
export class RoleRoundsVipBuyControl extends PanelControl<UI_ViewRoleRoundsVipBuy> {
  static readonly getInstance = single(
    () => new RoleRoundsVipBuyControl(UI_ViewRoleRoundsVipBuy, closetScenes.roundsVip),
  )

  private isBought = false

  open(isBought: boolean): void {
    this.isBought = isBought
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy_vip.onClick(this, () => RechargeControl.getInstance().buy(ROUNDS_VIP))
  }

  protected override draw(): void {
    const { view } = this
    view.c_is_buy.pageIf('bought', this.isBought)
    view.m_btn_buy_vip.title = priceText(RechargeTableData.getData(ROUNDS_VIP)?.money ?? 0)
  }
}
