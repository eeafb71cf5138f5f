import { game } from '@/modules/utils/game'
import { RandomUtils } from '@/utils/RandomUtils'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import type { VOTower } from '../../base/vos/VOTower'

// What own heroes say when they come and when they grow. The draws are the display's own, not the battle's.

const towersOf = (camp: number, heroId: number): VOTower[] =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .map(tower => tower.voRole)
    .filter(tower => tower.heroID === heroId)

/** The first of its kind on the board greets. */
export function addBuildTowerInfo(tower: VOTower): void {
  const group = tower.m_voItemHero.heroData.buidePopWordGroup
  if (group && towersOf(tower.campId, tower.heroID).length === 1) addTowerPopWord(tower, group)
}

/** The most merged of the hero's towers speaks; of equals the first. */
export function addLevelUpWord(hero: VOBattleHero): void {
  const [strongest] = towersOf(hero.camp, hero.heroID).sort((a, b) => b.mixData.level - a.mixData.level)
  const groups = hero.voItemHero.heroData.levelUpPopWordGroup
  if (strongest && groups.length)
    addTowerPopWord(strongest, groups[RandomUtils.randomMinMaxInt(0, groups.length - 1)])
}

export function addTowerPopWord(_tower: VOTower, _group: number): void {
  if (!game.assitBattleOpenState()) return
}
