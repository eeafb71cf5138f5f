import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import type { VOTower } from '../vos/VOTower'
import { towersOf } from './towersOf'

const mayMerge = (source: VOTower, target: VOTower): boolean =>
  PveTowerMixUtils.isCanMix(source, target).isCanMix

/** The squares of the camp's lowest two towers that are alike and can still grow; the older one goes onto the other. */
export function pairToMix(camp: number): readonly [source: number, target: number] | undefined {
  const towers = towersOf(camp).sort((a, b) => a.mixData.level - b.mixData.level)
  for (const source of towers) {
    const { heroId, level } = source.mixData
    const target = towers.find(
      other =>
        other !== source &&
        other.mixData.heroId === heroId &&
        other.mixData.level === level &&
        mayMerge(source, other),
    )
    if (target && level < BattleMixTableDataUtils.getMaxLevelByID(heroId))
      return [source.m_voTowerPosition.index, target.m_voTowerPosition.index]
  }
  return undefined
}
