import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRoundsVipBuy } from '@/guicode/viewuicode/game_patrol'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { patrolScenes } from './scenes'
import { VOPatrolControl } from './vos/VOPatrolControl'

const PRODUCT = 109

/** Sells the pass that doubles what the patrol finds. It closes when that is the player's. */
export class RoleRoundsVipBuyControl extends PanelControl<UI_ViewRoundsVipBuy> {
  static readonly getInstance = single(
    () => new RoleRoundsVipBuyControl(UI_ViewRoundsVipBuy, patrolScenes.vip),
  )

  private readonly store = VOPatrolControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy_vip.onClick(this, () => RechargeControl.getInstance().buy(PRODUCT))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'PATROL_CHANGE')
  }

  protected override draw(): void {
    if (this.store.patrolData.patrolVip) this.hideScene()
    else this.view.m_btn_buy_vip.title = priceText(RechargeTableData.getData(PRODUCT)!.money)
  }
}
