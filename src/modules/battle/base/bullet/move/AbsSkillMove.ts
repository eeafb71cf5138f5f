import { RoleType } from '../../kinds'
import { HEIGHT } from '../../rules'
import type { VORole } from '../../vos/VORole'
import type { VORoleBullet } from '../../vos/VORoleBullet'

/** A skill's `typeSkillMove`. */
export const SkillMove = { parabola: 1, linear: 2, bezier: 3, onTarget: 4 } as const

/** A skill's `targetType`: whether the flight follows its target, and whether to the feet or the body. */
export const Aim = { fixedFeet: 1, followFeet: 2, followBody: 3, fixedBody: 4 } as const

/** Pictures of bullets point down. */
export function turnTowards(bullet: VORole, dx: number, dy: number): void {
  bullet.rotation = Math.atan2(dy, dx) - Math.PI / 2
}

export const lengthOf = (dx: number, dy: number): number => Math.sqrt(dx * dx + dy * dy)

/** Milliseconds to the target, if the skill flies at a speed and not for a time. */
export function timeAtSpeed(bullet: VORoleBullet, target: VORole): number | undefined {
  const { typeSkillMove, flySpeed } = bullet.csvSkillData
  if (typeSkillMove !== SkillMove.linear || !flySpeed) return undefined
  return lengthOf(target.x - bullet.x, target.y - bullet.y) / flySpeed
}

/** How a bullet gets to its target. The flight, not the movement, decides when it is there. */
export abstract class AbsSkillMove {
  protected bullet!: VORoleBullet
  protected target!: VORole
  protected flyTimeTotal = 0
  /** Points a millisecond; whole ones at the launch. */
  protected speedX = 0
  protected speedY = 0
  /** From the target's feet to where it is hit. */
  protected offsetY = 0
  private passTime = 0

  reset(bullet: VORoleBullet, target: VORole): void {
    const { targetType, flyDuration } = bullet.csvSkillData
    this.bullet = bullet
    this.target = target
    const isAtFeet = targetType <= Aim.followFeet || target.roleType === RoleType.point
    this.offsetY = isAtFeet ? 0 : -HEIGHT.hit
    this.passTime = 0
    const total = Math.trunc(timeAtSpeed(bullet, target) ?? flyDuration)
    this.flyTimeTotal = total
    this.speedX = total > 0 ? Math.trunc((target.x - bullet.bornX) / total) : 0
    this.speedY = total > 0 ? Math.trunc((target.y - bullet.bornY) / total) : 0
  }

  refresh(elapsedMs: number): void {
    this.passTime += elapsedMs
    if (this.flyTimeTotal > 0) {
      this.fly(Math.min(this.passTime, this.flyTimeTotal), elapsedMs)
      this.bullet.y += (this.offsetY / this.flyTimeTotal) * elapsedMs
    } else {
      this.bullet.x = this.target.x
      this.bullet.y = this.target.y + this.offsetY
    }
  }

  /** `time` is never more than the flight's. */
  protected abstract fly(time: number, elapsedMs: number): void

  /** Whether the end of a curve goes with the target. */
  protected get isFollowing(): boolean {
    const { targetType } = this.bullet.csvSkillData
    return targetType === Aim.followFeet || targetType === Aim.followBody
  }

  /** One step along a curve. */
  protected stepTo(x: number, y: number): void {
    const { bullet } = this
    if (this.isFollowing && bullet.csvSkillData.isRotation) turnTowards(bullet, x - bullet.x, y - bullet.y)
    bullet.x = x
    bullet.y = y
  }
}
