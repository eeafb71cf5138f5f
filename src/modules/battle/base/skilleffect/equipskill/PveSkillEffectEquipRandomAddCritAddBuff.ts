import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** With every attack the piece gets the listed buffs. */
export class PveSkillEffectEquipRandomAddCritAddBuff extends AbsRowEffect {
  check(): void {
    giveBuffs(this.source, this.row.structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipRandomAddCritAddBuff, [EffectType.equipBuffPerAttack])
