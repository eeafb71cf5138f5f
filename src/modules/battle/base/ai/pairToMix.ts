import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { towersOf } from './towersOf'

/** A robot of this level grows its tallest tower, which costs it the most pieces. Better ones begin with the lowest. */
const HASTY = 0

/** The squares of two towers that are alike and can still grow; the older one goes onto the other. */
export function pairToMix({
  camp,
  aiConfig,
}: VOBattlePlayer): readonly [source: number, target: number] | undefined {
  const order = aiConfig?.level === HASTY ? -1 : 1
  const towers = towersOf(camp).sort((a, b) => order * (a.mixData.level - b.mixData.level))
  for (const source of towers) {
    const { heroId, level } = source.mixData
    const target = towers.find(
      other =>
        other !== source &&
        other.mixData.heroId === heroId &&
        other.mixData.level === level &&
        PveTowerMixUtils.isWorthMixing(source, other),
    )
    if (target && level < BattleMixTableDataUtils.getMaxLevelByID(heroId))
      return [source.m_voTowerPosition.index, target.m_voTowerPosition.index]
  }
  return undefined
}
