import { actsFor } from '../../actions/acting'
import { PvePositionBuffControl } from '../../buff/PvePositionBuffControl'
import { chance } from '../../chance'
import type { VOTower } from '../../vos/VOTower'
import type { VOTrainer } from '../../vos/VOTrainer'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { anyDeckHero, flash, pieceOn, rebuildPiece, topLevelOf } from '../pieces'

/** Marks the listed squares with p1. At every release of its skill a piece there may become any other, by the chance p2. */
export class PveSkillEffectTrainerPostionRandomTower extends AbsRowEffect<unknown, VOTrainer> {
  check(): boolean {
    const { camp, row } = this
    const isOpening = this.extData === true
    if (!isOpening && !actsFor(camp)) return false
    for (const square of row.structIntVec)
      if (isOpening) PvePositionBuffControl.getInstance().addPositionBuff(camp, square, row.p1)
      else this.gamble(pieceOn(camp, square))
    return true
  }

  private gamble(piece: VOTower | undefined): void {
    if (!piece || this.source.getRandomSeedByID(this.type).randomMinMaxInt(0, 100) >= this.row.p2) return
    flash(piece, this.row.effectID)
    rebuildPiece(piece, {
      heroId: anyDeckHero(this.camp),
      mixLevel: chance.randomMinMaxInt(1, topLevelOf(piece.heroID)),
    })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerPostionRandomTower, [EffectType.trainerSquares])
