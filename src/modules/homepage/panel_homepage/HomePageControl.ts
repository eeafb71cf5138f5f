import type { AbsScene } from '@/common/scene/AbsScene'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import type { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import { VersionInit } from '@/globals/VersionInit'
import { type UI_ButtonHomePvp, UI_ViewHomePage } from '@/guicode/viewuicode/game_homepage'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { type Changes, onChanges } from '@/modules/home/changes'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { AreaButtonsControl } from '../areabtn/AreaButtonsControl'
import { PopSceneControl } from '../PopSceneControl'
import { homeScenes } from '../scenes'
import { HomeLineUp } from './HomeLineUp'
import { type HomePart, type HomePlace, PartRow } from './homeParts'
import { homeTurns } from './homeTurns'

const VERSUS_ALONE_WIDTH = 420
/** Between the lifted chat line and the screen's lower edge. */
const BELOW_CHAT = 10

/** What the versus button does. */
export interface Versus {
  start(): void
  /** Sets the button's marks, at every refresh of the page. */
  update?(button: UI_ButtonHomePvp): void
  readonly changes?: Changes
}

/** The page has opened and shows all it has; its pop-ups come next. */
type PageEvent = 'EVENT_SHOW'

/** The first screen of the home. It shows the line-up, and whatever features have plugged in. */
export class HomePageControl extends PanelControl<UI_ViewHomePage, PageEvent> {
  static readonly getInstance = single(() => new HomePageControl(UI_ViewHomePage, homeScenes.page))

  private readonly rows = new Map<HomePlace, PartRow>()
  private readonly role = perRole(() => ({ insteadOfPopUps: undefined as (() => void) | undefined }))
  private readonly versusMarks: ((button: UI_ButtonHomePvp) => void)[] = []
  private versus: Versus | undefined
  private readonly lifted = new Component()
  declare private lineUp: HomeLineUp

  // --- for features ---

  setVersus(versus: Versus): void {
    this.versus = versus
    this.follow(versus.changes)
  }

  /** A mark on the versus button that another feature sets, at every refresh of the page. */
  markVersus(update: (button: UI_ButtonHomePvp) => void, changes?: Changes): void {
    this.versusMarks.push(update)
    this.follow(changes)
  }

  addPart<View extends Component>(place: HomePlace, part: HomePart<View>): void {
    if (place === 'developer' && VersionInit.isVersionRelease) return
    if (!this.rows.has(place)) this.rows.set(place, new PartRow())
    this.rows.get(place)!.add(part)
    this.follow(part.changes)
  }

  /** For what can't wait, such as a room in which others do: at the next opening it runs, and no pop-up shows. */
  insteadOfPopUps(action: () => void): void {
    this.role.insteadOfPopUps = action
  }

  /**
   * 1 lifts the chat line right above a panel, so that whatever opens on that covers the line too. Over a box it stays where
   * it was; a panel that fills the screen keeps its lower edge free for it. 0 puts it back. It never outlasts the page.
   */
  setChatViewLayer(layer: number, panel: AbsScene = SceneControl.getInstance().getLastScene()!): void {
    if (!this.view) return
    const { lifted, view } = this
    const { m_place_chat: chat, m_btn_area: entrances } = view
    if (layer && GameStateControl.getInstance().getTypeStateCurrent() === GameState.home) {
      const { parent } = panel.m_viewRender
      lifted.removeFromParent()
      lifted.addChild(chat)
      lifted.y = panel.row.center ? 0 : root.height - BELOW_CHAT - chat.y - chat.height
      parent!.addChildAt(lifted, parent!.childIndex(panel.m_viewRender) + 1)
    } else if (chat.parent !== view) view.addChildAt(chat, view.childIndex(entrances))
  }

  /** Above everything else on the page: flying rewards. */
  addTopUILayer(sprite: Sprite): void {
    this.view?.m_topUILayer.displayObject.addChild(sprite)
  }

  // --- the scene ---

  override initOnceWhenOnShow(): void {
    const bag = VOItemControl.getInstance()
    this.lineUp = new HomeLineUp(this.view)
    this.view.m_item_modes.m_pvpModerl.onClick(this, this.startVersus)
    AreaButtonsControl.getInstance().initOnceWhenOnShow(this.view.m_btn_area)
    this.follow([
      [MeControl.getInstance(), 'RESORCE_CHANGE'],
      // It holds what the player has looked at, and so put out some red points.
      [MeControl.getInstance(), 'CLIENT_DATA_CHANGE'],
      [bag, 'ITEM_CHANGE'],
      [bag, 'BATTLE_ARRAY_CHANGE'],
      [ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH'],
      [homeTurns, 'TURN_CHANGE'],
    ])
  }

  override updateOnShow(): void {
    HomeControl.getInstance().setHomeBg()
    this.view.m_item_scene.c_life.page = 'alive'
    this.lineUp.start()
    this.updateData()
    this.event('EVENT_SHOW')
    const { insteadOfPopUps } = this.role
    this.role.insteadOfPopUps = undefined
    if (insteadOfPopUps) insteadOfPopUps()
    else PopSceneControl.getInstance().showPopScene()
  }

  override updateOnHide(): void {
    this.view.m_item_scene.c_life.page = 'still'
    this.lineUp.stop()
    this.setChatViewLayer(0)
    AreaButtonsControl.getInstance().updateOnHide()
    PopSceneControl.getInstance().closeAllPopScene()
  }

  updateData(): void {
    if (this.isOnStage) for (const piece of this.pieces()) piece()
  }

  /** For the time in which the loading screen still shows. */
  preparations(): readonly (() => void)[] {
    return [() => this.scene.prepare(), ...this.pieces(), () => this.view.displayObject.getReady()]
  }

  /** The steps that fill the page. */
  private pieces(): readonly (() => void)[] {
    return [
      () => this.lineUp.update(),
      () => AreaButtonsControl.getInstance().updateData(),
      ...[...this.rows].map(
        ([place, row]) =>
          () =>
            row.update(this.placeOf(place)),
      ),
      () => this.updateVersus(),
    ]
  }

  private placeOf(place: HomePlace): Component {
    return place === 'modes' ? this.view.m_item_modes.m_place_modes : this.view[`m_place_${place}`]
  }

  private updateVersus(): void {
    const { m_place_modes: modes, m_pvpModerl: versus } = this.view.m_item_modes
    versus.width = modes.visible ? versus.designWidth : VERSUS_ALONE_WIDTH
    this.versus?.update?.(versus)
    for (const mark of this.versusMarks) mark(versus)
  }

  /** All changes of one frame make one refresh. */
  private follow(changes: Changes | undefined): void {
    onChanges(changes, () => timer.atFrameEnd(this, this.updateData))
  }

  private startVersus(): void {
    this.versus?.start()
  }
}
