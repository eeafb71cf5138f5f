import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { timer } from '@/engine/Timer'
import { MeControl } from '@/modules/me_data/MeControl'
import { HomeControl } from './control/HomeControl'

/** By then the connection has shown whether it still lives. A broken one may heal, or be lost, minutes later. */
const DOUBT_MS = 15_000
/** So often it looks whether the server has answered. */
const LOOK_MS = 200

const player = (): string => MeControl.getInstance().voRole.strId

/**
 * Asks the server for what must not be left undone, such as what a video or a share has earned. Phones leave the page for
 * those: if the server has given the player up meanwhile, the question is lost, and asked again after the new login.
 * `again` is asked then of a deed of two steps, of which the first may be done.
 */
export function askSurely(ask: () => void, again = ask): void {
  const doubt = {}
  const who = player()
  const messages = MessageManager.getInstance()
  const connection = messages.getSocketByType(SocketType.logic)
  const askAgain = (): void => {
    if (player() === who) again()
  }
  const whenBack = (): void => void HomeControl.getInstance().once('EVENT_ARRIVED', doubt, askAgain)
  connection.once('EVENT_LOST', doubt, whenBack)
  // Once it is answered, nothing may pay it a second time.
  const trust = (): void => {
    connection.off('EVENT_LOST', doubt, whenBack)
    timer.clearAll(doubt)
  }
  ask()
  timer.loop(LOOK_MS, doubt, () => messages.isAnythingUnanswered || trust())
  timer.loop(DOUBT_MS, doubt, () => connection.isBroken || trust())
}
