import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { go } from '@/modules/utils/go'
import { GuideType } from '../guideKinds'
import { VOGuideStateControl } from '../vos/VOGuideStateControl'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** The tutorial is over, and the greetings that have waited for that may come. */
export class HandlerGuideOver extends AbsHandlerGuide {
  static readonly types = [GuideType.over]

  override onStart(): void {
    this.hold()
    VOGuideStateControl.getInstance().m_allGuideEndBol = true
    VOGuideLevelControl.getInstance().forgetShows()
    this.resumeAndGoOn()
    go.nextPopUp()
  }
}
