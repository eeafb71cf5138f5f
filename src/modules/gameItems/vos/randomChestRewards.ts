import { type Drop, ONLY_OWNED } from '@/modules/item_datas/itemKinds'
import type { ItemChooseBoxTableData } from '@/staticdata/items'
import { sumOf } from '@/utils/sumOf'

export interface VoRandomChestReward {
  readonly boxInfo: Drop
  /** In percent, with one decimal. */
  readonly rate: number
  /** The box gives only what the player has, and they lack this. */
  readonly isBarred: boolean
}

type Box = Pick<ItemChooseBoxTableData, 'boxInfo' | 'rate' | 'condType'>

/** What a random chest may hold, in the order in which it is shown. */
export function rewardsOfBox(
  { boxInfo: all, rate, condType }: Box,
  has: (id: number) => boolean,
): VoRandomChestReward[] {
  if (condType !== ONLY_OWNED)
    return all.map((boxInfo, i) => ({
      boxInfo,
      rate: Number(Number(rate[i] || 0).toFixed(1)),
      isBarred: false,
    }))
  const owned = all.filter(({ dropID }) => has(dropID))
  const weights = sumOf(owned, ({ dropWeight }) => dropWeight)
  return [
    ...owned.map(boxInfo => ({
      boxInfo,
      rate: Math.floor((boxInfo.dropWeight * 1000) / weights) / 10,
      isBarred: false,
    })),
    ...all.filter(one => !owned.includes(one)).map(boxInfo => ({ boxInfo, rate: 0, isBarred: true })),
  ]
}
