import { CSVMonsterAvataTableData } from '@/staticdata/monsters'
import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import { dropFromHand } from '../../net/applyBuild'
import { PveActionControl } from '../../PveActionControl'
import { effects, has, run } from '../../tower/asking'
import { Hostile, PveTowerShieldUtils } from '../../utils/PveTowerShieldUtils'
import type { VOMonster } from '../../vos/VOMonster'
import type { VOTower } from '../../vos/VOTower'
import { EffectType } from '../effectTypes'

export const isImmuneTo = (piece: VOTower, effectType: number): boolean =>
  effects().checkByVORole(piece, piece, EffectType.immune, false, effectType)

const usesShield = (piece: VOTower): boolean => PveTowerShieldUtils.checkShield(piece, Hostile.monster)

/** An immune piece keeps its shield. */
export const isSpared = (piece: VOTower, effectType: number): boolean =>
  isImmuneTo(piece, effectType) || usesShield(piece)

/** Even an immune piece loses its shield. */
export function withstands(piece: VOTower, effectType: number): boolean {
  const isImmune = isImmuneTo(piece, effectType)
  return usesShield(piece) || isImmune
}

/** What a piece does before a boss changes it. */
export const beforeStrike = (piece: VOTower): void =>
  run(piece, [EffectType.spareBossStrike1, EffectType.spareBossStrike2])

/** What it does before a boss takes it off the board. */
export const beforeLoss = (piece: VOTower): void =>
  run(piece, [EffectType.displaced, EffectType.spareDisplaced], false, piece)

/** By the client that plays the board: the other one's copy may lack a merge that is still on its way. */
export function destroyPiece(piece: VOTower): void {
  const camp = piece.campId
  dropFromHand(piece)
  if (!piece.hasLeft) PveActionControl.getInstance().removeTower(camp, [piece.m_voTowerPosition.index], camp)
}

/** To a boss, pieces that average their neighbours' levels are of the first. */
export const levelAgainstBosses = (piece: VOTower): number =>
  has(piece, EffectType.keepsNoLevel) ? 1 : piece.mixData.level

/** After a reload: what it has released may have changed it. */
export function takeLookOf(boss: VOMonster, skillId: number): void {
  for (const id of CSVSkillTableData.getData(skillId)?.skillEffectVec ?? []) {
    const row = CSVSkillEffectTableData.getData(id)
    if (row?.type === EffectType.bossHeals) changeLook(boss, row.p3)
  }
}

export function changeLook(boss: VOMonster, avatarId: number): void {
  boss.csvMonsterAvataTableData = CSVMonsterAvataTableData.getData(avatarId) ?? boss.csvMonsterAvataTableData
}
