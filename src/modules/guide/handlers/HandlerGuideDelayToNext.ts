import { timer } from '@/engine/Timer'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Shows something for a time. */
export class HandlerGuideDelayToNext extends AbsHandlerGuide {
  static readonly types: readonly number[] = [GuideType.delay]

  /** Its time is not that of waiting for a target. */
  override get patience(): number {
    return Number.POSITIVE_INFINITY
  }

  override onStart(): void {
    this.pauseIfAsked()
    this.hold()
    this.highlight()
    this.awaitTime()
  }

  protected awaitTime(): void {
    timer.once(this.row.delayTIme, this, this.timeIsUp)
  }

  protected timeIsUp(): void {
    this.resumeAndGoOn()
  }
}
