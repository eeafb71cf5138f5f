/*
 * Carries a bullet from its launch to the impact. Entering starts what the skill adds to its
 * flight, works out how long the flight lasts and picks a movement for the skill's type. Each
 * refresh first makes sure that the target can still be hit, then moves the bullet and counts the
 * time down. The movement only sets the position; the countdown here decides when the impact
 * comes.
 */
import type { ForEach } from '@/utils/ForEach'
import { PveBuffUtils } from '../../buff/PveBuffUtils'
import { BulletState, RoleType } from '../../kinds'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import type { VORole } from '../../vos/VORole'
import { animationTime } from '../animationTime'
import { type AbsSkillMove, SkillMove, timeAtSpeed, turnTowards } from '../move/AbsSkillMove'
import { SkillMoveBezier } from '../move/SkillMoveBezier'
import { SkillMoveLinear } from '../move/SkillMoveLinear'
import { SkillMoveOnTarget } from '../move/SkillMoveOnTarget'
import { SkillMoveParabola } from '../move/SkillMoveParabola'
import { PveBulletControl } from '../PveBulletControl'
import { AbsStateBullet } from './AbsStateBullet'

/** As `flyDuration`: the flight takes as long as its animation. */
const AS_ANIMATION = -1

const MOVES: ForEach<Omit<typeof SkillMove, 'onTarget'>, (new () => AbsSkillMove) | undefined> = {
  [SkillMove.parabola]: SkillMoveParabola,
  [SkillMove.linear]: SkillMoveLinear,
  [SkillMove.bezier]: SkillMoveBezier,
}

/** The flight to the target. */
export class StateBulletFlyAssignTarget extends AbsStateBullet {
  /**
   * One movement for each type, made at first use and then reused. It keeps the values of its last
   * flight, so `reset` must run before `refresh`.
   */
  private readonly moves: AbsSkillMove[] = []
  private move!: AbsSkillMove
  private timeLeft = 0

  override enter(): void {
    const bullet = this.voRole
    const { csvSkillData: skill, attackTarget: attacker, hurtTarget: target } = bullet
    if (!target) return void this._bo.switchState(BulletState.lost)
    PveBulletControl.getInstance().addBullets(skill.bulletsInitFly, attacker, target)
    PveBuffUtils.addBuffs(skill.buffsInitFly, this._bo, attacker, target)
    // No flight at all: the bullet only turns to its target, and no movement is picked or reset.
    if (skill.flyDuration === 0) {
      turnTowards(bullet, target.x - bullet.x, target.y - bullet.y)
      return void this._bo.switchState(BulletState.impact)
    }
    const duration =
      skill.flyDuration === AS_ANIMATION ? animationTime(skill.animationIdFly) : skill.flyDuration
    // A speed wins over a duration: a linear skill at speed 2 with its target 500 points away
    // flies 250 milliseconds. The movement reads `flyDuration` itself, so with -1 and no speed it
    // has no flight time and keeps the bullet on the target while this countdown runs.
    this.timeLeft = timeAtSpeed(bullet, target) ?? duration
    bullet.animationId = skill.animationIdFly
    this.move = this.getSkillMove(skill.typeSkillMove)
    this.move.reset(bullet, target)
  }

  override refresh(elapsedMs: number): void {
    // Checked before the move, so a bullet does not go on after a monster that is gone or dead.
    if (!this.isInReach(this.voRole.hurtTarget)) return void this._bo.switchState(BulletState.lost)
    this.move.refresh(elapsedMs)
    this.timeLeft -= elapsedMs
    if (this.timeLeft <= 0) this._bo.switchState(BulletState.impact)
  }

  private getSkillMove(type: number): AbsSkillMove {
    this.moves[type] ??= new (MOVES[type] ?? SkillMoveOnTarget)()
    return this.moves[type]
  }

  private isInReach(target: VORole | undefined): boolean {
    if (!target) return false
    if (target.roleType === RoleType.point) return true
    const monster = PveMonsterControl.getInstance().getMonsterByGid(target.gid)
    if (!monster || monster.isRemove || !monster.isCanBeAttacked) return false
    return monster.voRole.hp > 0 && monster.voRole.isEqualCamp(this.voRole.campId)
  }
}
