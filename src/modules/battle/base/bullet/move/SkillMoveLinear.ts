/*
 * Moves a bullet at the launch speed that the base class worked out, or corrects that speed after
 * each step so that a moving target is still met on time.
 */
import type { VORole } from '../../vos/VORole'
import type { VORoleBullet } from '../../vos/VORoleBullet'
import { AbsSkillMove, Aim, turnTowards } from './AbsSkillMove'

/** Straight to where the target stood, or homing. */
export class SkillMoveLinear extends AbsSkillMove {
  override reset(bullet: VORoleBullet, target: VORole): void {
    super.reset(bullet, target)
    turnTowards(bullet, target.x - bullet.x, target.y + this.offsetY - bullet.y)
  }

  protected fly(time: number, elapsedMs: number): void {
    const { bullet, target } = this
    const left = this.flyTimeTotal - time
    if (bullet.csvSkillData.targetType === Aim.fixedFeet) {
      bullet.x = bullet.bornX + time * this.speedX
      bullet.y = bullet.bornY + time * this.speedY
    } else if (left > 0) {
      bullet.x += this.speedX * elapsedMs
      bullet.y += this.speedY * elapsedMs
      if (bullet.csvSkillData.isRotation) turnTowards(bullet, target.x - bullet.x, target.y - bullet.y)
      // The distance left over the time left: with 300 points and 100 milliseconds to go, the next
      // step makes 3 points a millisecond. `left` is above 0 in this branch, so the division
      // holds.
      this.speedX = (target.x - bullet.x) / left
      this.speedY = (target.y - bullet.y) / left
    } else {
      bullet.x = target.x
      bullet.y = target.y
    }
  }
}
