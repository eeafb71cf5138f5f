import { ShareImgTableData } from '../../src/staticdata/events'
import { MailTableData } from '../../src/staticdata/player'
import { PAID_BACK_MAIL } from '../mall'
import { Good, gold } from '../prizes'
import { item, rows } from '../rows'
import { share } from '../shares'
import { exchanges } from '../shop'
import { shopPrices } from '../worth'

export const [adTicketGroup, adTicket] = exchanges(814000, [
  { id: 814000, price: gold(10 * shopPrices[Good.adTicket]), goods: item(Good.adTicket) },
])

export const shareImages = rows(ShareImgTableData, [
  share(2, 'invitation', 'share_title_invite'),
  share(11, 'victory', 'share_title_first_win'),
])

export const paidBackMail = rows(MailTableData, [
  {
    id: PAID_BACK_MAIL,
    title: 'paid_back_mail_title',
    fromName: 'mail_from_merchant',
    msg: 'paid_back_mail_msg',
  },
])
