import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { RechargeTableData } from '@/staticdata/shop'

/** What a product costs, as it stands on a button. */
export function priceText(money: number): string {
  return PageGlobals.isTikTokIOS()
    ? word('recharge_price_tokens', money / 10)
    : word('recharge_price', money / 100)
}

/** The same by a product's id; nothing for 0. */
export const priceOf = (rechargeID: number): string =>
  rechargeID ? priceText(RechargeTableData.getData(rechargeID)?.money ?? 0) : ''
