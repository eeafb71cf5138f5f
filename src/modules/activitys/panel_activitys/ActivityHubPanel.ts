import type { AbsScene } from '@/common/scene/AbsScene'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { sceneHooks } from '@/common/scene/sceneHooks'
import { SceneLayer } from '@/common/scene/sceneKinds'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import { type UI_ButtonActivity, UI_ViewActivity } from '@/guicode/viewuicode/game_activity'
import type { ActivityInfoTableData } from '@/staticdata/activities'
import type { Component } from '@/uikit/Component'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { eventNews, hasRedPoint, openEvent } from '../events'
import { activityScenes } from '../scenes'
import { VOActivityControl } from '../vos/VOActivityControl'
import { ActivitysControl } from './ActivitysControl'

const GRID_WIDTH = 102
const NEARLY = 5
const NONE = -1
/** They stand on two lines, as longer titles do, also where they would just fit on one. */
const TWO_WORDS = /^(\S+) (\S+)$/

/** The strip of icons, and above it the page of the chosen one. */
export class ActivityHubPanel extends PanelControl<UI_ViewActivity> {
  static readonly getInstance = single(() => new ActivityHubPanel(UI_ViewActivity, activityScenes.hub))

  private readonly hub = ActivitysControl.getInstance()
  /** The client type whose page is open or on its way. */
  private opened = NONE
  /** The one whose page has come. */
  private shown = NONE
  /** By place in the strip. */
  private news: readonly boolean[] = []

  openScene(): void {
    const scenes = SceneControl.getInstance().scenes()
    const above = scenes.slice(scenes.indexOf(this.scene) + 1)
    // A panel that lies over the hub may have led here: then the hub has to come out from under it.
    if (!this.isOnStage || above.some(({ row }) => row.hideold)) this.scene.showScene()
    else {
      // A box may, or the page itself: its boxes close, and it begins with what waits there.
      this.opened = NONE
      this.redraw()
    }
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_left.onClick(this, this.scroll, [-1])
    this.view.m_btn_right.onClick(this, this.scroll, [1])
    this.view.m_list_activitys.on(EventUI.SCROLL, this, this.showArrows)
    this.view.m_list_activitys.scrollPane!.hasArrows = true
    sceneHooks.addUIToActivity = page => this.addUI(page)
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
    this.opened = NONE
  }

  override updateOnHide(): void {
    this.closePages()
  }

  protected override draw(): void {
    const { view, hub } = this
    const icons = hub.icons()
    if (!icons.some(({ id }) => id === this.opened)) this.closeBoxes()
    const at = icons.findIndex(({ id }) => id === hub.m_activityType)
    if (at < 0) return void this.hideScene()
    const chosen = icons[at]
    const isOther = chosen.id !== this.opened
    if (isOther) hub.jumpActivityByFunctionID(chosen.id)
    // At midnight events that begin before it push it along the strip.
    const hasMoved = isOther || view.m_list_activitys.selectedIndex !== at
    view.m_loader_bg.url = chosen.img_bg
    view.m_list_activitys.fill(icons, (button, icon) => this.showIcon(button, icon))
    view.m_list_activitys.selectedIndex = at
    const { contentWidth } = view.m_list_activitys.scrollPane!
    view.m_btn_left.visible = view.m_btn_right.visible = contentWidth > view.m_list_activitys.width
    this.news = icons.map(({ id }) => hub.isNews(id))
    if (hasMoved) view.m_list_activitys.scrollToView(at)
    this.showArrows()
    if (!isOther) return
    this.opened = chosen.id
    openEvent(chosen.id)
  }

  /** Whether the hub stands on this client type. A page whose script came too late finds that it doesn't. */
  isOpenOn(clientType: number): boolean {
    return this.isOnStage && this.opened === clientType
  }

  /** A page that came too late has taken the place of the chosen one. */
  showChosenAgain(): void {
    if (this.isOnStage && this.opened !== NONE) openEvent(this.opened)
  }

  /** While on, neither the hub nor its page takes a tap. */
  activityTouch(block: boolean): void {
    this.scene.layerMask = block && this.isOnStage
  }

  /** The page before stays until this moment, so the hub is never empty. Dialogs above it stay too. */
  private addUI(page: Component): void {
    this.view.m_view_container.addChild(page)
    this.shown = this.opened
    this.closePages(page)
  }

  private closePages(but?: Component): void {
    for (const page of this.pages()) if (page.m_viewRender !== but) page.hideScene()
  }

  private closeBoxes(): void {
    for (const page of this.pages()) SceneControl.getInstance().popBoxesOn(page)
  }

  private pages(): readonly AbsScene[] {
    return SceneControl.getInstance()
      .scenes()
      .filter(({ row }) => row.layer === SceneLayer.activity)
  }

  private showIcon(button: UI_ButtonActivity, { id, icon }: ActivityInfoTableData): void {
    const isNew = VOActivityControl.getInstance().badges.has(id)
    button.name = `event_${id}`
    button.title = word(button.name).replace(TWO_WORDS, '$1\n$2')
    button.m_loader_icon.url = icon
    button.c_state_new.pageIf('new badge', isNew)
    showRedPoint(button, !isNew && hasRedPoint(id))
    button.setClick(this, this.choose, [id])
  }

  /** A page whose files could not be had is asked for again. */
  private choose(id: number): void {
    if (this.shown !== this.opened) this.opened = NONE
    this.hub.jumpActivityByFunctionID(id)
  }

  /**
   * Grey where the strip ends. Home's red point may be for an icon that is out of sight, so the arrow to it has one too.
   */
  private showArrows(): void {
    const { m_list_activitys: list, m_btn_left, m_btn_right } = this.view
    const { scrollX: left, contentWidth } = list.scrollPane!
    m_btn_left.grayed = left < 1
    m_btn_right.grayed = left + list.width > contentWidth - 1
    const isNewsWhere = (holds: (middle: number) => boolean): boolean =>
      this.news.some((isNews, at) => isNews && holds((at + 0.5) * GRID_WIDTH))
    showRedPoint(
      m_btn_left,
      isNewsWhere(middle => middle < left),
    )
    showRedPoint(
      m_btn_right,
      isNewsWhere(middle => middle > left + list.width),
    )
  }

  /**
   * To the next icon that stands across the edge or beyond it. Taps in a row add up; what a finger has left nearly there
   * counts as there.
   */
  private scroll(by: 1 | -1): void {
    const pane = this.view.m_list_activitys.scrollPane!
    const nextEdge = by > 0 ? Math.floor : Math.ceil
    pane.scrollTo((nextEdge((pane.scrollXAhead + by * NEARLY) / GRID_WIDTH) + by) * GRID_WIDTH, 0, true)
  }
}
