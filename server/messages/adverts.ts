import { AD_TICKET } from '@/modules/common_tips/ticketOffer'
import { advertticket } from '@/modules/protocol/advertticket'
import { item } from '../../content/rows'
import { answering, DONE, REFUSED } from '../answering'
import { take } from '../bag'
import type { Feature } from '../features'
import { begin } from '../lasting'
import { noteWatched } from '../videos'

export const feature: Feature = {
  messages: answering(advertticket, {
    /** A ticket is as good as a video, and its prize is asked for after the reply. */
    __cs__p_role_decadvertfreeitem(_, player) {
      if (!take(player.role, [item(AD_TICKET)])) return REFUSED
      begin(player)
      return DONE
    },
  }),
  deed(role, deed) {
    if (deed.name === 'watchedAd') noteWatched(role, deed.advert)
  },
}
