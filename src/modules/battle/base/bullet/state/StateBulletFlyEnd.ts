/*
 * Strikes once on entering, then waits until the hit animation's time has run out. On entry it
 * claims a place for the hit effect on the target, and on exit it gives that place back, so the
 * two must stay paired. Refreshing does nothing but count down to the end state.
 */
import { BulletState, Camp } from '../../kinds'
import { extras } from '../../seams/extras'
import { show } from '../../seams/show'
import { EffectType } from '../../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../skilleffect/PveSkillEffectControl'
import { isSpecialSkill } from '../../tower/isSpecialSkill'
import { animationTime } from '../animationTime'
import { PveBulletControl } from '../PveBulletControl'
import { AbsStateBullet } from './AbsStateBullet'

/** Effects of the skill itself that follow its impact, in order. */
const IMPACT_HOOKS = [EffectType.blast, EffectType.buffOnBuffedMonster] as const

/** The impact: one hit, and the time that it shows. */
export class StateBulletFlyEnd extends AbsStateBullet {
  private timeLeft = 0
  private isShown = false

  override enter(): void {
    const bullet = this.voRole
    const { csvSkillData: skill, attackTarget: attacker, hurtTarget: target } = bullet
    if (!target) return void this._bo.switchState(BulletState.lost)
    // The answer is kept because `exit` must release only what was claimed here. If the target
    // takes no more hit effects, the bullet gets animation 0, but the hit below still counts.
    this.isShown = target.isCanAddHitEffct()
    bullet.animationId = this.isShown ? skill.animationIdBoom : 0
    this.timeLeft = animationTime(bullet.animationId)
    if (skill.animationIdBoomSpecial) show.limitedEffect(target, skill.animationIdBoomSpecial, attacker)
    if (bullet.campId === Camp.own) show.attackSound(skill.hitSoundId, isSpecialSkill(skill))
    this.placeOn(target)
    PveBulletControl.getInstance().hurtRange(this._bo)
    if (skill.trapsInitBoom?.id) extras.addTrap(skill.trapsInitBoom, attacker, target, bullet.distance)
    // These run after the hit, for what they do and not for a number: the result of `check` is
    // dropped.
    for (let i = 0; i < IMPACT_HOOKS.length; i++)
      PveSkillEffectControl.getInstance().check(attacker, target, skill, IMPACT_HOOKS[i], false)
  }

  override refresh(elapsedMs: number): void {
    this.timeLeft -= elapsedMs
    if (this.timeLeft <= 0) this._bo.switchState(BulletState.end)
  }

  override exit(): void {
    if (this.isShown) this.voRole.hurtTarget?.reduceHitEffct()
    // Cleared so that a further exit cannot release the same place twice.
    this.isShown = false
  }
}
