import { word } from '@/globals/word'
import type { UI_ItemGear } from '@/guicode/viewuicode/game_activity'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { canPay } from '@/modules/mall/purchases'
import { SendActivity } from '@/modules/protocol/activity'
import { passesClickGuard } from '@/modules/recharge/clickGuard'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { go } from '@/modules/utils/go'
import { ItemTableData } from '@/staticdata/items'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { advertOf, type Gear, isNew, renewsTomorrow } from '../gears'
import { type Pack, showPack, stockText } from './packRow'

/** In what one shelf differs from the next. */
export interface Shelf {
  /** False: purchases may follow each other at once. */
  readonly guard?: boolean
  /** What the help button of a pack does that holds no chest. Without an answer the pack has none. */
  info?(gear: Gear): (() => void) | undefined
}

/** What is free stands first, and what is gone last. */
const rankOf = ({ leftNum, isFree }: Gear): number => (leftNum ? Number(!isFree) : 2)

/** Fills a list with packs. */
export function showGears(list: UIList<UI_ItemGear>, gears: readonly Gear[], shelf: Shelf = {}): void {
  const inOrder = gears.toSorted((a, b) => rankOf(a) - rankOf(b))
  list.fill(inOrder, (row, gear) => showGear(row, gear, shelf))
}

export const showGear = (row: UI_ItemGear, gear: Gear, shelf?: Shelf): void =>
  showPack(row, packOf(gear, shelf))

export function packOf(gear: Gear, shelf: Shelf = {}): Pack {
  const { product, leftNum, maxNum, m_tabledata: table } = gear
  const free = advertOf(gear) ? 'for a video' : 'free'
  // Of a daily pack that can be bought, the player first wants to know how many are left.
  const tellsReturn = (!leftNum || advertOf(gear)) && renewsTomorrow(gear)
  return {
    id: gear.m_gearID,
    title: word(product?.name ?? table.txt_recharge_name),
    note: tellsReturn ? word('wish_pool_ad_refresh_time_tips') : stockText(leftNum, maxNum),
    state: !leftNum ? 'gone' : product ? 'for money' : gear.isFree ? free : 'for items',
    prize: gear.prize,
    label: isNew(gear) && leftNum ? table.icon_title : '',
    product,
    cost: table.cost.at(0),
    info: chestInfo(gear) ?? shelf.info?.(gear),
    take: () => buyGear(gear, shelf),
  }
}

/** A paid pack tells of its chest. */
function chestInfo({ product }: Gear): (() => void) | undefined {
  for (const { dropID } of product?.prize ?? []) {
    const type = ItemTableData.getData(dropID)?.type
    if (type === ItemType.chest) return () => go.chestInfo(dropID)
    if (type === ItemType.randomChest) return () => go.randomChestInfo(dropID)
  }
  return undefined
}

/** Buys or claims a pack, as it is to be had. One that is gone does nothing. */
export function buyGear(gear: Gear, { guard = true }: Shelf = {}): void {
  if (!gear.leftNum || !canPay(gear.m_tabledata.cost) || (guard && !passesClickGuard())) return
  const advert = advertOf(gear)
  const claim = (): void => claimGear(gear)
  if (gear.product) RechargeControl.getInstance().requestRecharge(gear.product)
  else if (advert) watchAd(advert, claim)
  else claim()
}

/** The bag takes down what is new to the player, so that the rewards can say so. */
export function claimGear({ m_activityID: activityID, m_gearID: gearID }: Gear): void {
  VOItemControl.getInstance().setMonitorAddItem(true)
  SendActivity.__cs__p_activity_rechargereceiveprize({ activityID, gearID })
}
