import { component } from '#views'
import { ItemSlot } from '../theme/cells'
import { Note } from '../theme/texts'

/** A reward, and how often it comes. */
export const ItemForeverPrize = component(
  { width: 100, height: 124 },
  <column fill align="center" gap={2}>
    <ItemSlot />
    <Note name="txt_rate" sample="100%" align="center" width={100} height={28} />
  </column>,
)
