import type { VORole } from '../../vos/VORole'
import type { VORoleBullet } from '../../vos/VORoleBullet'
import { AbsSkillMove, lengthOf } from './AbsSkillMove'

/** How high the curve's handles stand for each point of distance. */
const LIFT = 180 / 285

/** In an arch that is the higher, the farther the target is. */
export class SkillMoveBezier extends AbsSkillMove {
  private lift = 0
  private endX = 0
  private endY = 0

  override reset(bullet: VORoleBullet, target: VORole): void {
    super.reset(bullet, target)
    this.lift = LIFT * lengthOf(target.x - bullet.bornX, target.y - bullet.bornY)
    this.endX = target.x
    this.endY = target.y
  }

  protected fly(time: number): void {
    if (this.isFollowing) {
      this.endX = this.target.x
      this.endY = this.target.y
    }
    const { bornX, bornY } = this.bullet
    const share = time / this.flyTimeTotal
    // Each handle stands straight above its end, so the cubic curve is a smooth step plus an arch.
    const along = share * share * (3 - 2 * share)
    const arch = 3 * share * (1 - share) * this.lift
    this.stepTo(bornX + (this.endX - bornX) * along, bornY + (this.endY - bornY) * along - arch)
  }
}
