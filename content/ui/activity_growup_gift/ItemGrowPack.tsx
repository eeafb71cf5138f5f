import { gearCard } from '../game_activity/ItemGear'
import { ItemSlot } from '../theme/cells'

/** A pack with its best prize drawn large. */
export const ItemGrowPack = gearCard(
  <stack width={140} height={140}>
    <ItemSlot name="item_best" scale={1.4} />
  </stack>,
)
