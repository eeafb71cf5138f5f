import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'

/** What a product costs, as it stands on a button. */
export function priceText(money: number): string {
  return PageGlobals.isTikTokIOS()
    ? word('recharge_price_tokens', money / 10)
    : word('recharge_price', money / 100)
}
