import { actsFor } from '../../actions/acting'
import { EffectPlace } from '../../actions/effectKinds'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { PveActionControl } from '../../PveActionControl'
import { drawSome } from '../../utils/drawSome'
import type { VOMonster } from '../../vos/VOMonster'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, piecesOf, rebuildPiece, squareOfPiece } from '../pieces'
import { isSpared } from './protection'

/** Pulls p1 pieces halfway to the boss's own level, which is then drawn anew. */
export class PveSkillEffectBossLvChangeTowerLv extends AbsRowEffect<unknown, VOMonster> {
  check(): void {
    const { row, source: boss } = this
    for (const camp of this.getBossSkillCampVec(this.camp).filter(actsFor))
      for (const piece of drawSome(piecesOf(camp), row.p1)) {
        if (isSpared(piece, this.type)) continue
        flash(piece, row.effectID)
        if (row.effectID)
          PveActionControl.getInstance().effectSyncBoneType(
            camp,
            row.effectID,
            EffectPlace.square,
            0,
            squareOfPiece(piece),
            camp,
            piece,
          )
        rebuildPiece(piece, { mixLevel: Math.floor((piece.mixData.level + boss.attackLv) / 2) })
      }
    PveMonsterControl.getInstance().getMonsterByGid(boss.gid)?.randomAttacklv()
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBossLvChangeTowerLv, [EffectType.bossShufflesLevels])
