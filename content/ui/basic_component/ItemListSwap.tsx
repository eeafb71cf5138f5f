import { component } from '#views'
import { ItemSwap } from './ItemSwap'

/** List in which the player taps two items to swap them. */
export const ItemListSwap = component(
  { width: 540, height: 92 },
  <list
    name="list_plugs"
    of={ItemSwap}
    layout="row"
    scroll={false}
    align="center"
    gap={14}
    fill
    sample={5}
  />,
)
