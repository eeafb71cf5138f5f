import { hud } from './seams/hud'
import { VOPveControl } from './vos/VOPveControl'

/** The hero keeps the value, because cards are drawn anew and battles are taken up again. */
export function showOnBadge(camp: number, heroId: number, value: number): void {
  const hero = VOPveControl.getInstance().getVOBattleHero(camp, heroId)
  if (hero) hero.badgeValue = value
  hud.updateHeroIconFunctionData(camp, heroId, value)
}
