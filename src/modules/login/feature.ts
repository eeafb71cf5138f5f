/*
 * Wires the login module to the socket, the ping, the waiting overlay, the protocol and the host
 * page. plugIn starts the watch on the lines and otherwise hands out callbacks, which run later on
 * a server reply, a closed line, a call through go or word from the page. Most of them fetch their
 * control when they run, so they act on the instance of that moment.
 */
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { GameSubloadingProtocolControl } from '@/common/subloading/GameSubloadingProtocolControl'
import { correctServerTime } from '@/common/time/setServerTime'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { PingControl } from '@/modules/ping/PingControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import { go } from '@/modules/utils/go'
import { LoginControl } from './LoginControl'
import { loginReplies } from './loginReplies'
import { ReconnectControl } from './ReconnectControl'

export function plugIn(): void {
  const manager = MessageManager.getInstance()
  const reconnect = ReconnectControl.getInstance()
  const ping = PingControl.getInstance()
  const wait = GameSubloadingProtocolControl.getInstance()

  reconnect.watchLines()
  manager.getSocketByType(SocketType.logic).on('EVENT_CLOSED', ping, ping.stop)
  manager.overlay = wait
  wait.m_protocol_wait = PageGlobals.getProtocolWait()
  wait.connection = {
    isShown: () => reconnect.isOnStage,
    triggerOpenOffNetPanel: () => reconnect.triggerOpenOffNetPanel(),
  }
  reconnect.logInAgain = () => LoginControl.getInstance().logInAgain()
  RecieveLogin.handle(loginReplies)
  RecieveLogin.handle({
    __sc__p_role_modifytime({ currTime }) {
      // correctServerTime stands left of the && so that the clock is corrected in every game
      // state. With the operands swapped, a player outside home would keep the old time.
      const isAtHome = GameStateControl.getInstance().getTypeStateCurrent() === GameState.home
      // What has ended too early comes back with the role's data.
      if (correctServerTime(currTime) && isAtHome) reconnect.logInAgain()
    },
  })
  go.login = () => reconnect.jump_relogin()

  // A failed link and an account error end alike: the player is logged out with the same text.
  const refuse = (): void => LoginControl.getInstance().logOut(word('RecieveLogin_validata'))
  tellPage({
    // The host has logged in again by itself; the next login needs a signature for that.
    boltLinkSuccessfulCallback: () => ServerListRequestControl.getInstance().refresh(),
    boltLinkFailCallback: refuse,
    accountError: refuse,
  })
}
