/*
 * Gives the bullet states a shared way to put a bullet on its target, at the height where it is
 * hit and shifted by the skill's own offsets.
 */
import { AbsState } from '../../AbsState'
import { RoleType } from '../../kinds'
import { HEIGHT } from '../../rules'
import type { VORole } from '../../vos/VORole'
import type { BOBullet } from '../BOBullet'

export class AbsStateBullet extends AbsState<BOBullet> {
  /** Puts the bullet where it strikes its target. */
  protected placeOn(target: VORole): void {
    const bullet = this.voRole
    // A point has no body, so it is struck at its own position.
    const height = target.roleType === RoleType.point ? 0 : HEIGHT.hit
    bullet.x = target.x + bullet.csvSkillData.bornOffsetX
    bullet.y = target.y - height + bullet.csvSkillData.bornOffsetY
  }
}
