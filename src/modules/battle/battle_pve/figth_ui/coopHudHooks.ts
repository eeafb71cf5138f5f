import type { ViewClass } from '@/common/scene/AbsScene'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { Component } from '@/uikit/Component'

/** What a co-op mode adds to the battle's panel. */
export interface CoopBlock<View extends Component = Component> {
  /** Made for each battle, and stretched over the screen: design it as large as the stage, with `passThrough`. */
  readonly view?: ViewClass<View>
  /** The mode has its own use for the upper right corner, and calls out no waves. */
  readonly hidesWaves?: boolean
  shown?(view: View): void
  hidden?(view: View): void
  waveBegan?(wave: number, view: View): void
  /** Whether the day has rewards left. */
  isRewarded?(): boolean
  /** What the battle would pay if it ended in this round. */
  rewardPreview?(round: number, isRewarded: boolean): readonly Drop[] | undefined
}

export const coopHudHooks = {
  /** By fight type. A mode puts its block here from its `inBattle.ts`. */
  blocks: {} as Record<number, CoopBlock | undefined>,
}
