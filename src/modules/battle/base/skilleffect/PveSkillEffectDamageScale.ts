import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Times p4 against the monster types of the second list. */
export class PveSkillEffectDamageScale extends AbsTowerEffect<number> {
  check(): number {
    const { p4, structIntVec_ext: types } = this.row
    return types.includes(this.monster.csvMonsterData.type) ? this.data * p4 : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectDamageScale, [EffectType.damageScale])
