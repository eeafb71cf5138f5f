import { ItemId } from '@/modules/item_datas/itemKinds'
import { advertticket } from '@/modules/protocol/advertticket'
import { item } from '../../content/rows'
import { answering, DONE, REFUSED } from '../answering'
import { give, take } from '../bag'
import type { Feature } from '../features'
import { holdDay } from '../heldDays'
import { kept } from '../kept'
import { noteWatched } from '../videos'

/** A ticket was taken, and its prize has yet to be asked for. */
const underWay = kept('advert ticket', () => ({ isTaken: false }))

const messages = answering(advertticket, {
  /** A ticket is as good as a video, and its prize is asked for after the reply. */
  __cs__p_role_decadvertfreeitem(_, player) {
    if (!take(player.role, [item(ItemId.adTicket)])) return REFUSED
    underWay(player.role).isTaken = true
    holdDay(player)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  /** The page was closed between the two: the ticket comes back. */
  welcome(role) {
    if (!underWay(role).isTaken) return
    underWay(role).isTaken = false
    give(role, [item(ItemId.adTicket)])
  },
  deed(role, deed) {
    if (deed.name !== 'watchedAd') return
    underWay(role).isTaken = false
    noteWatched(role, deed.advert)
  },
}
