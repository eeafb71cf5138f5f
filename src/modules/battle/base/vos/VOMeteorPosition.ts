import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { AbsPositionMarker } from './AbsPositionMarker'

const ACTIVATED_LOOK = 14002032

/** A square that waits for the right piece to reach it. */
export class VOMeteorPosition extends AbsPositionMarker {
  static readonly pool = new ObjectPoolItemUtils(VOMeteorPosition)

  /** On top it draws above the pieces. */
  resetEffect(isOnTop = false): void {
    this.show(isOnTop)
  }

  activationSkillEffect(): void {
    this.positionEffect?.resetID(ACTIVATED_LOOK)
  }

  remove(): void {
    VOMeteorPosition.pool.putObj(this)
  }
}
