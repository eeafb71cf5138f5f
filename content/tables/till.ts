import { ShareImgTableData } from '../../src/staticdata/events'
import { gold } from '../prizes'
import { item, rows } from '../rows'
import { exchanges } from '../shop'

const AD_TICKET = 22

export const [adTicketGroup, adTicket] = exchanges(814000, [
  { id: 814000, price: gold(500), goods: item(AD_TICKET) },
])

export const shareImages = rows(ShareImgTableData, [
  { id: 2, shareDate: [{ shareTitle: 'share_title_invite' }] },
  { id: 11, shareDate: [{ shareTitle: 'share_title_first_win' }] },
])
