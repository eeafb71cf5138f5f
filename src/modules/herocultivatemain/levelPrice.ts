import { outOf, withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemHeroCardProgress } from '@/guicode/viewuicode/game_hero_cultivate'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType, HeroQuality } from '@/modules/item_datas/itemKinds'
import { leadToClaims, leadToMissing, leadToPrize, tellLack } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { tapCell } from '@/modules/items/cellTap'
import { holds } from '@/modules/utils/owned'
import type { ItemMythHeroTableData } from '@/staticdata/heroes'
import { showProgress } from './cardProgress'
import { cardsFromPith } from './growth'
import { cardsFor, type Price, VOHeroCultivateControl } from './vos/VOHeroCultivateControl'

// A level of a hero and a level of a skill are paid alike: with cards, piths for missing ones, and goods.

const COST_WIDTH = 156

const choices = () => VOHeroCultivateControl.getInstance().role

/** The cards that piths stand in for, if the player wants that, and the piths that this takes. */
function pithsFor({ heroPith: pith }: VOItemHero, price: Price, isWanted = choices().usePith) {
  if (!pith || !isWanted) return { cards: 0, piths: 0 }
  const held = VOItemControl.getInstance().getCountByStaticId(pith.id)
  const missing = Math.max(0, price.needCount - cardsFor(price))
  const cards = cardsFromPith(missing, held, pith.count)
  return { cards, piths: cards * pith.count }
}

/** The piths that would take the place of all missing cards; with fewer, also how many of them there are. */
function offeredFor(pith: RealItem, price: Price): string {
  const held = VOItemControl.getInstance().getCountByStaticId(pith.id)
  const needed = Math.max(0, price.needCount - cardsFor(price)) * pith.count
  return held < needed ? outOf(held, needed) : withCommas(needed)
}

function showCosts({ m_cost_list }: UI_ItemHeroCardProgress, costs: readonly Drop[]): void {
  // No wider than it must be: the line stands in the middle.
  m_cost_list.width = COST_WIDTH * costs.length
  m_cost_list.fill(costs, (cell, drop) => {
    const item = VODropItemControl.getInstance().getVoItemByDropItem(drop)
    cell.m_icon.url = item?.getIcon(true) ?? ''
    cell.setClick(cell, () => item && tapCell(item, cell))
    cell.m_text_num.text = cell.m_text_num_red.text = `x${withCommas(drop.dropNum)}`
    cell.c_is_enough.pageIf('enough', holds(drop))
  })
}

/** The piths that may stand in for missing cards, if there are any. */
function showPith(view: UI_ItemHeroCardProgress, pith: RealItem | undefined): void {
  view.m_pith_offer.visible = !!pith
  view.m_loader_pith.url = pith?.getIcon(true) ?? ''
  view.m_txt_pith.text = pith ? VOItemControl.getInstance().getCountByStaticId(pith.id) : ''
}

/** What calls a myth hero: other heroes in place of cards. */
export function showCallPrice(
  view: UI_ItemHeroCardProgress,
  hero: VOItemHero,
  { linkHeros, callCost }: ItemMythHeroTableData,
): void {
  view.m_loader_card.url = hero.getIcon()
  showProgress(view.m_bar, hero.getCarryHeroNum(), linkHeros.length)
  showCosts(view, callCost)
  showPith(view, undefined)
}

/** Shows what a level costs. The view's panel watches 'PITH_CHOICE', to draw it again when the player ticks the box. */
export function showPrice(view: UI_ItemHeroCardProgress, hero: VOItemHero, price: Price): void {
  const { m_checkbox: box } = view
  const { cards } = pithsFor(hero, price)
  const { heroPith: pith } = hero
  view.m_loader_card.url = hero.getIcon()
  showProgress(view.m_bar, cardsFor(price) + cards, price.needCount)
  showCosts(view, price.cost)
  showPith(view, cardsFor(price) < price.needCount ? pith : undefined)
  box.selected = choices().usePith
  box.title =
    box.selected && pith
      ? word('hero_pith_up_show_use_materials', offeredFor(pith, price), pith.getName())
      : word('hero_pith_up_show_use_materials_default', pith?.getName())
  box.setClick(box, () => VOHeroCultivateControl.getInstance().togglePith())
}

/** The first thing of a price that falls short. */
export const lackIn = (costs: readonly Drop[]): Drop | undefined => costs.find(drop => !holds(drop))

/** Says what is lacking; or else sends, after a question if piths are spent. */
export function payFor(hero: VOItemHero, price: Price, send: (usePith: boolean) => void): void {
  const { cards, piths } = pithsFor(hero, price)
  const missing = price.needCount - cardsFor(price)
  const lacking = lackIn(price.cost)
  const missingCards = { dropType: DropType.item, dropID: price.heroCard, dropNum: missing }
  if (lacking) tellLack(lacking, 'hero_cultivate_2')
  else if (leadToClaims(missingCards)) return
  else if (cards < missing) {
    const { heroPith: pith } = hero
    // For whom piths would do, the hero's card looks ready.
    if (pithsFor(hero, price, true).cards === missing) return void hint('hero_pith_would_do', pith?.getName())
    if (leadToMissing(missingCards)) return
    if (pith && leadToPrize(pith.id, missing * pith.count)) return
    // No chest holds a myth's cards, so nobody is to wait for them.
    if (hero.baseData.quality === HeroQuality.myth) hint('hero_myth_grows_by', pith?.getName())
    else hint('hero_cultivate_3')
  } else if (!piths) send(false)
  else {
    const spent = [{ dropType: DropType.item, dropID: hero.heroPith!.id, dropNum: piths }]
    ask(word('hero_pith_confirm'), 'use', () => send(true), { costs: spent })
  }
}
