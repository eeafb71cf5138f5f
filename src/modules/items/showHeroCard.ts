import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { showMarks } from '@/modules/herocultivatemain/itemheroequip/showMarks'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

/**
 * Quality, picture, element and level on a small card, and what a hero of the player's own wears. Without a hero it is an
 * empty place.
 */
export function showHeroCard(card: UI_ItemHeroIcon, hero: VOItemHero | undefined): void {
  card.c_state.page = hero ? 'hero' : 'empty place'
  if (!hero) return
  const element = hero.heroData?.professional_icon_element
  card.c_quality.selectedIndex = hero.baseData.quality
  card.m_loader_hero.url = hero.getIconInSkin(hero.m_heroSkinGroupId)
  card.m_loader_attr.url = element ?? ''
  card.c_show_elem.pageIf('element', element)
  card.c_show_equip.pageIf('equipment strip', hero.isMe && showMarks(card.m_item_equip, hero))
  for (const colour of ['white', 'blue', 'purple', 'orange'] as const)
    card[`m_txt_lv_${colour}`].text = word('common_level', hero.serverData.level)
}
