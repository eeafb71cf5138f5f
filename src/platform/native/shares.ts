/*
 * Lets the game share through the host and decides afterwards whether to count it as done. A share
 * notes its id and start time in `pending`, which all the functions here have in common. When the
 * callback comes, the time elapsed since then determines what the page is told.
 */
import { browser } from '@/engine/browser'
import { clock } from '@/engine/clock'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { type Boast, cardOf } from './boasts'
import type { BridgeSettings } from './bridgeSettings'
import type { Host } from './Host'

const ENTRANCE = 'entranceID=60000'
const WITH_MESSAGE = 1

interface BoastRequest extends Boast {
  share_type?: number
  shareID: number
  _intoGameType?: number
  _masterID?: string
}

/** The host doesn't say whether the player has shared: a player who is back sooner than that takes has not. */
export function offerShares(host: Host, { sharePictures }: BridgeSettings): void {
  const leastMs = host.system === 'ios' ? 1600 : 3500
  const folder = new URL(sharePictures, browser.address).href
  // Holds one share at a time; a new one replaces it.
  let pending: { id: number; since: number } | undefined

  function share(title: string, picture: string, type: number, id: number, query: string): void {
    const message = {
      p_title: title,
      p_shareImgUrl: folder + picture,
      p_shareImgType: type,
      p_shareID: id,
      p_query: query ? `?${query}&${ENTRANCE}` : `?${ENTRANCE}`,
    }
    // Noted before the host is called, so that even an immediate callback finds it.
    pending = { id, since: clock.date() }
    host.call({ method: 'shareeAppMessage', argument: JSON.stringify(message) })
  }

  tellPage({
    __sharePictures: folder,
    __shareeAppMessage: share,
    __shareFlauntResults(request: BoastRequest) {
      const { share_type, shareID, _intoGameType, _masterID } = request
      const query = `intoGameType=${_intoGameType}&shareDeedFriendMasterID=${_masterID}`
      // Set here too because other share types send no message, yet their callback still needs an
      // id.
      pending = { id: shareID, since: clock.date() }
      if (share_type === WITH_MESSAGE) share(...cardOf(request), share_type, shareID, query)
    },
    __shareAppMessageCallBack() {
      // A second callback for the same share does nothing.
      if (!pending) return
      const { id, since } = pending
      // On iOS, a start at 1000 and a return at 2600 make exactly 1600, which counts as done.
      const isDone = clock.date() - since >= leastMs
      pending = undefined
      callPage('shareRewardFake', id, isDone ? 1 : 0)
      const slots = isDone ? ['showShareRewardHint', 'shareMessageSuccessCallback'] : ['shareMessageCancel']
      for (const slot of slots) callPage(slot)
    },
  })
}
