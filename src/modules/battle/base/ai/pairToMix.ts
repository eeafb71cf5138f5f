import { BattleMixTableDataUtils } from '@/modules/utils/towers'
import { EffectType } from '../skilleffect/effectTypes'
import { piecesOf } from '../skilleffect/pieces'
import { has } from '../tower/asking'
import { TowerAttribute } from '../tower/attributes'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import type { VOTower } from '../vos/VOTower'

/** A robot of this level grows its tallest tower, which costs it the most pieces. Better ones begin with the lowest. */
const HASTY = 0
/** From this level on it spares the heroes that it has levelled, and keeps the better of two squares. */
const CAREFUL = 3

/** The squares of two towers that may go together and can still grow: the first one is dragged onto the second. */
export function pairToMix({
  camp,
  aiConfig,
}: VOBattlePlayer): readonly [source: number, target: number] | undefined {
  const order = aiConfig?.level === HASTY ? -1 : 1
  const isCareful = (aiConfig?.level ?? 0) >= CAREFUL
  const towers = piecesOf(camp).sort(
    (a, b) =>
      order * (a.mixData.level - b.mixData.level) ||
      (isCareful ? a.levelUpData.level - b.levelUpData.level || attackOf(a) - attackOf(b) : 0),
  )
  for (const source of towers) {
    const target = helpedBy(source, towers) ?? twinOf(source, towers, isCareful)
    if (target) return [source.m_voTowerPosition.index, target.m_voTowerPosition.index]
  }
  return undefined
}

/** It makes more of another hero than of its like: it feeds that one, or becomes it. */
const isHelper = (tower: VOTower): boolean => has(tower, EffectType.food, EffectType.joker)

/** Helpers go to the hero of whom there is most, as the level-ups do. */
function helpedBy(helper: VOTower, towers: readonly VOTower[]): VOTower | undefined {
  const starsOf = ({ heroID }: VOTower): number =>
    towers.reduce((sum, other) => sum + (other.heroID === heroID ? other.mixData.level : 0), 0)
  let best: VOTower | undefined
  if (!isHelper(helper)) return best
  for (const tower of towers)
    if (
      !isHelper(tower) &&
      canGrow(tower) &&
      PveTowerMixUtils.isCanMix(helper, tower).isCanMix &&
      (!best || starsOf(tower) > starsOf(best))
    )
      best = tower
  return best
}

function twinOf(source: VOTower, towers: readonly VOTower[], isCareful: boolean): VOTower | undefined {
  if (!canGrow(source)) return undefined
  const twins = towers.filter(
    other =>
      other !== source && other.mixData === source.mixData && PveTowerMixUtils.isWorthMixing(source, other),
  )
  return isCareful ? twins.at(-1) : twins[0]
}

const canGrow = ({ mixData }: VOTower): boolean =>
  mixData.level < BattleMixTableDataUtils.getMaxLevelByID(mixData.heroId)

/** As it is now, with what the piece's square adds. */
const attackOf = (tower: VOTower): number => tower.getCurrentAttributeByType(TowerAttribute.attack)
