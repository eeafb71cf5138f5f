/*
 * Searches the exchange groups in table order and returns the first whose leading exchange yields
 * a ticket.
 */
import { ItemId } from '@/modules/item_datas/itemKinds'
import { all } from '@/modules/utils/shapes'
import type { DropItem } from '@/staticdata/cells'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'

interface Offer {
  readonly groupID: number
  readonly exchangeID: number
  readonly price: Readonly<DropItem>
}

/** Where the shop trades something for an advertisement ticket; nothing, if it doesn't. */
export function ticketOffer(): Offer | undefined {
  for (const { id: groupID, exchangeIDs } of all(ExchangeGroupTableData)) {
    // Only the first exchange of a group is looked at, and only the first item of its cost; a
    // missing row or an empty cost passes the group over.
    const row = ExchangeTableData.getData(exchangeIDs[0])
    const [price] = row?.commonCost ?? []
    if (price && row?.exchangeItem.some(({ dropID }) => dropID === ItemId.adTicket))
      return { groupID, exchangeID: row.id, price }
  }
  return undefined
}
