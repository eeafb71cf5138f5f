import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { UI_ItemGoods } from '@/guicode/viewuicode/game_items'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { ItemUtils } from '@/utils/ItemUtils'

/** Shows on a cell what is special about one kind of items. */
export interface IItemMediator<Item> extends IPoolObject {
  update(item: Item | undefined, view: UI_ItemGoods): void
}

/** Page 0 of the frame is none at all. */
export function showQuality(view: UI_ItemGoods, item: VOItemBase): void {
  view.c_quality_frame.selectedIndex = item.quality + 1
}

export function showStarBadge({ m_star_count: badge }: UI_ItemGoods, stars: number): void {
  badge.c_control_star.selectedIndex = ItemUtils.getItemStarColor(stars)
  badge.m_txt_star_count.text = stars
}
