import { RoleType } from '../kinds'
import { VORole } from './VORole'

/** A bare point of the map, for a bullet to aim at. */
export class VORoleAssetPoint extends VORole {
  override roleType: number = RoleType.point
}
