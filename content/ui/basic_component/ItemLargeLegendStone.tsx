import { component } from '#views'
import { ItemLegendStone } from './ItemLegendStone'

/** There are few gems, and much room for them. */
export const ItemLargeLegendStone = component(
  { width: 146, height: 206 },
  <ItemLegendStone
    name="item_stone"
    center
    scale={1.38}
    sample={{ pages: { gem: 'gem set', own: 'owned', quality: 'orange', background: 'shown' } }}
  />,
)
