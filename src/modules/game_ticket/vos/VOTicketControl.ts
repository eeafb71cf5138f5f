/*
 * Keeps the one purchase that may be paid with tickets, from the offer to the order. The alert
 * reads the product and count kept here, and goBuy orders with the same two values, so a second
 * offer replaces the first.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

const openAlert = panelOnDemand(() => import('../TicketAlertControl'), 'TicketAlertControl')

/** The purchase that the player is asked to pay with tickets. */
export class VOTicketControl {
  static readonly getInstance = single(() => new VOTicketControl())

  rechargeID = 0
  rechargeNum = 0

  get ticketsHeld(): number {
    const id = setting('recharge_ticket_id')
    return VOItemControl.getInstance().getCountByStaticId(id)
  }

  /**
   * Holding exactly enough will do: 10 held for a price of 10 gives true, 9 gives false.
   */
  isShowTicketScene(ticketNum: number): boolean {
    return this.ticketsHeld >= ticketNum
  }

  showTicketScene(rechargeID: number, count: number): void {
    // Both are set before the alert opens, since it reads them when it is shown.
    this.rechargeID = rechargeID
    this.rechargeNum = count
    openAlert()
  }

  goBuy(): void {
    RechargeControl.getInstance().order(this.rechargeID, this.rechargeNum, true)
  }
}
