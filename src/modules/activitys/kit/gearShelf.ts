import { browser } from '@/engine/browser'
import { word } from '@/globals/word'
import type { UI_ItemGear } from '@/guicode/viewuicode/game_activity'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { canPay } from '@/modules/mall/purchases'
import { showDrops } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { passesClickGuard } from '@/modules/recharge/clickGuard'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { Gear } from '../gears'
import { showCost } from './showCost'

const DOUYIN = 5

/** In what one shelf differs from the next. */
export interface Shelf {
  /** Its free packs are had for a video of this advert. */
  readonly advert?: number
  /** False: purchases may follow each other at once. */
  readonly guard?: boolean
  /** What the help button of a pack does. Without an answer the pack has none. */
  info?(gear: Gear): (() => void) | undefined
}

/** Fills a list with packs; those that are gone stand last. */
export function showGears(list: UIList<UI_ItemGear>, gears: readonly Gear[], shelf: Shelf = {}): void {
  const inOrder = gears.toSorted((a, b) => Number(!a.leftNum) - Number(!b.leftNum))
  list.fill(inOrder, (row, gear) => showGear(row, gear, shelf))
}

export function showGear(row: UI_ItemGear, gear: Gear, shelf: Shelf = {}): void {
  const { product, leftNum, maxNum, m_tabledata: table } = gear
  const info = shelf.info?.(gear)
  const free = shelf.advert ? 'for a video' : 'free'
  row.name = `gear_${gear.m_gearID}`
  row.c_state.page = !leftNum ? 'gone' : product ? 'for money' : gear.isFree ? free : 'for items'
  row.c_money.pageIf('former price', leftNum && product?.original_cost)
  row.m_txt_title.text = word(product?.name ?? table.txt_recharge_name)
  row.m_txt_num.text = maxNum > 1 ? word('event_gear_left', leftNum, maxNum) : ''
  row.m_btn_buy.title = priceText(product?.money ?? 0)
  row.m_txt_original_price.text = priceText(product?.original_cost ?? 0)
  row.m_loader_bargain.url = product?.special_label ?? ''
  row.m_btn_ad.c_btn_ad.pageIf('look on Douyin', browser.miniGameType() === DOUYIN)
  showCost(row.m_btn_cost, table.cost.at(0))
  showDrops(row.m_list_reward, gear.prize)
  row.m_btn_info.setClick(row, () => info?.()).visible = !!info
  for (const button of [row.m_btn_buy, row.m_btn_free, row.m_btn_ad, row.m_btn_cost])
    button.setClick(row, () => buyGear(gear, shelf))
}

/** Buys or claims a pack, as it is to be had. One that is gone does nothing. */
export function buyGear(gear: Gear, { advert, guard = true }: Shelf = {}): void {
  if (!gear.leftNum || !canPay(gear.m_tabledata.cost) || (guard && !passesClickGuard())) return
  const claim = (): void =>
    SendActivity.__cs__p_activity_rechargereceiveprize({
      activityID: gear.m_activityID,
      gearID: gear.m_gearID,
    })
  if (gear.product) RechargeControl.getInstance().requestRecharge(gear.product)
  else if (advert && gear.isFree) watchAd(advert, claim)
  else claim()
}
