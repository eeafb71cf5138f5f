import { SoundControl } from '@/common/sound/SoundControl'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import { ServeState } from '@/modules/servechoose/vos/VOServe'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { GameState, GameStateControl, type IGameState } from '../GameStateControl'

/** Waits for the server list, and decides whether the player goes straight in or chooses a zone first. */
export class StateGameLaunch implements IGameState {
  /** Battles show the developers' button. */
  static m_show_gm = false

  enter(): void {
    if (VOServeControl.getInstance().m_isSucc) this.goOn()
    else ServerListRequestControl.getInstance().waitForList(() => this.goOn())
  }

  exit(): void {}

  private goOn(): void {
    const states = GameStateControl.getInstance()
    ServerListRequestControl.getInstance().serverListCompleteHandler = undefined
    if (!this.skipsChoice()) {
      states.switchState(GameState.serverChoice)
      return
    }
    // Large, so it comes after the files of the battle, which are asked for at the same moment.
    HomeControl.getInstance().once('EVENT_ARRIVED', this, () =>
      SoundControl.getInstance().playMusic('sound/main.mp3'),
    )
    if (GameConfig.isReleaseMode) LoginControl.getInstance().connectServer(null, null)
    else states.switchState(GameState.developerLogin)
    PageGlobals.reportTagEnterGameJS()
  }

  private skipsChoice(): boolean {
    const serves = VOServeControl.getInstance()
    const left = PageGlobals.remembersServer() && serves.playing
    if (left) serves.choose(left)
    const serve = serves.getLastSelectServe()
    if (!serve || serve.state === ServeState.maintenance) return false
    return !!left || (!serves.getRecentServeList().length && GameConfig.isEnterCreat() === 1)
  }
}
