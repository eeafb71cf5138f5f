import { game } from '@/modules/utils/game'
import { PvePositionBuffControl } from '../../buff/PvePositionBuffControl'
import { AbsRowEffect } from '../AbsRowEffect'
import { MOMENT_EFFECTS } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, highestFirst, piecesOf, squareOfPiece } from '../pieces'

/** The squares of the p1 highest pieces of the hero p3 that lack it get the square buff p2. */
export class PveSkillEffectHeroWeaponGunPositionBuff extends AbsRowEffect {
  check(): void {
    const { camp, row } = this
    if (row.p1 <= 0 || !row.p3) return void game.hintError('CSVSkillEffectTableData 错误')
    const squares = PvePositionBuffControl.getInstance()
    const bare = piecesOf(camp).filter(
      piece =>
        piece.heroID === row.p3 && !squares.isExistPositionBuff(camp, squareOfPiece(piece), row.p2).length,
    )
    for (const piece of bare.sort(highestFirst).slice(0, row.p1)) {
      flash(piece, row.effectID)
      squares.addPositionBuff(camp, squareOfPiece(piece), row.p2)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(
    PveSkillEffectHeroWeaponGunPositionBuff,
    MOMENT_EFFECTS.HeroWeaponGunPositionBuff,
  )
