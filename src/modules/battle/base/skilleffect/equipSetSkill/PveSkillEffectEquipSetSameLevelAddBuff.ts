import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** A new piece at the merge level of its carrier gets the listed buffs. */
export class PveSkillEffectEquipSetSameLevelAddBuff extends AbsRowEffect {
  check(): unknown {
    if (this.hurtTarget) giveBuffs(this.hurtTarget, this.row.structIntVec, this.source)
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSetSameLevelAddBuff, [EffectType.equipAtSameLevel])
