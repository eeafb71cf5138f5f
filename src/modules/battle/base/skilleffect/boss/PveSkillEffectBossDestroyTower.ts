import { effects } from '../../tower/asking'
import { drawSome } from '../../utils/drawSome'
import type { VOMonster } from '../../vos/VOMonster'
import type { VOTowerPosition } from '../../vos/VOTowerPosition'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, pieceOn, piecesOf, squareOfPiece } from '../pieces'
import { beforeLoss, beforeStrike, changeLook, destroyPiece, isSpared } from './protection'

/** Marks the squares of p1 pieces, and after p2 milliseconds destroys whatever stands there. */
export class PveSkillEffectBossDestroyTower extends AbsRowEffect<unknown, VOMonster> {
  private marked: VOTowerPosition[] = []
  private delay = 0

  check(): boolean {
    const { row, source: boss } = this
    changeLook(boss, row.p3)
    const pieces = this.getBossSkillCampVec(this.camp).flatMap(camp =>
      drawSome(
        piecesOf(camp).sort((a, b) => squareOfPiece(a) - squareOfPiece(b)),
        row.p1,
        boss.randomSeed,
      ),
    )
    for (const piece of pieces) flash(piece, row.effectID)
    this.marked = pieces.map(piece => piece.m_voTowerPosition)
    this.delay = row.p2
    return true
  }

  override isAutoPool(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    this.delay -= elapsedMs
    if (this.delay > 0) return
    const { marked, type } = this
    effects().poolSkillEffectByType(type, this)
    for (const { camp, index } of marked) {
      const piece = pieceOn(camp, index)
      if (!piece) continue
      beforeLoss(piece)
      if (isSpared(piece, type)) continue
      beforeStrike(piece)
      destroyPiece(piece)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBossDestroyTower, [EffectType.bossDestroys])
