import { AbsTowerEffect } from './AbsTowerEffect'
import { playSound } from './deeds'
import { EffectType } from './effectTypes'
import { give, unitOf, withdraw } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Adds its strength for every p1 hits in a row on one monster, as often as the attribute p2 says. At that limit
 * the piece has the second list's buffs.
 */
export class PveSkillEffectAttackNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { tower, row } = this
    const record = tower.m_attack_target[row.p3]
    if (!record) return this.data
    const limit = tower.getCurrentAttributeByType(row.p2)
    const steps = Math.min(Math.floor(record.attackNum / row.p1), limit)
    if (steps >= limit) give(unitOf(tower), row.structIntVec_ext)
    else withdraw(unitOf(tower), row.structIntVec_ext)
    playSound(tower, row.soundID)
    return this.data + steps * this.strength
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectAttackNumAddDamage, [EffectType.damagePerHitInARow])
