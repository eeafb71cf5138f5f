import { priceText } from '@/modules/recharge/priceText'

/** Another player's amount: of its number only the first digit can be read, and of a single digit nothing. */
export const curRechargeNumShow = (money: number): string =>
  priceText(money).replace(/[\d.]+/, number =>
    number.length > 1 ? number[0].padEnd(number.length, '*') : '*',
  )
