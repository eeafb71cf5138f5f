import type { VOMonster } from '../../vos/VOMonster'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, piecesOf, rebuildPiece } from '../pieces'
import { beforeLoss, beforeStrike, destroyPiece, levelAgainstBosses, withstands } from './protection'

/** The oldest pieces lose p3 merge levels: the share p4 of them, or p1 to p2. At 0 they are gone. */
export class PveSkillEffectBossReduceTowerMixLevel extends AbsRowEffect<unknown, VOMonster> {
  check(): void {
    const { p1, p2, p4 } = this.row
    const count = p4
      ? Math.ceil(piecesOf(this.camp).length * p4)
      : (this.source.randomSeed?.randomMinMaxInt(p1, p2) ?? p1)
    for (const camp of this.getBossSkillCampVec(this.camp))
      for (const piece of piecesOf(camp).slice(0, Math.max(1, count))) this.reduce(piece)
  }

  private reduce(piece: VOTower): void {
    flash(piece, this.row.effectID)
    if (withstands(piece, this.type)) return
    const mixLevel = levelAgainstBosses(piece) - this.row.p3
    beforeStrike(piece)
    if (mixLevel > 0) return void rebuildPiece(piece, { mixLevel })
    beforeLoss(piece)
    destroyPiece(piece)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBossReduceTowerMixLevel, [EffectType.bossLowersLevels])
