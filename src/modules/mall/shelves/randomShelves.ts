import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { hint } from '@/modules/hint/hint'
import { expectGains } from '@/modules/item_datas/gains'
import { hasNoRoomFor } from '@/modules/item_datas/room'
import { NOTHING } from '@/modules/panels/drops'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { MallClientTableData, RandShopItemTableData, RandShopTableData } from '@/staticdata/shop'
import type { drawings } from '../drawings'
import { canPay } from '../purchases'
import { ServiceMallControl } from '../vo/ServiceMallControl'
import {
  isBoughtOut,
  isFree,
  refreshCD,
  renewalCD,
  VoRandShopControl,
  type VoRandShopPosition,
} from '../vo/VoRandShopControl'
import type { Refresh, Shelf } from './lines'
import { confirmGoods, shelfOf, type Ware } from './wares'

/** A shop whose goods change every day. */
export const randomShelf =
  (picture: keyof typeof drawings, title: WordKey, emptyText: WordKey = 'send_null'): Shelf =>
  ({ randShopIDs: shopID }) => {
    const shop = VoRandShopControl.getInstance().classifyObj.get(shopID)
    const refresh = shop && refreshOf(shopID, shop.dayRefreshNum)
    return shelfOf(
      { picture, title, renews: renewalCD(shopID), refresh },
      shop?.vecPositions.map(place => wareAt(place, emptyText)) ?? [],
    )
  }

function refreshOf(shopID: number, used: number): Refresh | undefined {
  const usual = RandShopTableData.getData(shopID)?.dayCDRefreshNum.length
  if (!usual) return undefined
  const card = VoNewMonthCardControl.getInstance().privilegesOf(CardType.luxury)
  const most = usual + (card?.randShopType.includes(shopID) ? card.randShopAddRefreshNum : 0)
  const send = (): void => {
    const places = VoRandShopControl.getInstance().classifyObj.get(shopID)?.vecPositions ?? []
    // It would be lost with the goods that are replaced.
    for (const place of places.filter(isFree)) take(place)
    ServiceMallControl.getInstance().requestC_Role_RandShopRefresh(shopID)
  }
  return {
    left: Math.max(0, most - used),
    most,
    wait: refreshCD(shopID),
    advertID: VideoPlace.dailyPicks,
    send,
  }
}

function take({ shopID, shopItemID, position }: VoRandShopPosition): void {
  expectGains()
  ServiceMallControl.getInstance().requestC_Role_RandShopBuy(shopID, shopItemID, position)
}

/** What today's videos have brought in place of the goods of a row of the shop. */
export function dailyRenewals(mallRow: number): { watched: number; most: number | undefined } {
  const shopID = MallClientTableData.getData(mallRow)?.randShopIDs ?? 0
  const watched = VoRandShopControl.getInstance().classifyObj.get(shopID)?.dayRefreshNum ?? 0
  return { watched, most: refreshOf(shopID, watched)?.most }
}

function wareAt(place: VoRandShopPosition, emptyText: WordKey): Ware {
  const key = `place_${place.position}`
  const row = RandShopItemTableData.getData(place.shopItemID)
  if (!row) return { key, goods: NOTHING, price: 'free', closed: word(emptyText), tap() {} }
  const [goods] = row.give
  const [price] = row.cost
  const isGone = isBoughtOut(place)
  const isOwned = !isGone && hasNoRoomFor(goods)
  const gone = price ? 'UI_describe_59' : 'mall_claimed'
  const buy = (): void => {
    if (canPay(row.cost)) take(place)
  }
  const tap = (): void => {
    if (isGone) hint(gone)
    else if (isOwned) hint('mall_already_owned')
    else if (price) confirmGoods(goods, price, buy)
    else buy()
  }
  const limit = row.buyNum > 1 ? word('common_limit_buy', row.buyNum - place.buyNum, row.buyNum) : ''
  return { key, goods, price: price ?? 'free', closed: isGone ? word(gone) : undefined, isOwned, limit, tap }
}
