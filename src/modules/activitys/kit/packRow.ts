import { word } from '@/globals/word'
import type { UI_ItemGear } from '@/guicode/viewuicode/game_activity'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { game } from '@/modules/utils/game'
import type { RechargeTableData } from '@/staticdata/shop'
import { showCost } from './showCost'

/** Anything that stands on a shelf. */
export interface Pack {
  readonly id: number
  readonly title: string
  /** Beside the title; mostly `stockText`. */
  readonly note?: string
  readonly state: UI_ItemGear['c_state']['page']
  /** Why it can't be had yet, though it shows what it will cost. */
  readonly lock?: string
  readonly prize: readonly Drop[]
  /** The label of a new one. */
  readonly label?: string
  /** What it costs: money, or items. */
  readonly product?: RechargeTableData
  readonly cost?: Drop
  /** What its help button does; without this it has none. */
  readonly info?: () => void
  take(): void
}

/** Nothing for a pack that there is only one of. */
export const stockText = (left: number, most: number): string =>
  most > 1 ? word('event_gear_left', Math.max(0, left), most) : ''

/** Where no money is taken, a page may still show it for the sake of prizes that wait there: then it names no price. */
export function showPack(row: UI_ItemGear, pack: Pack): void {
  const { product, state, lock, info } = pack
  const isForSale = state === 'for money'
  row.name = `gear_${pack.id}`
  row.c_state.page = state
  row.c_lock.pageIf('locked', lock)
  row.c_money.pageIf('former price', isForSale && product?.original_cost)
  row.m_loader_new.url = pack.label ?? ''
  row.m_mark_new.visible = !!pack.label
  row.m_txt_title.text = pack.title
  row.m_txt_num.text = pack.note ?? ''
  row.m_btn_buy.title = priceText(product?.money ?? 0)
  row.m_txt_original_price.text = priceText(product?.original_cost ?? 0)
  row.m_loader_bargain.url = (isForSale && product?.special_label) || ''
  showCost(row.m_btn_cost, pack.cost)
  showDrops(row.m_list_reward, pack.prize)
  row.m_btn_info.setClick(row, () => info?.()).visible = !!info
  for (const button of [row.m_btn_buy, row.m_btn_free, row.m_btn_ad, row.m_btn_cost])
    button.setClick(row, () => (lock ? game.hint(lock) : pack.take()))
}
