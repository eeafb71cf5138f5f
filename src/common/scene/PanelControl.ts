import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { timer } from '@/engine/Timer'
import type { Component } from '@/uikit/Component'
import { AbsScene, type ControlClass, type ViewClass } from './AbsScene'
import { type Drawer, drawFor, type News } from './answers'
import type { IControl } from './IControl'
import { SceneControl } from './SceneControl'
import type { SceneEntry } from './sceneKinds'
import { ViewControl } from './ViewControl'

const PATIENCE_MS = 16_000

/** The control of one screen, with its scene. `src/modules/panels/README.md` tells how to write one. */
export abstract class PanelControl<View extends Component, Event extends string = string>
  extends ViewControl<View, Event>
  implements IControl, Drawer
{
  readonly scene: AbsScene<View>
  /** What it watches because it was drawn from a store's answers. */
  private readonly heeded = new Set<News>()
  /** The news that it waits for to fill what is empty, as long as it does. */
  private gap: readonly News[] = []

  constructor(viewClass: ViewClass<View>, { id }: SceneEntry) {
    super()
    this.scene = new AbsScene(viewClass, this.constructor as unknown as ControlClass, id)
  }

  /** Absent before the first opening. */
  get view(): View {
    return this.scene.m_viewRender
  }

  get isOnStage(): boolean {
    return SceneControl.getInstance().isOnStage(this.scene)
  }

  hideScene(): void {
    this.scene.hideScene()
  }

  /**
   * Nothing on the panel takes a tap until the server has answered this message, or can't any more; a longer wait shows.
   * For requests that must not be sent twice, where no wait covers the whole screen anyway.
   */
  lockUntil(message: Message): void {
    this.unlock()
    this.scene.layerMask = true
    PanelSubloadingControl.getInstance().begin(this)
    MessageManager.getInstance().onceSettled(message, this, this.unlock)
    timer.once(PATIENCE_MS, this, this.unlock)
  }

  override onClosed(): void {
    super.onClosed()
    PanelSubloadingControl.getInstance().end(this)
    this.closeGap()
    this.heeded.clear()
  }

  /** What its parts show counts too: they are drawn with it, and held with it. */
  protected override drawAll(): void {
    drawFor(this, () => super.drawAll())
  }

  heed(news: News): void {
    if (this.heeded.has(news) || !this.isOnStage) return
    this.heeded.add(news)
    this.watch(...news)
  }

  lack(...ends: readonly News[]): void {
    if (this.gap.length || !this.isOnStage) return
    this.gap = ends
    PanelSubloadingControl.getInstance().begin(ends)
    for (const [store, type] of ends) store.once(type, ends, () => this.closeGap())
  }

  private closeGap(): void {
    const { gap } = this
    this.gap = []
    PanelSubloadingControl.getInstance().end(gap)
    for (const [store] of gap) store.offAllCaller(gap)
  }

  private unlock(): void {
    MessageManager.getInstance().settled.offAllCaller(this)
    timer.clear(this, this.unlock)
    PanelSubloadingControl.getInstance().end(this)
    this.scene.layerMask = false
  }

  /** The close button closes, unless the panel has given it something else to do. */
  onMade(): void {
    const close = this.view.getChild('btn_close')
    if (!close) return
    close.displayObject.closes = true
    if (!close.displayObject.hearers('click')?.length) close.onClick(this, this.hideScene)
  }

  updateOnAnimationComplete?(): void
  getTextureList?(): readonly string[]
}
