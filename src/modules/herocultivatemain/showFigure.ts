import type { UI_ItemHeroFigure } from '@/guicode/viewuicode/game_hero_cultivate'
import { showHero } from '@/modules/bone/showHero'

/** A hero in a skin. Each skin has one figure; a tap makes it show its skill. */
export function showFigure(view: UI_ItemHeroFigure, heroId: number, skinGroup: number): void {
  showHero(view.m_bone, heroId, skinGroup)
  view.setClick(view, () => showHero(view.m_bone, heroId, skinGroup, 'animationIdSkill'))
}
