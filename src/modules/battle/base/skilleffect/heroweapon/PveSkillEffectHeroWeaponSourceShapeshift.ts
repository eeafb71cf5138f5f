import { PTCL_T_Tower_Build_Extra_Struct } from '@/modules/protocol/fight'
import { BuildAction } from '../../actions/buildExtra'
import { BuffType } from '../../buff/buffTypes'
import { BUILT_TRANSFORMED } from '../../tower/hooks'
import { drawSome } from '../../utils/drawSome'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, canGrow, highestFirst, piecesOf, rebuildPiece } from '../pieces'

/** p1 pieces of the hero p3, of merge level p2 at most, rise by one; those in their own shape first. */
export class PveSkillEffectHeroWeaponSourceShapeshift extends AbsRowEffect {
  check(): void {
    const { p1, p2, p3 } = this.row
    const pieces = piecesOf(this.camp).filter(piece => piece.heroID === p3 && piece.mixData.level <= p2)
    const transformed = pieces.filter(piece => buffsOn(piece, BuffType.shapeshift))
    const plain = pieces.filter(piece => !transformed.includes(piece)).sort(highestFirst)
    const growing = [...plain, ...drawSome(transformed.filter(canGrow), p1)]
    if (!growing.length) return
    const again = Object.assign(new PTCL_T_Tower_Build_Extra_Struct(), {
      action: BuildAction.withReason,
      param1: BUILT_TRANSFORMED,
    })
    for (const piece of [...growing, ...transformed.filter(one => !canGrow(one))].slice(0, p1))
      rebuildPiece(piece, {
        mixLevel: piece.mixData.level + 1,
        extra: transformed.includes(piece) ? again : undefined,
      })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponSourceShapeshift, [EffectType.weaponTransforms])
