import { vi } from 'vitest'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { Dice } from '../../server/dice'
import { roll } from '../../server/drops'

// Scenarios take amounts from here, and so hold whatever the rows pay.

/** Adds up, by item, what the reward pop-up shows from now on. The bag must have gained as much: all of it, and once. */
export function rewardsShown(): (id: number) => number {
  const { calls } = vi.spyOn(OpenCompensateRewardInfoControl.prototype, 'openCompensateReward').mock
  const before = calls.length
  return id => {
    const items = calls.slice(before).flatMap(([items]) => items.filter(item => item?.id === id))
    if (!items.length) throw new Error(`No reward has shown item ${id}`)
    return items.reduce((sum, item) => sum + item!.count, 0)
  }
}

/** How many of an item a drop is sure to bring. */
export const sureIn = (dropId: number, id: number): number =>
  roll(dropId, new Dice(1)).find(({ dropID }) => dropID === id)!.dropNum

/** Where all of these wait to be claimed: whoever is short of one is led there before they pay. */
export const placeWith = (...drops: Drop[]) =>
  prizePlaces.find(place =>
    drops.every(({ dropID, dropNum }) =>
      place.prizes().some(prize => prize.dropID === dropID && prize.dropNum === dropNum),
    ),
  )
