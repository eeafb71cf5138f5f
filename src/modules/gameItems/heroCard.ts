import { word } from '@/globals/word'
import type { UI_ItemHeroCard } from '@/guicode/viewuicode/game_items'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'

/** A hero who has come out of a chest, and how far the player's cards now go towards the next level. */
export function showHeroOnCard(card: UI_ItemHeroCard, hero: RealItem): void {
  const bag = VOItemControl.getInstance()
  const own = bag.getItemByStaticId(hero.id) as VOItemHero | undefined
  const level = (own ?? hero).serverData.level || 1
  const row = ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(hero.id, level)
  const isTop = !row?.cost.length
  const [held, needed] = isTop ? [1, 1] : [bag.getCountByStaticId(row.heroCard), row.needCount]
  card.m_loader_icon.url = hero.getIcon()
  card.m_txt_name.text = hero.getName()
  card.m_txt_num.text = `x${hero.count}`
  card.m_txt_lv.text = word('common_level', level)
  card.c_quality.selectedIndex = hero.baseData.quality
  card.c_new.pageIf('new', bag.getAddItemByStaticID(hero.id))
  card.c_progress_state.pageIf('can level up', !isTop && held >= needed)
  for (const bar of [card.m_bar_blue, card.m_bar_green]) {
    bar.max = needed
    bar.value = Math.min(held, needed)
    bar.title = isTop ? word('common_max') : `${held}/${needed}`
  }
}
