import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** p3 percent more for every p1 energy that the skill keeps, up to p2 percent. */
export class PveSkillEffectPlayerSpAttackAddDamage extends AbsRowEffect<number> {
  check(): number {
    const { p1, p2, p3 } = this.row
    const percent = p1 ? Math.min(Math.floor(playerOfCamp(this.camp).spAttack / p1) * p3, p2) : 0
    return this.data + (this.data * Math.max(percent, 0)) / 100
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSpAttackAddDamage, [EffectType.skillDamageByEnergy])
