import { GuideType } from '../guideKinds'
import { VOGuideStateControl } from '../vos/VOGuideStateControl'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Waits for a scene to open. */
export class HandlerGuidePanelOpen extends AbsHandlerGuide {
  static readonly types = [GuideType.panelOpen]

  private isShown = false

  /** A whole battle may lie before it. */
  override get patience(): number {
    return this.row.delayTIme || Number.POSITIVE_INFINITY
  }

  override onStart(): void {
    const state = VOGuideStateControl.getInstance()
    if (!this.isShown) this.show()
    this.isShown = true
    this.pauseIfAsked()
    if (state.m_openedPanelId !== this.row.triggerByPanelId) return
    state.m_openedPanelId = 0
    this.hold()
    this.guideNext()
  }
}
