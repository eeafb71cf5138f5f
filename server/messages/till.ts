import { Enum_ErrorCode_Recharge_Client as Code } from '@/modules/protocol/data/enum/errors'
import { login } from '@/modules/protocol/login'
import { Refusal } from '@/modules/protocol/Refusal'
import { RechargeTableData } from '@/staticdata/shop'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { take } from '../bag'
import type { Feature } from '../features'
import { holdDay, releaseDay } from '../heldDays'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { deliver, deliverLate, maySell, purchasesOf, rechargeDataOf, tellPurchases } from '../till'
import { now } from '../time'

/** Older ones that were never paid are forgotten. */
const MOST_OPEN_ORDERS = 20

const orders = kept('orders', () => ({
  last: 0,
  /** `at`: in UTC seconds. `had`: how often the role had bought it by then. */
  open: [] as { id: string; rechargeID: number; count: number; at?: number; had?: number }[],
}))

const messages = answering(login, {
  __cs__p_recharge_role_recharge({ rechargeID, rechargeNum: count, isTicket }, player) {
    const { role } = player
    const row = rowOf(RechargeTableData, rechargeID)
    if (!row || !maySell(role, row, count)) return { errorcode: Refusal.closed, rechargeID }
    if (isTicket) return payWithTickets(role, row, count)
    holdDay(player)
    return order(role, rechargeID, count)
  },
  // The money is play money, so the client's word that it has paid is enough.
  __cs__p_recharge_role_weixingamemidaspay({ orderuuid }, player) {
    const { role } = player
    releaseDay(player)
    const book = orders(role)
    const paid = book.open.find(({ id }) => id === orderuuid)
    if (!paid) return
    book.open = book.open.filter(each => each !== paid)
    const { rechargeID, count, at, had = 0 } = paid
    const row = rowOf(RechargeTableData, rechargeID)!
    const hasBoughtSince = purchasesOf(role, rechargeID).total > had
    const delivery = maySell(role, row, count, at)
      ? deliver(role, row, count, at)
      : deliverLate(role, row, count, hasBoughtSince, at)
    tell(role, login.Recharge_Role_Recharge, delivery)
  },
})

export const feature: Feature = {
  messages,
  roleData: role => ({ recharge: rechargeDataOf(role) }),
  newDay: tellPurchases,
}

/** Whoever orders the same again goes on with the first order, so that nothing is bought twice that is sold once. */
function order(role: Role, rechargeID: number, count: number) {
  const book = orders(role)
  const isSame = (other: (typeof book.open)[number]) =>
    other.rechargeID === rechargeID && other.count === count
  const id = book.open.find(isSame)?.id ?? `${role.id}-${++book.last}`
  const latest = { id, rechargeID, count, at: now(), had: purchasesOf(role, rechargeID).total }
  book.open = [...book.open.filter(other => !isSame(other)), latest].slice(-MOST_OPEN_ORDERS)
  return { errorcode: Code.ErrorCode_Recharge_Client_Continue, rechargeID, rechargeValue: id }
}

/** The client has offered only what tickets can buy, and knows how many there are. */
function payWithTickets(role: Role, row: RechargeTableData, count: number) {
  const price = item(settings.recharge_ticket_id.value, row.ticketNum * count)
  const isPaid = !row.isTicket && row.ticketNum > 0 && take(role, [price])
  return isPaid
    ? deliver(role, row, count)
    : { errorcode: Code.ErrorCode_Recharge_Client_Failed, rechargeID: row.id }
}
