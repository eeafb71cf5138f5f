import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** The player skill has p1 more uses. */
export class PveSkillEffectTrainerPlayerSkillAddUseNum extends AbsRowEffect {
  check(): boolean {
    PvePlayerSkillControl.getInstance().addUses(this.camp, this.row.p1)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerPlayerSkillAddUseNum, [EffectType.trainerMoreUses])
