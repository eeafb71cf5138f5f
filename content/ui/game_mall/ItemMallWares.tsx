import { component } from '#views'
import { ItemMallWare, WARE } from './ItemMallWare'

/** Up to three wares side by side. */
export const ItemMallWares = component(
  { width: 608, height: WARE.height },
  <list
    name="list_wares"
    of={ItemMallWare}
    layout="row"
    align="center"
    scroll={false}
    selection="none"
    gap={12}
    fill
    sample={3}
  />,
)
