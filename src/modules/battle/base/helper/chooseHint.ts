import { HelperConfigTableDataUtils } from '@/modules/utils/battle'
import type { StructHelperLevelUpCondition, StructHelperMixCondition } from '@/staticdata/cells'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { HIGHEST_MERGE_LEVEL } from '../rules'
import { HelperState, type VOHelper } from './VOHelper'

/** The own side as the helper sees it. */
export interface HelperView {
  readonly pieces: readonly {
    readonly heroId: number
    readonly level: number
    /** It doesn't merge with its like. */
    readonly isLoner?: boolean
  }[]
  readonly sp: number
  readonly summonPrice: number
  heroOf(heroId: number): { readonly level: number; readonly sp_cost: number } | undefined
}

/** One look: writes the choice into the record, and gives the state that shows it. */
export function chooseHint(record: VOHelper, view: HelperView): number {
  const row = HelperConfigTableDataUtils.getHelperDataByHeroNum(view.pieces.length)
  record.heroNum = view.pieces.length
  record.csvHelperData = row
  if (!row) return HelperState.idle

  const heroId = heroToLevelUp(view, row.levelUpCondition)
  if (heroId) {
    // The player is left to save up for it.
    if (view.sp < view.heroOf(heroId)!.sp_cost) return HelperState.idle
    record.levelUpHeroID = heroId
    return HelperState.levelUp
  }
  const twin = twinToMerge(view, row.mixConditionAssist) ?? twinToMerge(view, row.mixConditionAttack)
  if (twin) {
    record.mixHeroID = twin.heroId
    record.mixLevel = twin.level
    return HelperState.mix
  }
  return row.summonCondition && view.sp >= view.summonPrice ? HelperState.build : HelperState.idle
}

/** The one with the most merge levels on the board; 0 for none. */
function heroToLevelUp(view: HelperView, conditions: readonly StructHelperLevelUpCondition[]): number {
  const sums = new Map<number, number>()
  for (const { heroId, level } of view.pieces)
    if (conditions.some(({ jobID }) => jobID === ItemHeroTableData.getData(heroId)?.helperLevelUpType))
      sums.set(heroId, (sums.get(heroId) ?? 0) + level)
  let best = { heroId: 0, sum: 0 }
  for (const [heroId, sum] of sums) {
    const hero = view.heroOf(heroId)
    const fits = hero && conditions.some(each => each.mixLevelTatol <= sum && each.levelUpLimit >= hero.level)
    if (fits && sum > best.sum) best = { heroId, sum }
  }
  return best.heroId
}

/** One of the lowest twins. */
function twinToMerge({ pieces }: HelperView, { jobID, heroTatol, mixLimit }: StructHelperMixCondition) {
  const ofJob = pieces.filter(
    ({ heroId, isLoner }) => !isLoner && ItemHeroTableData.getData(heroId)?.helperMixType === jobID,
  )
  let best: HelperView['pieces'][number] | undefined
  for (const heroId of new Set(ofJob.map(piece => piece.heroId))) {
    const own = ofJob.filter(piece => piece.heroId === heroId)
    for (const piece of own) {
      const isLower = piece.level <= mixLimit && piece.level < (best?.level ?? HIGHEST_MERGE_LEVEL)
      if (isLower && own.filter(({ level }) => level === piece.level).length >= heroTatol) best = piece
    }
  }
  return best
}
