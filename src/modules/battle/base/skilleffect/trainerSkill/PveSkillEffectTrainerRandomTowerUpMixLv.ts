import { later } from '../../later'
import { drawSome } from '../../utils/drawSome'
import { AbsRowEffect } from '../AbsRowEffect'
import { effectRecord, sendEffects } from '../effectRecords'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { canGrow, flash, piecesOf, playerOfCamp, rebuildPiece } from '../pieces'

/** After each of the first p2 merges, a piece rises by p1 merge levels. */
export class PveSkillEffectTrainerRandomTowerUpMixLv extends AbsRowEffect {
  check(): void {
    const { camp, row } = this
    const player = playerOfCamp(camp)
    if (player.trainerUpTowerNum >= row.p2) return
    sendEffects(camp, effectRecord('trainerRises', ++player.trainerUpTowerNum))
    // The two that are merging still stand, and must not be drawn.
    later.call(0, () => {
      for (const piece of drawSome(piecesOf(camp).filter(canGrow), 1)) {
        flash(piece, row.effectID)
        rebuildPiece(piece, { mixLevel: piece.mixData.level + row.p1 })
      }
    })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerRandomTowerUpMixLv, [EffectType.trainerLevelUpAtMerge])
