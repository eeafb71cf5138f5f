import { SpReason } from '../../kinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, piecesOf } from '../pieces'

/** p1 energy for every piece; p3 more if that comes to p2. */
export class PveSkillEffectPlayerSkillTowerNumAddSp extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): boolean {
    const { p1, p2, p3 } = this.row
    const amount = p1 * piecesOf(this.camp).length
    changeEnergy(this.camp, amount >= p2 ? amount + p3 : amount, SpReason.granted)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillTowerNumAddSp, [EffectType.skillEnergyByPieces])
