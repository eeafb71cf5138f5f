import { GuideType } from '../guideKinds'
import { HandlerGuideMouseRelease } from './HandlerGuideMouseRelease'

/** A drag that only a merge completes: a piece that is lifted and put back is dropped too. */
export class HandlerGuideMix extends HandlerGuideMouseRelease {
  static override readonly types = [GuideType.merge]

  towerMixFinish(): void {
    if (this.m_voGuide.isHasRunned) this.resumeAndGoOn()
  }

  protected override dropped(): void {}
}
