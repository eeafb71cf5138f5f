import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

/** Quality, picture and level on a small card. Without a hero it is an empty place. */
export function showHeroCard(card: UI_ItemHeroIcon, hero: VOItemHero | undefined): void {
  card.c_state.selectedPage = hero ? 'hero' : 'empty place'
  if (!hero) return
  card.c_quality.selectedIndex = hero.baseData.quality
  card.m_loader_hero.url = hero.getIconInSkin(hero.m_heroSkinGroupId)
  for (const colour of ['white', 'blue', 'purple', 'orange'] as const)
    card[`m_txt_lv_${colour}`].text = word('common_level', hero.serverData.level)
}
