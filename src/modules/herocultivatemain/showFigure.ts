import { browser } from '@/engine/browser'
import type { UI_ItemHeroFigure } from '@/guicode/viewuicode/game_hero_cultivate'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { setting } from '@/modules/utils/setting'
import { CSVHeroAvataTableData } from '@/staticdata/looks'

/** A hero in a skin. Each skin has one figure; a tap makes it show its skill. */
export function showFigure(view: UI_ItemHeroFigure, heroId: number, skinGroup: number): void {
  const bone = view.m_bone as ItemBoneBase
  const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(heroId, skinGroup)
  const avatar = CSVHeroAvataTableData.getData(group?.skinAvataID[0] ?? heroId)
  if (!avatar) return
  const moves = browser.isConchApp || setting('heroInfo_awaken_type') !== 0
  const rest = (): void => bone.update(avatar.animationIdIdle.right, moves)
  rest()
  view.setClick(view, () => bone.update(avatar.animationIdSkill.right, true, rest))
}
