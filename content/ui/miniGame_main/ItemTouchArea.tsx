import { component } from '#views'

/** Takes the finger, and shows nothing. */
export const ItemTouchArea = component({ width: 100, height: 100 })
