import type {
  CSVRollerAvataTableData,
  CSVRollerData,
  CSVTrapAvataTableData,
  CSVTrapData,
} from '@/staticdata/monsters'
import { RoleType } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'

// Base class and subclasses share a file, because in files of their own they would import each other in a circle.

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

export class VOTrap extends VOPathUnit {
  override roleType: number = RoleType.trap
  /** Milliseconds that it has left. */
  lifeTime: number

  constructor(
    readonly csvTrapData: CSVTrapData,
    readonly csvTrapAvataTableData: CSVTrapAvataTableData,
    readonly voTower: VOTower,
  ) {
    super(csvTrapData, voTower)
    this.lifeTime = csvTrapData.lifeTime
  }
}

/** The `rotationType` of a roller's row. */
const Turning = { toHeading: 1, mirrored: 2 } as const

export class VORoller extends VOPathUnit {
  override roleType: number = RoleType.roller
  /** How many it has damaged, for effects that grow with it. */
  monsterNum = 0
  /** Those that it has shot at; each only once. */
  readonly monsterIdVec: number[] = []
  /** It looks to the right in its file, and is shown the other way round. */
  isMirrored = false

  constructor(
    readonly csvRollerData: CSVRollerData,
    readonly csvRollerAvataTableData: CSVRollerAvataTableData,
    attackRole: VORole,
  ) {
    super(csvRollerData, attackRole)
  }

  /** Turns to where its way leads on: so far to the left, and so far up. */
  turnTo(left: number, up: number): void {
    const { rotationType } = this.csvRollerData
    if (rotationType === Turning.toHeading) this.rotation = Math.atan2(up, left) - Math.PI / 2
    this.isMirrored = rotationType === Turning.mirrored && left < 0 && up === 0
  }
}
