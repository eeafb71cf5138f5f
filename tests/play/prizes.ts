import { vi } from 'vitest'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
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
