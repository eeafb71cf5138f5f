import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** p2 percent more for every monster that the camp has frozen. */
export class PveSkillEffectAddHurtByStaticMonsterNumber extends AbsRowEffect<number> {
  check(): number {
    return this.data * (1 + (this.row.p2 * playerOfCamp(this.camp).frozenNum) / 100)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectAddHurtByStaticMonsterNumber, [EffectType.damageRateByFrozen])
