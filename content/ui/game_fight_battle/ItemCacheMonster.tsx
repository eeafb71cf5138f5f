import { component } from '#views'
import { Count } from '../theme/texts'

/** Reported hit points of a monster that is not on the map yet. */
export const ItemCacheMonster = component(
  { width: 100, height: 28 },
  <Count name="txt_hp" sample="1200" fill />,
)
