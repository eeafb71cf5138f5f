import { opposite, SpReason } from '../../kinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, playerOfCamp } from '../pieces'
import { ChargeKind, chargeSkill } from './chargeSkill'

/** Gains p3 energy, or p1 percent of what the other camp has; all that it then owns counts for its damage. */
export class PveSkillEffectPlayerSneakSpAddDamage extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): boolean {
    const { p1, p2, p3 } = this.row
    const gained = p3 > 0 ? p3 : Math.floor(playerOfCamp(opposite(this.camp)).sp * (p1 / 100))
    changeEnergy(this.camp, gained, SpReason.matched)
    chargeSkill(this.source, ChargeKind.gained, gained, p2, playerOfCamp(this.camp).sp)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSneakSpAddDamage, [EffectType.skillStealsEnergy])
