import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { SceneLayer } from '@/common/scene/sceneKinds'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { clock } from '@/engine/clock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { type UI_ButtonHomeTab, UI_ViewGameHome } from '@/guicode/viewuicode/game_home'
import { GameState, GameStateControl, type IGameState } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { onChanges } from '../changes'
import { HiddenBar, HomeTab, type TabPage, tabFunctions, waysBack } from '../homeTabs'
import { isTabUnlocked, TabBar } from './TabBar'

/** So much of a frame may go into preparing the views. */
const FRAME_SHARE_MS = 25

/** What WeChat players are offered to be told of when they first come to the activities. */
const ACTIVITY_NEWS = { type: 1, groupID: 10000 }

/** The shop's tab stands there grey. */
const isShielded = (tab: number): boolean => tab === HomeTab.shop && PageGlobals.getIOSShieldingRecharge()

/** The player has come home, and a page is open or on its way. */
type HomeEvent = 'EVENT_ARRIVED'

/** The shell of the home: the top bar, the six tabs, and between them the page of the chosen one. */
export class HomeControl extends Dispatcher<HomeEvent> implements IGameState {
  static readonly getInstance = single(() => new HomeControl())

  /** Absent before the first entry. */
  declare viewGameHome: UI_ViewGameHome

  /** The views are being made. */
  isPreparing = false
  /** Pieces of them that are still to be made. */
  private readonly unmade: (() => void)[] = []
  private readonly pages = new Map<number, TabPage>()
  private readonly role = perRole(() => ({
    /** Outlasts a battle. */
    openTab: HomeTab.home as number,
    m_activity_selected_click: false,
    m_isPullUp: false,
  }))
  declare private bar: TabBar
  /** A tab was chosen whose page has not opened yet. */
  private awaited: { readonly tab: number; readonly then: (() => void) | undefined } | undefined

  constructor() {
    super()
    GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', this, this.__afterWhenSwitchStateHandler)
    MeControl.getInstance().on('RESORCE_CHANGE', this, this.updateData)
    SceneControl.getInstance().on('EVENT_SCENE_OPEN', this, this.followPage)
  }

  get isOnStage(): boolean {
    return !!this.viewGameHome?.parent
  }

  /** Puts a feature's page behind its tab. */
  addTab(tab: number, page: TabPage): void {
    this.pages.set(tab, page)
    onChanges(page.changes, () => this.updateRedPoint(tab))
  }

  // --- the state ---

  /** Makes and fills the views while the loading screen still shows, some pieces in each frame. */
  prepare(): void {
    if (this.viewGameHome) return
    this.isPreparing = true
    this.makeView()
    this.unmade.push(() => this.fillAhead(), ...(this.pages.get(HomeTab.home)?.prepare?.() ?? []))
    this.makeSome()
  }

  /** Only what is on the stage takes new data. */
  private fillAhead(): void {
    this.putOnStage()
    this.viewGameHome.removeFromParent()
  }

  private makeSome(): void {
    const end = clock.now() + FRAME_SHARE_MS
    // Before the pieces: one that fails keeps no other from being made.
    timer.once(1, this, this.makeSome)
    while (this.unmade.length && clock.now() < end) this.unmade.shift()!()
    if (this.unmade.length) return
    timer.clear(this, this.makeSome)
    this.viewGameHome.displayObject.getReady(() => {
      this.isPreparing = false
    })
  }

  enter(): void {
    if (!this.viewGameHome) this.makeView()
    this.putOnStage()
    if (PageGlobals.isForeignGame())
      for (const tag of ['loadComplete', 'enterHome']) PlatformSdkControl.getInstance().vkPrintInfo(tag)
  }

  private putOnStage(): void {
    LayerControl.getInstance().addToUILayer(this.viewGameHome, 0)
    this.bar.choose(this.role.openTab)
    this.updateData()
  }

  exit(): void {
    this.viewGameHome.removeFromParent()
    SceneControl.getInstance().removePanels()
    this.awaited = undefined
  }

  private makeView(): UI_ViewGameHome {
    const view = UI_ViewGameHome.createInstance()
    view.relate(root, Relation.size)
    this.viewGameHome = view
    this.bar = new TabBar(view.m_panel_button, tab => this.tabTapped(tab))
    HomeTopBarControl.getInstance().initOnceWhenOnShow(view)
    return view
  }

  private __afterWhenSwitchStateHandler(state: number, _before: number, beforeThat: number): void {
    if (state !== GameState.home || !this.isOnStage) return
    const { chapters, playAssemble, braveTrials, mythicPlus } = waysBack
    const guild = (): boolean => this.role.openTab === HomeTab.guild && this.setHomeButtonIndex(HomeTab.guild)
    const isFromBattle = beforeThat === GameState.battle
    const isLed = [chapters, guild, playAssemble, braveTrials, mythicPlus].some(way => way?.(isFromBattle))
    if (isLed) GameSubloadingControl.getInstance().coverWhileOpening()
    else this.setHomeButtonIndex(HomeTab.home)
    this.event('EVENT_ARRIVED')
    for (const tab of Object.values(HomeTab).filter(isTabUnlocked)) this.pages.get(tab)?.fetchAhead?.()
  }

