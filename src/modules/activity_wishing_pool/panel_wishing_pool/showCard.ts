import type { UI_ItemHeroGoldCard } from '@/guicode/viewuicode/activity_wishing_pool'
import { heroLevelOf } from '@/modules/gameItems/showOption'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { countText } from '@/modules/items/ItemGoods'
import { itemOfDrop } from '@/modules/mall/shelves/wares'

/** A final prize; without one, the card asks to be tapped. */
export function showCard(card: UI_ItemHeroGoldCard, prize: Drop | undefined): void {
  const item = prize && itemOfDrop(prize)
  card.c_lock.pageIf('chosen', item)
  if (!item) return
  card.m_loader_icon.url = item.getIcon()
  card.m_txt_name.text = item.getName()
  card.m_txt_num.text = countText(prize.dropNum)
  card.m_txt_lock.text = heroLevelOf(item)
}
