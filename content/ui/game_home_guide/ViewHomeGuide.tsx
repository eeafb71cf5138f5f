import { component } from '#views'
import { Backdrop } from '../theme/Page'

/** The ground of a new player's reduced home. */
export const ViewHomeGuide = component({ width: 640, height: 1136 }, <Backdrop name="rays" />)
