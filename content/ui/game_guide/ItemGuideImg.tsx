import { component } from '#views'
import { popIn } from '../theme/motion'

/** A picture that explains a step. */
export const ItemGuideImg = component(
  { width: 200, height: 200, transitions: { show: popIn({ child: 'loader_img', ms: 600 }) } },
  <loader name="loader_img" fill />,
)
