import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** Its carrier aims at any monster, and its hits leave the listed buffs. */
export class PveSkillEffectEquipRandomTargetAddBuff extends AbsRowEffect {
  check(): unknown {
    if (this.hurtTarget) giveBuffs(this.hurtTarget, this.row.structIntVec, this.source)
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipRandomTargetAddBuff, [EffectType.equipBuffTarget])
