import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Marks the beginning of a battle's guide. */
export class HandlerGuidePve extends AbsHandlerGuide {
  static readonly types = [GuideType.pve]

  override onStart(): void {
    this.hold()
    this.guideNext()
  }
}
