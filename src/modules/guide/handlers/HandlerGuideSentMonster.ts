import { stage } from '@/engine/Stage'
import { GuideControl } from '../GuideControl'
import { guideHooks } from '../guideHooks'
import { GuideType } from '../guideKinds'
import { HandlerGuideTips } from './HandlerGuideTips'
import { rectOf } from './targets'

const PATIENCE_MS = 20_000

/** Waits for a beaten monster on its way to the rival, and holds it up in mid-air while it says something. */
export class HandlerGuideSentMonster extends HandlerGuideTips {
  static override readonly types = [GuideType.sentMonster]

  override get patience(): number {
    return PATIENCE_MS
  }

  override onStart(): void {
    const monster = guideHooks.sentMonster()
    // The next one will do, if this one would snatch a piece out of the player's hand.
    if (!monster || stage.pointer.isDown) return
    this.pauseIfAsked()
    this.hold()
    this.show(rectOf(monster))
    this.awaitTime()
  }

  override onComplete(): void {
    GuideControl.getInstance().resumeBattle()
  }
}
