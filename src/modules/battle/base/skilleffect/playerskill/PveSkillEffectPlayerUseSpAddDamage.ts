import { SpReason } from '../../kinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, playerOfCamp } from '../pieces'
import { ChargeKind, chargeSkill } from './chargeSkill'

/** Spends p1 percent of the camp's energy on its damage. The skill takes the buff p2. */
export class PveSkillEffectPlayerUseSpAddDamage extends AbsRowEffect {
  check(): boolean {
    const spent = Math.floor(playerOfCamp(this.camp).sp * (this.row.p1 / 100))
    if (spent <= 0) return true
    changeEnergy(this.camp, -spent, SpReason.spent)
    chargeSkill(this.source, ChargeKind.spent, spent, this.row.p2, spent)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerUseSpAddDamage, [
    EffectType.skillSpendsEnergy,
    EffectType.mythicSpendsEnergy,
  ])
