/*
 * Runs three countdowns for an explosion: entering sets them up and puts the bullet on its target,
 * and each refresh lowers them, strikes when a hit is due and leaves for the end state when the
 * time is over. Damage itself is left to the bullet control.
 */
import { PveBuffUtils } from '../../buff/PveBuffUtils'
import { BulletState, Camp } from '../../kinds'
import { show } from '../../seams/show'
import { isSpecialSkill } from '../../tower/isSpecialSkill'
import { animationTime } from '../animationTime'
import { PveBulletControl } from '../PveBulletControl'
import { AbsStateBullet } from './AbsStateBullet'

/** An explosion at the target that hits again and again. It ends with its animation, even if hits are left. */
export class StateBulletBoom extends AbsStateBullet {
  private untilHit = 0
  private hitsLeft = 0
  private timeLeft = 0

  override enter(): void {
    const bullet = this.voRole
    const { csvSkillData: skill, attackTarget: attacker, hurtTarget: target } = bullet
    if (!target) return void this._bo.switchState(BulletState.lost)
    bullet.rotation = 0
    bullet.animationId = skill.animationIdBoom
    PveBulletControl.getInstance().addBullets(skill.bulletsInitBoom, attacker, target)
    PveBuffUtils.addBuffs(skill.buffsInitBoom, this._bo, attacker, target)
    this.untilHit = skill.damageDelay
    this.hitsLeft = skill.hitCount
    // Not the skin's animation: a skin must not change how often a skill hits.
    this.timeLeft = animationTime(skill.animationIdBoom) || Number.POSITIVE_INFINITY
    this.placeOn(target)
  }

  override refresh(elapsedMs: number): void {
    this.untilHit -= elapsedMs
    if (this.untilHit <= 0 && this.hitsLeft > 0) {
      const { campId, csvSkillData: skill } = this.voRole
      // True for the first hit only, since the count drops right after; later hits are silent.
      if (campId === Camp.own && this.hitsLeft === skill.hitCount)
        show.attackSound(skill.hitSoundId, isSpecialSkill(skill))
      // Set anew and not added to, so one refresh strikes at most once and a frame's overshoot is
      // dropped: an interval of 200 with frames of 16 gives a hit every 208 milliseconds.
      this.untilHit = skill.hitIntervale
      this.hitsLeft--
      PveBulletControl.getInstance().hurtRange(this._bo)
    }
    this.timeLeft -= elapsedMs
    // Without an animation time the countdown stays infinite, and the last hit ends the state
    // instead.
    const isOver = Number.isFinite(this.timeLeft) ? this.timeLeft <= 0 : this.hitsLeft === 0
    if (isOver) this._bo.switchState(BulletState.end)
  }
}
