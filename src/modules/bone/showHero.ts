import { browser } from '@/engine/browser'
import type { UI_ItemBoneBase } from '@/guicode/viewuicode/basic_component'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { setting } from '@/modules/utils/setting'
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import type { ItemBoneBase } from './ItemBoneBase'

type Move = 'animationIdBuilding' | 'animationIdSkill'

/** A hero alive, in a skin or in their own look: first the move, if one is given, then they breathe. */
export function showHero(holder: UI_ItemBoneBase, heroId: number, skinGroup = 0, first?: Move): void {
  const bone = holder as ItemBoneBase
  const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(heroId, skinGroup)
  const avatar = CSVHeroAvataTableData.getData(group?.skinAvataID[0] ?? heroId)
  if (!avatar) return
  const moves = browser.isConchApp || setting('heroInfo_awaken_type') !== 0
  const rest = (): void => bone.update(avatar.animationIdIdle.right, moves)
  if (first) bone.update(avatar[first].right, true, rest)
  else rest()
}
