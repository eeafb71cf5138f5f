import { actsFor } from '../../actions/acting'
import { EffectPlace } from '../../actions/effectKinds'
import { CAMPS } from '../../kinds'
import { PveMapControl } from '../../map/PveMapControl'
import { PveActionControl } from '../../PveActionControl'
import { show } from '../../seams/show'
import { drawSome } from '../../utils/drawSome'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveToldBuffs, pieceOn } from '../pieces'

/**
 * Strikes p1 squares of each camp. A piece that stands there gets the listed buffs. Each client strikes the board that it
 * plays: a stranger could lame their partner's heroes.
 */
export class PveSkillEffectPlayerSkillDuelPositionAddBuff extends AbsRowEffect {
  check(): void {
    const { p1, structIntVec, effectID } = this.row
    for (const square of CAMPS.filter(actsFor).flatMap(camp =>
      drawSome(PveMapControl.getInstance().getAllTowerPosition(camp), p1),
    )) {
      const piece = pieceOn(square.camp, square.index)
      if (piece) giveToldBuffs(square.camp, [piece], structIntVec)
      else if (effectID) {
        show.boneAtSquare(square, effectID)
        PveActionControl.getInstance().effectSyncBoneType(
          square.camp,
          effectID,
          EffectPlace.square,
          0,
          square.index,
          square.camp,
        )
      }
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillDuelPositionAddBuff, [EffectType.duelBuffsSquares])
