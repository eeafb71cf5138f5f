import { ShareImgTableData } from '../../src/staticdata/events'
import { gold } from '../prizes'
import { item, rows } from '../rows'
import { share } from '../shares'
import { exchanges } from '../shop'

const AD_TICKET = 22

export const [adTicketGroup, adTicket] = exchanges(814000, [
  { id: 814000, price: gold(500), goods: item(AD_TICKET) },
])

export const shareImages = rows(ShareImgTableData, [
  share(2, 'invitation', 'share_title_invite'),
  share(11, 'victory', 'share_title_first_win'),
])
