import type { UI_ItemSeasonHero } from '@/guicode/viewuicode/game_season'
import { hint } from '@/modules/hint/hint'
import { DropType } from '@/modules/item_datas/itemKinds'
import { ItemGoodsControl } from '@/modules/items/ItemGoodsControl'
import { settingText } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ALL_MYTH_HEROES } from '../vos/VOItemSeasonPrize'

/** The heroes that a statue unlocks. A tap on one leads to its page. */
export function showHeroes(list: UIList<UI_ItemSeasonHero>, ids: readonly number[], sceneId: number): void {
  list.fill(ids, (cell, dropID) => {
    const isMyth = dropID === ALL_MYTH_HEROES
    cell.c_myth_hero.pageIf('all myth heroes', isMyth)
    cell.m_loader_myth.url = settingText('season_all_myth_hero_loader_url')
    cell.m_loader_myth.setClick(cell, () => hint('season_myth_heroes'))
    const hero = { dropType: DropType.item, dropID, dropNum: 1 }
    if (!isMyth) ItemGoodsControl.getInstance().createItemGoods(sceneId, hero, cell.m_item, true, true)
  })
}
