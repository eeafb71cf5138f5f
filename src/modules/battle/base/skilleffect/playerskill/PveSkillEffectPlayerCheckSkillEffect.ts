/*
 * Draws some of the camp's pieces and runs another effect row on each, with the piece as both
 * source and target.
 */
import { show } from '../../seams/show'
import { effects } from '../../tower/asking'
import { drawSome } from '../../utils/drawSome'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, pieceOn, piecesOf, squareOfPiece } from '../pieces'

/** Sets off the effect row p2 on p1 pieces. */
export class PveSkillEffectPlayerCheckSkillEffect extends AbsRowEffect {
  check(): void {
    const { p1, p2, effectID } = this.row
    // Squares are remembered instead of pieces: the row run on one piece may change the board, so
    // whoever stands there is looked up again at its turn.
    for (const square of drawSome(piecesOf(this.camp), p1).map(squareOfPiece)) {
      const piece = pieceOn(this.camp, square)
      if (!piece) continue
      show.skillReaches(this.camp, piece)
      flash(piece, effectID)
      effects().checkByIDs(piece, piece, [p2])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerCheckSkillEffect, [EffectType.skillPicksPieces])
