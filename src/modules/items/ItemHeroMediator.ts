import type { UI_ItemGoods } from '@/guicode/viewuicode/game_items'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { type IItemMediator, showQuality, showStarBadge } from './IItemMediator'

export class ItemHeroMediator implements IItemMediator<VOItemHero> {
  static readonly pool = new ObjectPoolItemUtils(ItemHeroMediator)

  update(hero: VOItemHero | undefined, view: UI_ItemGoods): void {
    if (!hero) return
    showQuality(view, hero)
    showStarBadge(view, hero.starCount)
    // Every hero has the first star.
    view.m_star_count.visible = hero.starCount > 1
    const element = hero.heroData?.professional_icon_element ?? ''
    view.m_loader_elem.url = element
    view.c_show_elem.pageIf('element shown', element)
  }

  resetToPool(): void {}
}
