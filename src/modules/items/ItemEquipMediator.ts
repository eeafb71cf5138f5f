import type { UI_ItemGoods } from '@/guicode/viewuicode/game_items'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { type IItemMediator, showQuality, showStarBadge } from './IItemMediator'

/** So many stars stand in a row; more are told by the badge. */
const ROW = 5

export class ItemEquipMediator implements IItemMediator<VOHeroEquip> {
  static readonly pool = new ObjectPoolItemUtils(ItemEquipMediator)

  update(piece: VOHeroEquip | undefined, view: UI_ItemGoods): void {
    if (!piece) return
    const { starLevel, hideStar, hideLv, serverData } = piece
    showQuality(view, piece)
    showStarBadge(view, starLevel)
    view.m_star_count.visible = !hideStar && starLevel > ROW
    view.c_equip_star.pageIf('no stars', hideStar)
    view.m_list_star.itemCount = starLevel > ROW ? 0 : starLevel
    view.m_equip_level.text = hideLv || !serverData.level ? '' : `+${serverData.level}`
  }

  resetToPool(): void {}
}
