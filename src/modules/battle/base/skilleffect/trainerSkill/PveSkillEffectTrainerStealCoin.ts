import { isOnline } from '../../actions/acting'
import { Camp, opposite, SpReason } from '../../kinds'
import { VOPveControl } from '../../vos/VOPveControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { effectRecord, sendEffects } from '../effectRecords'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, playerOfCamp } from '../pieces'

/** Takes up to p1 of the other camp's energy. Online it is that camp's own client that gives it up. */
export class PveSkillEffectTrainerStealCoin extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): boolean {
    const { camp } = this
    const amount = Math.min(this.row.p1, playerOfCamp(opposite(camp)).sp)
    if (amount <= 0 || (isOnline() && camp === Camp.other)) return false
    changeEnergy(camp, amount, SpReason.stolen)
    if (!VOPveControl.getInstance().isRoguelikeMod())
      sendEffects(camp, effectRecord('stolenEnergy', amount, 0))
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerStealCoin, [EffectType.trainerStealsEnergy])
