import { component } from '#views'
import { ItemTimeLockBox } from './ItemTimeLockBox'

/** Four slots for chests, and the waiting line. */
export const ItemHomeBoxes = component(
  { width: 622, height: 124, passThrough: true },
  <row gap={8}>
    {[1, 2, 3, 4, 5].map(place => (
      <ItemTimeLockBox name={`slot_${place}`} />
    ))}
  </row>,
)
