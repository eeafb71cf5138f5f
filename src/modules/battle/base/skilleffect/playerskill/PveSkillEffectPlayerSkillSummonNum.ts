import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { effectRecord, sendEffects } from '../effectRecords'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** Every p1 summons earn the skill another use. */
export class PveSkillEffectPlayerSkillSummonNum extends AbsRowEffect {
  check(): boolean {
    const { camp } = this
    if (playerOfCamp(camp).summonNum % this.row.p1) return false
    PvePlayerSkillControl.getInstance().addUses(camp, 1)
    sendEffects(camp, effectRecord('playerSkillUses', this.source.homeaway, 1))
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillSummonNum, [EffectType.skillCountsSummons])
