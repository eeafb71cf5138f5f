import { AD_TICKET } from '@/modules/common_tips/ticketOffer'
import { advertticket } from '@/modules/protocol/advertticket'
import { item } from '../../content/rows'
import { answering, DONE, REFUSED } from '../answering'
import { take } from '../bag'
import type { Feature } from '../features'

export const feature: Feature = {
  messages: answering(advertticket, {
    __cs__p_role_decadvertfreeitem: (_, { role }) => (take(role, [item(AD_TICKET)]) ? DONE : REFUSED),
  }),
}
