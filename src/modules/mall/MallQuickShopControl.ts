/*
 * Fills a small list with ways to get diamonds: video gifts, then products for money. The list is
 * built anew on each draw from the advert state and the shop's table. Two signals, one for a
 * payment and one for an exchange, close the panel.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewMallQuickShop } from '@/guicode/viewuicode/game_mall'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { MallClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { VideoGift } from './mallTabs'
import { ShelfId } from './ShelfId'
import { mallScenes } from './scenes'
import { productWares, showWare, videoWares } from './shelves/wares'
import { VOExchangeControl } from './vo/VOExchangeControl'

/** Offers diamonds to whoever has run short of them, the free ones first, and closes when the player has got some. */
export class MallQuickShopControl extends PanelControl<UI_ViewMallQuickShop> {
  static readonly getInstance = single(
    () => new MallQuickShopControl(UI_ViewMallQuickShop, mallScenes.quickShop),
  )

  override updateOnShow(): void {
    // Products end in a payment and other wares in an exchange, so both signals are needed to
    // close.
    this.hear(RechargeResultControl.getInstance(), 'EVENT_PAID', this.hideScene)
    this.hear(VOExchangeControl.getInstance(), 'EXCHANGE_DONE', this.hideScene)
  }

  protected override draw(): void {
    const free = VideoAdControl.getInstance().isOffered ? videoWares(VideoGift.diamonds) : []
    const products = productWares(MallClientTableData.getData(ShelfId.diamonds)?.rechargeTableDataIDs ?? [])
    // Closed wares are left out of the free ones, while products stay in the list whatever their
    // state. Without videos on offer the products stand alone.
    const wares = [...free.filter(({ closed }) => !closed), ...products]
    this.view.m_list_diamond.fill(wares, (cell, ware) => showWare(cell, ware, this))
  }
}
