import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { root } from '@/uikit/root'
import { FlyItemControl, FlyKind } from './FlyItemControl'

/** Lets rewards fly from the middle of the screen to their counters. Those without one rise and fade. */
export function flyRewards(prize: readonly Drop[], kind: number = FlyKind.reward): void {
  for (const item of VODropItemControl.getInstance().getVOItemArrayByRewardItem(prize))
    FlyItemControl.getInstance().startFlyItem(root.middle, item, kind)
}
