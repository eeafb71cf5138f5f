import type { CSVRollerData, CSVTrapData } from '@/staticdata/monsters'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { VORole } from './VORole'

/** What traps and rollers have in common: a place on their camp's path, and somebody in whose name they shoot. */
export abstract class VOPathUnit extends VORole {
  /** From the start of the path. */
  curDistance = 0

  constructor(
    readonly row: CSVTrapData | CSVRollerData,
    /** A copy, since the unit outlasts its owner. */
    readonly attackRole: VORole,
  ) {
    super()
    this.gid = PveIDUtils.getIDRole()
  }

  override inSkin(animationId: number): number {
    return this.attackRole.inSkin(animationId)
  }

  putAt(distance: number): void {
    this.curDistance = distance
    PveMapControl.getInstance().getPointByDistance(this.campId, distance, this)
  }
}
