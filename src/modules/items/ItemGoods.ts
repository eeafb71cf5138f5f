import type { IPoolObject } from '@/common/pool/IPoolObject'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ItemGoods, type UI_ItemGoodsStar } from '@/guicode/viewuicode/game_items'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem, VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { StringUtils } from '@/utils/StringUtils'
import { tapCell } from './cellTap'
import { type IItemMediator, showQuality } from './IItemMediator'
import { ItemEquipMediator } from './ItemEquipMediator'
import { ItemHeroMediator } from './ItemHeroMediator'

const LIT = 2
/** Counts below this one have room for all their digits. */
const SHORTENED_FROM = 100_000

export interface ItemGoodsData {
  readonly id: number
  readonly database: VOItemBase
  /** A tap opens the item's information. */
  readonly enableClick: boolean
  /** For callers that show the count themselves. */
  readonly hideNum: boolean
  /** The name stands at the top of the cell. */
  readonly showText: boolean
}

/** A count as cells write it. */
export const countText = (count: number): string =>
  `x${count < SHORTENED_FROM ? withCommas(count) : StringUtils.simplifyNumber(count)}`

/** The cell in which every screen shows an item. Screens get theirs from `ItemGoodsControl`. */
export class ItemGoods implements IPoolObject {
  private readonly _itemGoods = UI_ItemGoods.createInstance()
  private m_data!: ItemGoodsData

  constructor() {
    this._itemGoods.m_list_star.m_listItemRender = this.__hero_equip_item_forge_star_itemRenderHandler
  }

  get renderSelf(): UI_ItemGoods {
    return this._itemGoods
  }

  get data(): ItemGoodsData {
    return this.m_data
  }

  /** Shows an item, and nothing of the one before. */
  update(data: ItemGoodsData): void {
    this.m_data = data
    const { database: item, enableClick, hideNum, showText } = data
    const view = this._itemGoods
    this.clearMarks()
    view.c_icon_type.page = 'large icon'
    view.m_loader_icon.url = item.getIcon()
    view.m_item_expression.visible = item.baseData?.type === ItemType.expression
    view.m_txt_num.text = hideNum ? '' : countText(item.count)
    view.m_txt_name.text = showText ? item.getName() : ''
    this.setExpiryTime()
    if (item instanceof VOItemHero) this.mediate(ItemHeroMediator.pool, item)
    else if (item instanceof VOHeroEquip) this.mediate(ItemEquipMediator.pool, item)
    else showQuality(view, item)
    view.offClick(this, this.__on_item_click_handler)
    if (enableClick) view.onClick(this, this.__on_item_click_handler, [item])
  }

  setSmall(): void {
    this._itemGoods.m_loader_icon_small.url = this.m_data.database.getIcon(true)
    this._itemGoods.c_icon_type.page = 'small icon'
  }

  setExpiryTime(): void {
    const { baseData, expiryDays } = this.m_data.database
    const isTimed = (baseData?.expiryTime ?? 0) > 0
    this.setExpriy(isTimed)
    if (isTimed) this._itemGoods.m_txt_expiry.text = word('item_istimelimit', expiryDays)
  }

  setExpriy(flag: boolean): void {
    this._itemGoods.c_expriy.pageIf('timed', flag)
  }

  setEnable(flag = true): void {
    this._itemGoods.enabled = flag
  }

  setGray(flag = false): void {
    this._itemGoods.grayed = flag
  }

  setEquipHeroIcon(flag: boolean): void {
    this._itemGoods.c_equip_hero.pageIf('worn by a hero', flag)
  }

  /** Shows who wears the piece. */
  setEquipHeroLoader(hero: RealItem | undefined): void {
    this.setEquipHeroIcon(true)
    this._itemGoods.m_hero_loader.url = hero?.baseData.icon_small ?? ''
  }

  setEquipLevelHide(): void {
    this._itemGoods.m_equip_level.text = ''
  }

  setEquipStarVisible(flag: boolean): void {
    this._itemGoods.c_equip_star.pageIf('stars shown', flag)
  }

  setEquipStarSpaVisible(): void {
    this._itemGoods.m_equip_ani.visible = false
  }

  /** Takes the mark of a hero's element off. */
  setHeroElemIcon(): void {
    this._itemGoods.c_show_elem.page = 'no element'
  }

  __on_item_click_handler(item: VOItemBase): void {
    tapCell(item, this._itemGoods.m_item_expression)
  }

  __hero_equip_item_forge_star_itemRenderHandler(_index: number, row: UI_ItemGoodsStar): void {
    row.c_state.selectedIndex = LIT
  }

  resetToPool(): void {
    const view = this._itemGoods
    view.removeFromParent()
    view.scale(1).setXY(0, 0).setSize(view.designWidth, view.designHeight)
  }

  private clearMarks(): void {
    this.setEnable()
    this.setGray()
    this.setEquipHeroIcon(false)
    this.setEquipStarVisible(false)
    this.setEquipStarSpaVisible()
    this.setEquipLevelHide()
    this.setHeroElemIcon()
    this._itemGoods.m_star_count.visible = false
  }

  private mediate<Item, Mediator extends IItemMediator<Item>>(
    pool: ObjectPoolItemUtils<Mediator>,
    item: Item,
  ): void {
    const mediator = pool.getObj()
    mediator.update(item, this._itemGoods)
    pool.putObj(mediator)
  }
}
