import { component } from '#views'
import { ItemLegendStone } from '../basic_component/ItemLegendStone'

/** A gem of whoever has few: they share the room of many. */
export const ItemLargeLegendStone = component(
  { width: 146, height: 206 },
  <ItemLegendStone
    name="item_stone"
    center
    scale={1.38}
    sample={{ pages: { gem: 'gem set', own: 'owned', quality: 'orange', background: 'shown' } }}
  />,
)
