import { stage } from '@/engine/Stage'
import { tweens } from '@/engine/Tweens'
import { LoadingGraphics } from '@/LoadingGraphics'

const APPEARS_MS = 150

/** Turns in the middle of the screen while the player waits, until it is destroyed. It takes no taps. */
export class LoadingSign extends LoadingGraphics {
  constructor() {
    super()
    this.name = 'panel_wait'
    this.touchable = false
    this.graphics.circle(0, 0, 60, { color: '#0d1533', opacity: 0.7 })
    this.centerX = this.centerY = 0
    stage.addChild(this)
    // Softly: most waits are over soon after.
    this.alpha = 0
    tweens.to(this, { alpha: 1 }, APPEARS_MS)
  }

  override destroy(withChildren = true): void {
    tweens.clearAll(this)
    super.destroy(withChildren)
  }
}
