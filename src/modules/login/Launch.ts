import { NetCommon } from '@/common/net/NetCommon'
import { browser } from '@/engine/browser'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, PageGlobals } from '@/globals/PageGlobals'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import type { ServerEntry } from '@/modules/servechoose/vos/serverList'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { single } from '@/utils/single'

/** The way from the loading screen to the launch state. */
export class Launch {
  static readonly getInstance = single(() => new Launch())

  /** The server list comes while the files load. Apps ask for it only when the player has agreed to play. */
  begin(): void {
    NetCommon.serverState = 0
    const { assign_testservers: servers } = GameConfig
    if (servers) VOServeControl.getInstance().parseServerList({ servers: servers as ServerEntry[] })
    else if (!browser.isConchApp && !PageGlobals.isFbGame())
      ServerListRequestControl.getInstance().requestServerList()
  }

  /** The base files are there. */
  enterStateGameLaunch(): void {
    this.agreementEnterGameLaunch()
  }

  agreementEnterGameLaunch(): void {
    GameStateControl.getInstance().switchState(GameState.launch)
    callPage('__activeExitVoIPChat')
  }
}
