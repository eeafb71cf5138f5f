import { GuideControl } from '../GuideControl'
import { GuideType } from '../guideKinds'
import { GuideAutoOpenPanelControl } from '../panel_guide/GuideAutoOpenPanelControl'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Plays one of the short illustrated panels. */
export class HandlerGuideAutoPanel extends AbsHandlerGuide {
  static readonly types = [GuideType.autoPanel]

  override onStart(): void {
    if (GuideControl.getInstance().isBehindBox) return
    this.hold()
    this.pauseIfAsked()
    this.show()
    if (!GuideAutoOpenPanelControl.getInstance().update(this.m_voGuide, () => this.resumeAndGoOn()))
      this.resumeAndGoOn()
  }

  override onEnd(): void {
    super.onEnd()
    GuideAutoOpenPanelControl.getInstance().removePanel()
  }
}
