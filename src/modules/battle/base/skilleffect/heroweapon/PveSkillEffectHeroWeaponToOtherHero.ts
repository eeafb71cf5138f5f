import { game } from '@/modules/utils/game'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { canGrow, flash, highestFirst, piecesOf, rebuildPiece } from '../pieces'

/** p1 pieces become the hero p2, listed ones first. Once there are no others, its own lowest rise by p3. */
export class PveSkillEffectHeroWeaponToOtherHero extends AbsRowEffect {
  check(): void {
    const {
      p1: count,
      p2: heroId,
      p3: levels,
      structIntVec: preferred,
      structIntVec_ext: spared,
      effectID,
    } = this.row
    if (count <= 0 || !heroId || !levels) return void game.hintError('CSVSkillEffectTableData 错误')
    const pieces = piecesOf(this.camp)
    const others = pieces
      .filter(piece => piece.heroID !== heroId && !spared.includes(piece.heroID))
      .sort((a, b) => Number(preferred.includes(b.heroID)) - Number(preferred.includes(a.heroID)))
    const own = pieces
      .filter(piece => piece.heroID === heroId && canGrow(piece))
      .sort((a, b) => highestFirst(b, a))
    for (const piece of (others.length ? others : own).slice(0, count)) {
      flash(piece, effectID)
      rebuildPiece(piece, { heroId, mixLevel: piece.mixData.level + (others.length ? 0 : levels) })
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponToOtherHero, [EffectType.weaponRecruits])
