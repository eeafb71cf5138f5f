import { game } from '@/modules/utils/game'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { standsOnBuff } from '../families'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { flash, highestFirst, piecesOf, squareOfPiece } from '../pieces'
import { laySquareBuff } from '../squareBuffs'

/** The squares of the p1 highest pieces of the hero p3 that lack it get the square buff p2. */
export class PveSkillEffectHeroWeaponGunPositionBuff extends AbsRowEffect {
  check(): void {
    const { camp, row } = this
    if (row.p1 <= 0 || !row.p3) return void game.hintError('CSVSkillEffectTableData 错误')
    const bare = piecesOf(camp).filter(piece => piece.heroID === row.p3 && !standsOnBuff(piece, row.p2))
    for (const piece of bare.sort(highestFirst).slice(0, row.p1)) {
      flash(piece, row.effectID)
      laySquareBuff(camp, squareOfPiece(piece), row.p2)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponGunPositionBuff, [EffectType.weaponMarksSquares])
