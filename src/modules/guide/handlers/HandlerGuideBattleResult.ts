import { guideHooks } from '../guideHooks'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Waits for the battle's result, and leads out of it without an end screen. */
export class HandlerGuideBattleResult extends AbsHandlerGuide {
  static readonly types = [GuideType.battleResult]

  override get patience(): number {
    return Number.POSITIVE_INFINITY
  }

  override onStart(): void {
    if (!guideHooks.isOver()) return
    this.hold()
    this.guideNext()
    guideHooks.leave()
  }
}
