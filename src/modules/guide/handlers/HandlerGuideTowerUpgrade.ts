import { setting } from '@/modules/utils/setting'
import { guideHooks } from '../guideHooks'
import { GuideType } from '../guideKinds'
import { HandlerGuideClick } from './HandlerGuideClick'
import { rectOf } from './targets'

/** Waits until a hero can be levelled up in the battle, and then for the tap on its card. */
export class HandlerGuideTowerUpgrade extends HandlerGuideClick {
  static override readonly types = [GuideType.towerUpgrade]

  override onStart(): void {
    const least = setting('guide_towerUpgrade_minNum')
    const card = guideHooks.levelUpCard()?.displayObject
    if (guideHooks.ownPieces() < least || !this.canBeTapped(card)) return
    this.hold(card)
    this.pauseIfAsked()
    const rect = rectOf(card)
    this.highlight(rect)
    this.overlay.addGuideArrow(this.m_voGuide, rect)
    this.awaitTap(card)
  }
}
