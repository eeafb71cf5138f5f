import { BuffType, GivenBy } from '../../buff/buffTypes'
import { PveBuffControl } from '../../buff/PveBuffControl'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveBuffs, highestFirst, holderOf, piecesOf, squareOfPiece } from '../pieces'

/** The highest piece wears the buff p1. Of equals a listed hero, then a transformed one, then the first square. */
export class PveSkillEffectEquipSetLevelUpTowerAddBuff extends AbsRowEffect {
  check(): void {
    const { p1, structIntVec: preferred } = this.row
    const pieces = piecesOf(this.camp)
    for (const piece of pieces)
      PveBuffControl.getInstance().removeBuffEffect(holderOf(piece), GivenBy.equipCrown)
    const isListed = (piece: VOTower) => Number(preferred.includes(piece.heroID))
    const isTransformed = (piece: VOTower) => Number(buffsOn(piece, BuffType.shapeshift) > 0)
    const [best] = pieces.sort(
      (a, b) =>
        highestFirst(a, b) ||
        isListed(b) - isListed(a) ||
        isTransformed(b) - isTransformed(a) ||
        squareOfPiece(a) - squareOfPiece(b),
    )
    if (best) giveBuffs(best, [p1])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSetLevelUpTowerAddBuff, [EffectType.equipCrown])
