import type { Drop } from '@/modules/item_datas/itemKinds'
import type { SeasonTableData } from '@/staticdata/leagues'

// What client and server must agree on.

/** The items of the season challenge. */
export const Honour = { total: 58, coin: 59 } as const

/** `showType` of the season challenge's tasks. */
export const SeasonTask = { challenge: 56, achievement: 57, recharge: 58 } as const

/** `scoreDecPre` is the percentage that is lost of the trophies above the season's lower end. */
export const scoreAfterReset = ({ minScore, scoreDecPre }: SeasonTableData, score: number): number =>
  score - Math.floor((Math.max(0, score - minScore) * scoreDecPre) / 100)

type BeanSetting = `rainbow_bean_${'additem_score' | 'need_score' | 'item_num' | 'max_num'}`

/** Rainbow beans for the trophies that a reset takes, with their fraction. */
export const beansFor = (lost: number, setting: (name: BeanSetting) => number): number =>
  Math.min(
    setting('rainbow_bean_max_num'),
    setting('rainbow_bean_additem_score') +
      (lost / setting('rainbow_bean_need_score')) * setting('rainbow_bean_item_num'),
  )

/** The base drops, the extra ones, or both; equal things are added up. */
export function dropsOfPrize(
  { prize, prizeExtra }: { readonly prize: readonly Drop[]; readonly prizeExtra: readonly Drop[] },
  isExtra: boolean,
  isBase: boolean,
): Drop[] {
  const all = isBase ? prize.map(drop => ({ ...drop })) : []
  for (const drop of isExtra ? prizeExtra : []) {
    const same = all.find(({ dropID, dropType }) => dropID === drop.dropID && dropType === drop.dropType)
    if (same) same.dropNum += drop.dropNum
    else all.push({ ...drop })
  }
  return all
}
