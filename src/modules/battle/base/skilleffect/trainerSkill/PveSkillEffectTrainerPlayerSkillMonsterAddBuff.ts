import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { monstersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** After the player skill, the camp's monsters get the listed buffs. */
export class PveSkillEffectTrainerPlayerSkillMonsterAddBuff extends AbsRowEffect {
  check(): boolean {
    const isOneLine = VOPveControl.getInstance().isOneLineTypeMod()
    for (const monster of monstersOn(isOneLine ? undefined : this.camp))
      giveBuffs(monster, this.row.structIntVec)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerPlayerSkillMonsterAddBuff, [
    EffectType.trainerBuffsMonstersAtSkill,
  ])
