import { all } from '@/modules/utils/shapes'
import type { DropItem } from '@/staticdata/cells'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'

/** The item that is used in place of watching an advertisement. */
export const AD_TICKET = 22

interface Offer {
  readonly groupID: number
  readonly exchangeID: number
  readonly price: Readonly<DropItem>
}

/** Where the shop trades something for an advertisement ticket; nothing, if it doesn't. */
export function ticketOffer(): Offer | undefined {
  for (const { id: groupID, exchangeIDs } of all(ExchangeGroupTableData)) {
    const row = ExchangeTableData.getData(exchangeIDs[0])
    const [price] = row?.commonCost ?? []
    if (price && row?.exchangeItem.some(({ dropID }) => dropID === AD_TICKET))
      return { groupID, exchangeID: row.id, price }
  }
  return undefined
}
