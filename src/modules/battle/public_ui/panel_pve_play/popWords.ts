import { game } from '@/modules/utils/game'
import { PveTransformUtils } from '@/utils/PveTransformUtils'
import { RandomUtils } from '@/utils/RandomUtils'
import { BattleScreen } from '../../base/render/BattleScreen'
import { PvePopWordControl } from '../../base/render/PvePopWordControl'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import type { VOTower } from '../../base/vos/VOTower'

// What own heroes say when they come and when they grow. The draws are the display's own, not the battle's.

const OVER_PIECE = 80

const towersOf = (camp: number, heroId: number): VOTower[] =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(camp)
    .map(tower => tower.voRole)
    .filter(tower => tower.heroID === heroId)

/** The first of its kind on the board greets. */
export function addBuildTowerInfo(tower: VOTower): void {
  const groups = tower.m_voItemHero.heroData.buidePopWordGroup
  if (towersOf(tower.campId, tower.heroID).length === 1) addTowerPopWord(tower, groups)
}

/** The most merged of the hero's towers speaks; of equals the first. */
export function addLevelUpWord(hero: VOBattleHero): void {
  const [strongest] = towersOf(hero.camp, hero.heroID).sort((a, b) => b.mixData.level - a.mixData.level)
  if (strongest) addTowerPopWord(strongest, hero.voItemHero.heroData.levelUpPopWordGroup)
}

/** The tower says one of these groups of words. */
export function addTowerPopWord(tower: VOTower, groups: readonly number[]): void {
  if (!groups.length || !game.assitBattleOpenState()) return
  const field = BattleScreen.getInstance().m_viewPveContainer
  const tip = PveTransformUtils.TransformStageToUI(undefined, field, tower.x, tower.y - OVER_PIECE)
  PvePopWordControl.getInstance().addPopWord(
    groups[RandomUtils.randomMinMaxInt(0, groups.length - 1)],
    tip,
    PvePopWordControl.POPWORD_TYPE_1,
    tower.m_voTowerPosition.index,
  )
  tip.recover()
}
