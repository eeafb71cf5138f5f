import { SoundControl } from '@/common/sound/SoundControl'
import { stage } from '@/engine/Stage'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewGM } from '@/guicode/viewuicode/basic_component'
import { LoginControl } from '@/modules/login/LoginControl'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import { ServeState } from '@/modules/servechoose/vos/VOServe'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { single } from '@/utils/single'
import { GameState, GameStateControl, type IGameState } from '../GameStateControl'

/** Waits for the server list, and decides whether the player goes straight in or chooses a zone first. */
export class StateGameLaunch implements IGameState {
  static m_show_gm = false
  /** The developers' buttons. What they do is for the features to bind. */
  static readonly gmView = single(() => UI_ViewGM.createInstance())

  enter(): void {
    if (StateGameLaunch.m_show_gm) stage.addChild(StateGameLaunch.gmView().displayObject)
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
    SoundControl.getInstance().playMusic('sound/main.mp3')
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
