import type { Point } from '@/engine/Point'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { root } from '@/uikit/root'
import { counterOf } from './counters'
import { FlyItemControl, FlyKind } from './FlyItemControl'

/** Lets rewards fly from the middle of the screen to their counters. Those without one rise and fade. */
export function flyRewards(prize: readonly Drop[], kind: number = FlyKind.reward): void {
  for (const item of VODropItemControl.getInstance().getVOItemArrayByRewardItem(prize))
    FlyItemControl.getInstance().startFlyItem(root.middle, item, kind)
}

/** Items, and where the player sees them on the stage. */
export type Money = readonly (readonly [item: VOItemBase, place: Point])[]

/** Lets gold and diamonds fly from their cells, where their counters are in sight. */
export function flyMoney(money: Money): void {
  for (const [item, place] of money)
    if (counterOf(item)) FlyItemControl.getInstance().startFlyItem(place, item, FlyKind.reward)
}
