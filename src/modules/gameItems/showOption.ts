import { word } from '@/globals/word'
import type { UI_ItemRandomChestReward } from '@/guicode/viewuicode/game_items'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showItem } from '@/modules/panels/drops'

/** A prize that the player may choose. */
export function showOption(
  cell: UI_ItemRandomChestReward,
  prize: Drop,
  isChosen: boolean,
  choose: () => void,
): void {
  const item = VODropItemControl.getInstance().getVoItemByDropItem(prize)
  const reached = heroLevelOf(item)
  showItem(cell, prize, false)
  cell.m_txt_name.text = item?.getName() ?? ''
  cell.m_txt_rate.text = reached
  cell.c_rate.pageIf('rate shown', reached)
  cell.c_chosen.pageIf('yes', isChosen)
  cell.setClick(cell, choose)
}

/** For whoever chooses a hero's cards: they are of no use to one at the top level. Empty for anything else. */
export function heroLevelOf(item: VOItemBase | undefined): string {
  if (item?.baseData?.type !== ItemType.hero) return ''
  const own = VOItemControl.getInstance().getItemByStaticId(item.id)
  if (!(own instanceof VOItemHero)) return word('UI_describe_56')
  return own.levelData?.cost.length ? word('common_level', own.serverData.level) : word('hero_level_top')
}
