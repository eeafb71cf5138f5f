import { LogUtils } from '@/utils/LogUtils'
import { actsFor } from '../../actions/acting'
import { CAMPS } from '../../kinds'
import { drawSome } from '../../utils/drawSome'
import { Hostile, PveTowerShieldUtils } from '../../utils/PveTowerShieldUtils'
import { AbsRowEffect } from '../AbsRowEffect'
import { drawWeighted } from '../amounts'
import { isImmuneTo } from '../boss/protection'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { piecesOf, rebuildPiece } from '../pieces'

/**
 * p1 pieces of each camp get a merge level from p2 to p3, drawn by the weights of `structIntVec`. Each client changes the
 * board that it plays: a merge may still be on its way to the other's copy.
 */
export class PveSkillEffectPlayerSkillDuelChangeTowerLv extends AbsRowEffect {
  check(): void {
    for (const piece of CAMPS.filter(actsFor).flatMap(camp => drawSome(piecesOf(camp), this.row.p1)))
      if (!PveTowerShieldUtils.checkShield(piece, Hostile.player) && !isImmuneTo(piece, this.type))
        rebuildPiece(piece, { mixLevel: this.drawLevel() })
  }

  private drawLevel(): number | undefined {
    const { id, p2: lowest, p3: highest, structIntVec: weights } = this.row
    if (!weights.length) return undefined
    if (weights.length !== highest - lowest + 1)
      LogUtils.error(`effect ${id}: its weights don't fit its levels`)
    return lowest + drawWeighted(weights)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillDuelChangeTowerLv, [EffectType.duelChangesLevels])
