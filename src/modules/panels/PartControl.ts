import { type Drawer, drawFor, nowDrawn } from '@/common/scene/answers'
import { ViewControl } from '@/common/scene/ViewControl'
import type { Component } from '@/uikit/Component'

/** The control of a part of a panel, such as the page behind a tab. It is written like a panel, and has no scene. */
export abstract class PartControl<View extends Component = Component> extends ViewControl<View> {
  isOnStage = false
  private isBound = false
  /** With which it was drawn first: it may be drawn again alone. */
  private panel: Drawer | undefined

  constructor(readonly view: View) {
    super()
  }

  override onShown(): void {
    if (!this.isOnStage) this.enter()
    super.onShown()
  }

  override onClosed(): void {
    if (!this.isOnStage) return
    this.isOnStage = false
    super.onClosed()
    this.updateOnHide()
  }

  protected override drawAll(): void {
    this.panel = nowDrawn() ?? this.panel
    drawFor(this.panel, () => super.drawAll())
  }

  private enter(): void {
    this.isOnStage = true
    if (!this.isBound) this.initOnceWhenOnShow()
    this.isBound = true
    this.updateOnShow()
  }
}
