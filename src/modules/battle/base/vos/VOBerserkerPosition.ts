import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { AbsPositionMarker } from './AbsPositionMarker'

/** A square on which a family's pieces get its buffs. */
export class VOBerserkerPosition extends AbsPositionMarker {
  static readonly pool = new ObjectPoolItemUtils(VOBerserkerPosition)

  resetEffect(): void {
    this.show(false)
  }

  /** After `boneID` has changed. */
  resetUIEffect(): void {
    this.positionEffect?.resetID(this.boneID)
  }

  remove(): void {
    VOBerserkerPosition.pool.putObj(this)
  }
}
