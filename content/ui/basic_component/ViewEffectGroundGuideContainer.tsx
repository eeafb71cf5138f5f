import { component } from '#views'
import { ItemEffectGroundGuide } from './ItemEffectGroundGuide'

/** Tutorial marker on the ground under a piece. */
export const ViewEffectGroundGuideContainer = component(
  { width: 120, height: 120, passThrough: true },
  <ItemEffectGroundGuide name="item" />,
)
