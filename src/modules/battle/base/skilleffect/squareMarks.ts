import { CSVBattleBoneSkinTableDataUtils } from '@/modules/utils/towers'
import type { BOTower } from '../tower/BOTower'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOBerserkerPosition } from '../vos/VOBerserkerPosition'
import { VOMeteorPosition } from '../vos/VOMeteorPosition'
import { give, strip } from './families'
import { squareOfPiece } from './pieces'

// The squares that hero families mark.

export const inSkinOf = (hero: VOBattleHero | undefined, boneId: number): number =>
  hero
    ? CSVBattleBoneSkinTableDataUtils.getBoneBySkinAndBone(hero.heroID, hero.m_skinGroupID, boneId)
    : boneId

/** Fills a camp's list the first time; later it stays as it is. */
export function markOnce(
  marks: VOBerserkerPosition[],
  camp: number,
  squares: readonly number[],
  boneID: number,
): void {
  if (!marks.length) marks.push(...squares.map(position => markSquare(camp, position, boneID)))
}

export function markSquare(camp: number, position: number, boneID: number): VOBerserkerPosition {
  const mark = Object.assign(VOBerserkerPosition.pool.getObj(), { camp, position, boneID })
  mark.resetEffect()
  return mark
}

export const marksUnder = (marks: readonly { position: number }[], piece: BOTower): number =>
  marks.filter(mark => mark.position === squareOfPiece(piece.voRole)).length

/** The family's pieces lose their buffs of the effect type, and get these for each mark that they stand on. */
export function favourMarked(
  pieces: readonly BOTower[],
  marks: readonly VOBerserkerPosition[],
  effectType: number,
  buffIds: readonly number[],
): void {
  for (const piece of pieces) {
    strip(piece, effectType)
    for (let left = marksUnder(marks, piece); left > 0; left--) give(piece, buffIds)
  }
}

/** A thing that lies on a square, drawn above the pieces. */
export function layToken(camp: number, position: number, boneID: number): VOMeteorPosition {
  const token = Object.assign(VOMeteorPosition.pool.getObj(), { camp, position, boneID })
  token.resetEffect(true)
  return token
}
