import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { RechargeTableData } from '@/staticdata/shop'

/** An amount in cents, counted as this host does. */
export const amountOf = (money: number): number => money / (PageGlobals.isTikTokIOS() ? 10 : 100)

/** What a product costs, as it stands on a button. */
export const priceText = (money: number): string =>
  word(PageGlobals.isTikTokIOS() ? 'recharge_price_tokens' : 'recharge_price', amountOf(money))

/** The same by a product's id; nothing for 0. */
export const priceOf = (rechargeID: number): string =>
  rechargeID ? priceText(RechargeTableData.getData(rechargeID)?.money ?? 0) : ''
