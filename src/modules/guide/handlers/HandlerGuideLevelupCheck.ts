import { GuideControl } from '../GuideControl'
import { GuideType } from '../guideKinds'
import { VOGuideStateControl } from '../vos/VOGuideStateControl'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Goes on if the role has risen a level, and otherwise to the guide that the row names, if it names one. */
export class HandlerGuideLevelupCheck extends AbsHandlerGuide {
  static readonly types = [GuideType.levelupCheck]

  override onStart(): void {
    const state = VOGuideStateControl.getInstance()
    const hasRisen = state.m_islevelup
    state.m_islevelup = false
    this.show()
    this.hold()
    if (hasRisen || this.row.jumpguideid <= 0) this.guideNext()
    else GuideControl.getInstance().jumpguideid(this.row.jumpguideid)
  }
}
