import { component } from '#views'
import { Quiet } from '../theme/texts'

/** Foot of a track without super levels. */
export const ItemThemeBoxBottom = component(
  { width: 608, height: 56 },
  <Quiet fill text="UI_describe_133" align="center" />,
)
