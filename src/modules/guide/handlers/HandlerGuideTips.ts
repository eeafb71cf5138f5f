import { GuideType } from '../guideKinds'
import { HandlerGuideDelayToNext } from './HandlerGuideDelayToNext'

/** Says something; after its time a tap anywhere goes on. A pause stays for a later step to lift. */
export class HandlerGuideTips extends HandlerGuideDelayToNext {
  static override readonly types: readonly number[] = [GuideType.tips]

  protected override timeIsUp(): void {
    this.m_isTouchable = true
    this.overlay.offerTap()
  }
}
