import { MessageManager } from '@/common/net/MessageManager'
import { NetCommon } from '@/common/net/NetCommon'
import { SocketType } from '@/common/net/SocketClient'
import { onDemand } from '@/common/subloading/onDemand'
import { browser, MiniGame } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import type { ServerEntry } from '@/modules/servechoose/vos/serverList'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { single } from '@/utils/single'

const withAgreement = onDemand(() => import('@/modules/agreement_privacy/askAgreement'))

/** Every mini-game host but WeChat wants the player's agreement, as do the portal and builds for testers. */
const asksAgreement = (): boolean =>
  browser.miniGameType() !== MiniGame.weChat ||
  browser.onQQMiniGame ||
  PageGlobals.is4399Game() ||
  !VersionInit.isVersionRelease

/**
 * Whoever was playing when the page ended goes back there as soon as the files are loaded: the server is called meanwhile.
 */
function callAhead(): void {
  const { playing } = VOServeControl.getInstance()
  if (!playing || !PageGlobals.remembersServer()) return
  MessageManager.getInstance().getSocketByType(SocketType.logic).callAhead(playing.serveIP, playing.port)
}

/** The way from the loading screen to the launch state. */
export class Launch {
  static readonly getInstance = single(() => new Launch())
  static readonly AGREEMENT_PRIVACY_KEY = 'AGREEMENT_PRIVACY_KEY'

  /** The server list comes while the files load. Apps ask for it only when the player has agreed to play. */
  begin(): void {
    const request = ServerListRequestControl.getInstance()
    const serves = VOServeControl.getInstance()
    serves.once('EVENT_CHANGE', serves, callAhead)
    tellPage({ serverListCallback: request.onReply.bind(request) })
    NetCommon.serverState = 0
    const { assign_testservers: servers } = GameConfig
    if (servers) serves.parseServerList({ servers: servers as ServerEntry[] })
    else if (!browser.isConchApp && !PageGlobals.isFbGame()) request.requestServerList()
  }

  /** The base files are there. */
  enterStateGameLaunch(): void {
    if (asksAgreement() && storage.getItem(Launch.AGREEMENT_PRIVACY_KEY) === undefined)
      withAgreement(({ askAgreement }) => askAgreement())
    else this.agreementEnterGameLaunch()
  }

  /** The player has agreed, or needn't. */
  agreementEnterGameLaunch(): void {
    if (asksAgreement()) storage.setItem(Launch.AGREEMENT_PRIVACY_KEY, '1')
    GameStateControl.getInstance().switchState(GameState.launch)
    callPage('__activeExitVoIPChat')
  }
}
