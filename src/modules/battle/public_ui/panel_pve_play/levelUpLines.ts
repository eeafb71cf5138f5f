import { word } from '@/globals/word'
import { BattleLevelupTableDataUtils } from '@/modules/utils/towers'
import { TowerAttribute } from '../../base/tower/attributes'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import type { VOTower } from '../../base/vos/VOTower'

/** Also those that it has become. */
const piecesOf = ({ camp, heroID, becomes }: VOBattleHero): VOTower[] => [
  ...PveTowerControl.getInstance()
    .getTowerArrayByIDAndCamp(camp, heroID)
    .map(piece => piece.voRole),
  ...(becomes ? piecesOf(becomes) : []),
]

/** Tells later by how many percent the attack of the hero's present pieces has grown together. */
export function watchAttack(hero: VOBattleHero): () => number {
  const pieces = piecesOf(hero)
  const attack = () =>
    pieces.reduce((sum, piece) => sum + piece.getBaseAttributeByType(TowerAttribute.attack), 0)
  const before = attack()
  return () => (before ? Math.round(100 * (attack() / before - 1)) : 0)
}

/** What the hero's new level has brought. A line without a text of its own tells of its attack. */
export function levelUpLines({ heroID, level }: VOBattleHero, attackPercent: number): string[] {
  const row = BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(heroID, level)
  return (row?.strAttri ?? []).flatMap((key, at) => {
    const value = row?.strLevel[at] || (attackPercent && `${attackPercent}%`)
    return value ? word(key, value) : []
  })
}
