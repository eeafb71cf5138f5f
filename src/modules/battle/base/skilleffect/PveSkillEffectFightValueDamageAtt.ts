import { AbsTowerEffect } from './AbsTowerEffect'
import { powerAbove } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds p4 for every power of ten by which the player's fight power exceeds p2. */
export class PveSkillEffectFightValueDamageAtt extends AbsTowerEffect<number> {
  check(): number {
    const { p2, p4 } = this.row
    return p2 ? this.data + powerAbove(this.camp, p2) * p4 : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectFightValueDamageAtt, [EffectType.damageByFightPower])
