import { SpReason } from '../../kinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeEnergy, piecesOf } from '../pieces'

/** p1 energy for every piece. */
export class PveSkillEffectTrainerTowerNumAddSpNum extends AbsRowEffect {
  static override readonly givesEnergy = true

  check(): boolean {
    changeEnergy(this.camp, piecesOf(this.camp).length * this.row.p1, SpReason.perPiece)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerTowerNumAddSpNum, [EffectType.trainerEnergyByPieces])
