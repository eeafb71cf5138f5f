/*
 * Shows how many recharge tickets the player holds and what the pending purchase costs, both read
 * from the ticket store at each showing. The store must hold the product and its count before the
 * scene opens, as showTicketScene sees to. The buy button hides the scene and hands the order back
 * to the store.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import { UI_ViewTicketAlert } from '@/guicode/viewuicode/game_ticket'
import { fitToLine } from '@/modules/panels/fitToLine'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { ticketScenes } from './scenes'
import { VOTicketControl } from './vos/VOTicketControl'

/** Offers to pay a product with recharge tickets. Closing it drops the purchase. */
export class TicketAlertControl extends PanelControl<UI_ViewTicketAlert> {
  static readonly getInstance = single(() => new TicketAlertControl(UI_ViewTicketAlert, ticketScenes.alert))

  private readonly store = VOTicketControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy.onClick(this, this.buy)
  }

  override updateOnShow(): void {
    const { view, store } = this
    const row = RechargeTableData.getData(store.rechargeID)
    // The flag belongs to the shared SceneControl, so updateOnHide must clear it again or it would
    // outlast this panel.
    SceneControl.getInstance().isSpecialCannotRemoveByClickModal = true
    view.m_txt_ticket_num.text = store.ticketsHeld
    // The price is per piece: 5 tickets at a count of 3 show 15. A product without a row shows 0.
    view.m_btn_buy.m_item_need_num.text = (row?.ticketNum ?? 0) * store.rechargeNum
    view.m_txt_buy_title.text = word('txt_ticket_alert_prompt', word(row?.name ?? ''))
    fitToLine(view, view.m_txt_buy_title)
  }

  override updateOnHide(): void {
    SceneControl.getInstance().isSpecialCannotRemoveByClickModal = false
  }

  private buy(): void {
    // Hiding leaves the store's id and count alone, so goBuy can still order with them.
    this.hideScene()
    this.store.goBuy()
  }
}
