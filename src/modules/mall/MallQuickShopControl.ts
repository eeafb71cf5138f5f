import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewMallQuickShop } from '@/guicode/viewuicode/game_mall'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { MallClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { mallScenes } from './scenes'
import { productWares, showWare } from './shelves/wares'

const DIAMOND_ROW = 8

/** Offers diamonds to whoever has run short of them, and closes when some are bought. */
export class MallQuickShopControl extends PanelControl<UI_ViewMallQuickShop> {
  static readonly getInstance = single(
    () => new MallQuickShopControl(UI_ViewMallQuickShop, mallScenes.quickShop),
  )

  override updateOnShow(): void {
    this.hear(RechargeResultControl.getInstance(), RechargeResultControl.EVENT_PAID, this.hideScene)
  }

  protected override draw(): void {
    const wares = productWares(MallClientTableData.getData(DIAMOND_ROW)?.rechargeTableDataIDs ?? [])
    this.view.m_list_diamond.fill(wares, (cell, ware) => showWare(cell, ware, this))
  }
}