  updateData(): void {
    if (!this.isOnStage) return
    HomeTopBarControl.getInstance().updateData()
    this.bar.showLocks()
    for (const tab of Object.values(HomeTab)) this.updateRedPoint(tab)
  }

  // --- tabs ---

  /** During a battle, the one from which it was begun. */
  get openTab(): number {
    return this.role.openTab
  }

  /**
   * If the page was loaded anew during a battle, nobody knows any more from where that was begun: home opens on this tab.
   */
  openAfterReload(tab: number): void {
    if (!this.viewGameHome) this.role.openTab = tab
  }

  /**
   * Opens the page of a tab, also of the chosen one, and `then` what lies over it. False: the player has been told why not.
   */
  setHomeButtonIndex(tab: number, then?: () => void, isLed = true): boolean {
    if (!this.isOnStage || !this.checkTab(tab)) return false
    const platform = PlatformSdkControl.getInstance()
    platform.destroyGameClubButton()
    if (tab === HomeTab.activities && PageGlobals.isWeChatGame() && !this.role.m_isPullUp) {
      this.role.m_isPullUp = true
      platform.pullUpSubscribeMessage(ACTIVITY_NEWS)
    }
    this.giveUpAwaitedPage()
    this.awaited = { tab, then }
    this.pages.get(tab)!.open(isLed)
    this.endWait()
    return true
  }

  private endWait(): void {
    const { awaited } = this
    if (!awaited || awaited.tab !== this.shownTab) return
    this.awaited = undefined
    awaited.then?.()
  }

  private giveUpAwaitedPage(): void {
    if (this.awaited) PanelSubloadingControl.getInstance().stopPages()
    this.awaited = undefined
  }

  private checkTab(tab: number): boolean {
    const functionId = tabFunctions[tab]
    if (functionId && !NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(functionId)) return false
    if (isShielded(tab)) hint('hint_text_30')
    return !isShielded(tab) && this.pages.has(tab)
  }

  private tabTapped(tab: number): void {
    if (tab === this.shownTab) this.giveUpAwaitedPage()
    else this.setHomeButtonIndex(tab, undefined, false)
    // The button has chosen itself, but its page may be refused. For one that still loads the bar moves at once.
    this.bar.choose(this.awaited?.tab ?? this.role.openTab)
  }

  /** The tab of the topmost page that is open. */
  private get shownTab(): number | undefined {
    const pages = [...this.pages]
    return SceneControl.getInstance()
      .scenes()
      .flatMap(({ sceneId }) => pages.filter(([, page]) => page.scene.id === sceneId))
      .at(-1)?.[0]
  }

  private followPage(): void {
    const tab = this.shownTab
    if (!tab || !this.isOnStage) return
    const isOther = tab !== this.role.openTab
    this.role.openTab = tab
    if (tab === HomeTab.activities) this.role.m_activity_selected_click = true
    this.bar.choose(tab)
    if (isOther) this.updateData()
    this.endWait()
  }

  /** The tab on which the bar stands; 0 before the first entry. */
  __get_PanelButtons_State(): number {
    return this.bar?.chosen ?? 0
  }

  /** Moves the bar alone, until the next scene opens. */
  __set_PanelButtons_State(tab: number): void {
    if (isTabUnlocked(tab)) this.bar?.choose(tab)
  }

  /** Absent for the guild's tab. */
  getButtonByType(tab: number): UI_ButtonHomeTab | undefined {
    return tab === HomeTab.guild ? undefined : this.bar?.button(tab)
  }

  // --- red points ---

  updateRedPoint(tab: number): void {
    if (!this.isOnStage) return
    const page = this.pages.get(tab)
    const isSeen = tab === HomeTab.activities && this.role.m_activity_selected_click
    const isLit = (!isSeen && page?.redPoint?.()) || page?.hasPrize?.()
    this.showOrHideRedPoint(tab, !isShielded(tab) && !!isLit)
  }

  showOrHideRedPoint(tab: number, show: boolean): void {
    const button = this.isOnStage && isTabUnlocked(tab) && this.bar.button(tab)
    if (button) button.m_redpoint.c_isShow.pageIf('shown', show)
  }

  // --- for pages ---

  addUIToHome(view: Component): void {
    if (this.viewGameHome) this.viewGameHome.m_view_container.addChild(view)
    else LayerControl.getInstance().addToUILayer(view)
  }

  /** 1 is the guild's background. */
  setHomeBg(mode = 0): void {
    if (this.viewGameHome) this.viewGameHome.c_state_bg.selectedIndex = mode
  }

  /** Hides the bars that the topmost scene does not want, nor the page under it. */
  updateHome(hideButton: number): void {
    if (!this.viewGameHome) return
    const page = SceneControl.getInstance()
      .scenes()
      .findLast(({ row }) => row.layer === SceneLayer.home)
    const hidden = hideButton | (page?.row.hideButton ?? 0)
    this.viewGameHome.m_top_bar.visible = !(hidden & HiddenBar.top)
    this.viewGameHome.m_panel_button.visible = !(hidden & HiddenBar.bottom)
  }
}
