import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { PanelControl } from '@/common/scene/PanelControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { loader } from '@/engine/Loader'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewGameServeChoose } from '@/guicode/viewuicode/game_servechoose'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { LoginControl } from '@/modules/login/LoginControl'
import { single } from '@/utils/single'
import { ServeChooseAnnoucementControl } from './panel_annoucement/ServeChooseAnnoucementControl'
import { ServerListRequestControl } from './ServerListRequestControl'
import { serveScenes } from './scenes'
import { roleLine, stateWord } from './serveLines'
import { ServeState } from './vos/VOServe'
import { VOServeControl } from './vos/VOServeControl'

const openList = panelOnDemand(() => import('./ServeListControl'), 'ServeListControl')

/** The title screen: the chosen zone, the way to the others, and the button that starts the login. */
export class ServeChooseControl extends PanelControl<UI_ViewGameServeChoose> {
  static readonly getInstance = single(
    () => new ServeChooseControl(UI_ViewGameServeChoose, serveScenes.choice),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_loader_bg.texture = OpeningScreen.getInstance().scene
    view.m_txt_version.text = PageGlobals.getVersion()
    view.m_btn_begin.onClick(this, this.begin)
    view.m_btn_select.onClick(this, openList)
    view.m_btn_annoucement.onClick(this, () => ServeChooseAnnoucementControl.getInstance().scene.showScene())
    view.m_btn_annoucement.visible = !!PageGlobals.getNoticeUrl() && !GameConfig.getHideAnnouceInfoIndex()
    if (!browser.savesData) loader.whenIdle(async () => this.wakeHeroes())
  }

  /** They stand in the scene already. These lie over them and breathe, once nobody waits for anything else. */
  private wakeHeroes(): void {
    const { view } = this
    const heroes = [view.m_hero_0, view.m_hero_1, view.m_hero_2, view.m_hero_3, view.m_hero_4]
    if (this.isOnStage)
      for (const [at, hero] of heroes.entries()) hero.url = `__dynamics/title_hero_${at}.png`
  }

  override updateOnShow(): void {
    this.watch(VOServeControl.getInstance(), 'EVENT_CHANGE')
    this.watch(LoginControl.getInstance(), 'EVENT_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const serve = VOServeControl.getInstance().getLastSelectServe()
    const { isConnecting } = LoginControl.getInstance()
    view.m_txt_serve_name.text = serve?.name ?? word('servechoose_no_serve_hint')
    view.m_txt_serve_state.text = serve ? stateWord(serve) : ''
    view.m_txt_role.text = serve ? roleLine(serve) : ''
    view.m_txt_role.visible = !!view.m_txt_role.text
    view.c_serve_state.selectedIndex = serve?.state ?? ServeState.maintenance
    view.m_btn_begin.title = word(isConnecting ? 'servechoose_connecting' : 'servechoose_btn_begin')
    this.scene.layerMask = isConnecting
  }

  private begin(): void {
    const serve = VOServeControl.getInstance().getLastSelectServe()
    if (!serve) hint('servechoose_no_serve_hint')
    else if (serve.state === ServeState.maintenance) {
      const text = word('txt_alert_server_maintenance')
      // By the next try the zone may be open again.
      const refresh = (): void => ServerListRequestControl.getInstance().refresh()
      AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm, refresh)
    } else if (GameConfig.isReleaseMode) LoginControl.getInstance().connectServer(null, null)
    else GameStateControl.getInstance().switchState(GameState.developerLogin)
  }
}
