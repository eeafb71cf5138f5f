import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { GuideControl } from '../GuideControl'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'
import { isOpenTab, isPartOf, objectOf, rectOf } from './targets'

/** The hole of a UI object lies so far to its right. */
const SHIFT = 8

/** Waits for a tap on its target. */
export class HandlerGuideClick extends AbsHandlerGuide {
  static readonly types: readonly number[] = [GuideType.click, GuideType.seasonClick]

  private target: Sprite | undefined

  override onStart(): void {
    const { tooltips, buttonName } = this.row
    const byTooltips = tooltips.length > 1
    const target = this.find(byTooltips ? tooltips : buttonName[0], byTooltips)
    if (!this.canBeTapped(target)) return
    if (isOpenTab(target)) return void this.clicked()
    const rect = rectOf(target)
    if (!byTooltips && objectOf(target)) rect.x += SHIFT
    this.hold(target)
    this.show(rect)
    this.awaitTap(target)
    if (!byTooltips) this.pauseIfAsked()
  }

  /** The stage hears every tap. A row that is drawn anew under the finger forgets who else has listened to it. */
  protected awaitTap(target: Sprite): void {
    this.target = target
    this.listen(stage, 'click', this.tapped)
  }

  private tapped(tap: { target: Sprite }): void {
    if (isPartOf(this.target!, tap.target)) this.clicked()
  }

  private clicked(): void {
    if (this.row.Upgrade <= 0) this.resumeAndGoOn()
    else if (this.isCurrent) {
      GuideControl.getInstance().resumeBattle()
      GuideControl.getInstance().jumpguideid(this.row.Upgrade)
    }
  }
}
