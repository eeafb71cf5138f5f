import type { UI_ItemSeasonHero } from '@/guicode/viewuicode/game_season'
import { CommonHeroInfoControl } from '@/modules/common_tips/CommonHeroInfoControl'
import { DropType } from '@/modules/item_datas/itemKinds'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { ItemGoodsControl } from '@/modules/items/ItemGoodsControl'
import { settingText } from '@/modules/utils/setting'
import { rowsOf } from '@/modules/utils/shapes'
import { ItemMythHeroTableData } from '@/staticdata/heroes'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ALL_MYTH_HEROES } from '../vos/VOItemSeasonPrize'

function showMythHeroes(): void {
  const heroes = rowsOf(ItemMythHeroTableData)().flatMap(({ id }) => VOItemFactory.createHero(id) ?? [])
  CommonHeroInfoControl.getInstance().refreshHerosData(heroes)
}

/** The heroes that a statue unlocks. A tap on one leads to its page; all myth heroes together have a list first. */
export function showHeroes(list: UIList<UI_ItemSeasonHero>, ids: readonly number[], sceneId: number): void {
  list.fill(ids, (cell, dropID) => {
    const isMyth = dropID === ALL_MYTH_HEROES
    cell.c_myth_hero.pageIf('all myth heroes', isMyth)
    cell.m_loader_myth.url = settingText('season_all_myth_hero_loader_url')
    cell.m_loader_myth.setClick(cell, showMythHeroes)
    const hero = { dropType: DropType.item, dropID, dropNum: 1 }
    if (!isMyth) ItemGoodsControl.getInstance().createItemGoods(sceneId, hero, cell.m_item, true, true)
  })
}
