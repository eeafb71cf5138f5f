import { PveMapControl } from '../map/PveMapControl'
import { piecesOf } from '../skilleffect/pieces'
import type { VOBattleHero } from '../vos/VOBattleHero'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'

/** What a level of a hero adds, as a share of what its towers do. A summon adds one tower of merge level 1. */
const GAIN_OF_A_LEVEL = 0.3
/** The same for a robot that knows how much more a tall tower does. */
const GAIN_OF_STRENGTH = 0.25
/** From this level on a robot saves up for the best buy, instead of choosing among what it can pay now. */
const THRIFTY = 3

/** Each merge nearly doubles a tower. */
const strengthAt = (mixLevel: number): number => 1 << (mixLevel - 1)

/** The hero whose next level brings the most for its cost, if that is more than a summon would bring. */
export function heroToLevelUp(player: VOBattlePlayer): VOBattleHero | undefined {
  const towers = piecesOf(player.camp)
  const canSummon = PveMapControl.getInstance().getTowerPositionNoTower(player.camp).length > 0
  const saves = (player.aiConfig?.level ?? 0) >= THRIFTY
  let best: VOBattleHero | undefined
  let bestWorth = canSummon ? 1 / player.random_sp : 0
  for (const hero of player.m_heroList) {
    const cost = hero.sp_cost
    if (!cost || (cost > player.sp && !saves) || hero.level >= hero.levelMax) continue
    let sum = 0
    for (const { mixData } of towers)
      if (mixData.heroId === hero.heroID || mixData.heroId === hero.becomes?.heroID)
        sum += saves ? strengthAt(mixData.level) : mixData.level
    const worth = (sum * (saves ? GAIN_OF_STRENGTH : GAIN_OF_A_LEVEL)) / cost
    if (worth <= bestWorth) continue
    best = hero
    bestWorth = worth
  }
  return best
}
