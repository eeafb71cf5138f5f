import { priceText } from '@/modules/recharge/priceText'
import { setting } from '@/modules/utils/setting'

/** Another player's amount: of its number only the first digit can be read, and of a single digit nothing. */
export const curRechargeNumShow = (money: number): string =>
  priceText(money).replace(/[\d.]+/, number =>
    number.length > 1 ? number[0].padEnd(number.length, '*') : '*',
  )

/** The total that the prizes of the first ten places ask for where they ask for one. */
export const leastForFirstPlaces = (): number => 100 * setting('anni_recharge_total_condition')
