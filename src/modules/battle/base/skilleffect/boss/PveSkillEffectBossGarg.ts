import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, piecesOf, rebuildPiece } from '../pieces'
import { beforeStrike, levelAgainstBosses, withstands } from './protection'

/** The p1 oldest pieces become the hero p2. */
export class PveSkillEffectBossGarg extends AbsRowEffect {
  check(): void {
    const { p1: count, p2: heroId, effectID } = this.row
    for (const camp of this.getBossSkillCampVec(this.camp)) {
      const others = piecesOf(camp).filter(piece => piece.heroID !== heroId)
      for (const piece of others.slice(0, Math.max(1, count))) {
        flash(piece, effectID)
        if (withstands(piece, this.type)) continue
        beforeStrike(piece)
        rebuildPiece(piece, { heroId, mixLevel: levelAgainstBosses(piece) })
      }
    }
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectBossGarg, [EffectType.bossPetrifies])
