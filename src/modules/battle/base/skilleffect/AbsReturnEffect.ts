import { hud } from '../seams/hud'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { AbsDelayedEffect } from './AbsDelayedEffect'

/** A piece that has left its square comes back to it a moment later. Nobody is summoned there meanwhile. */
export abstract class AbsReturnEffect extends AbsDelayedEffect {
  private square: VOTowerPosition | undefined

  check(): void {
    this.square = this.tower.m_voTowerPosition
    this.square.isAwaited = true
    this.summonInterval = 50
  }

  override resetToPool(): void {
    if (this.square) {
      this.square.isAwaited = false
      hud.setSpUI()
    }
    this.square = undefined
    super.resetToPool()
  }
}
