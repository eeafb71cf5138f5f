import { component } from '#views'
import { ItemTimeLockBox } from './ItemTimeLockBox'

/** Four slots for chests, and the waiting line. Without it, they stand in the middle. */
export const ItemHomeBoxes = component(
  { width: 622, height: 124, passThrough: true, controllers: { line: ['shown', 'hidden'] } },
  <row gap={8}>
    {[1, 2, 3, 4].map(place => (
      <ItemTimeLockBox name={`slot_${place}`} on={{ line: { hidden: { move: [63, 0] } } }} />
    ))}
    <ItemTimeLockBox name="slot_5" show={{ line: 'shown' }} />
  </row>,
)
