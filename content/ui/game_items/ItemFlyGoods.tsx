import { component } from '#views'
import { icon } from '../../art/icons'

/** A reward on its way to its counter. */
export const ItemFlyGoods = component(
  { width: 60, height: 60, passThrough: true },
  <loader name="loader_icon" fill sample={icon('coin')} />,
)
