import { component } from '#views'
import { icon } from '../../art/icons'

/** One function that a new level unlocks: a drawing above its name. */
export const ItemLevelFunc = component(
  { width: 130, height: 130 },
  <loader name="loader_icon" fill sample={icon('calendar', 96)} />,
)
