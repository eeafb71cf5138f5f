import { EventUI } from '@/uikit/EventUI'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'
import { centreOf, rectOf } from './targets'

/** Waits for the second target to be dropped on the first. */
export class HandlerGuideMouseRelease extends AbsHandlerGuide {
  static readonly types: readonly number[] = [GuideType.drag]

  override onStart(): void {
    const target = this.find(this.row.buttonName[0])
    const source = this.find(this.row.buttonName2)
    // Without something to drag the step could never be completed.
    if (!target || !this.canBeTapped(source)) return
    const [to, from] = [rectOf(target), rectOf(source)]
    this.hold(source)
    this.show(to, from)
    this.pauseIfAsked()
    this.playTransition(() => this.resumeAndGoOn(), centreOf(to), centreOf(from))
    this.listen(target, EventUI.DROP, this.dropped)
  }

  protected dropped(data: unknown): void {
    if (data) this.resumeAndGoOn()
  }
}
