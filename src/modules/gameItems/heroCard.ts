import { word } from '@/globals/word'
import type { UI_ItemHeroCard } from '@/guicode/viewuicode/game_items'
import { showCardsHeld } from '@/modules/herocultivatemain/cardProgress'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

/** A hero who has come out of a chest, and how far the player's cards now go towards the next level. */
export function showHeroOnCard(card: UI_ItemHeroCard, hero: VOItemHero): void {
  const bag = VOItemControl.getInstance()
  const own = bag.getItemByStaticId(hero.id) as VOItemHero | undefined
  card.m_loader_icon.url = hero.getIcon()
  card.m_txt_name.text = hero.getName()
  card.m_txt_num.text = `x${hero.count}`
  card.m_txt_lv.text = word('common_level', own?.serverData.level || 1)
  card.c_quality.selectedIndex = hero.baseData.quality
  card.c_new.pageIf('new', bag.getAddItemByStaticID(hero.id))
  showCardsHeld(card.m_bar, own ?? hero)
}
