import { component } from '#views'

/** Holds the pieces of the eliminate game; new ones fall in from above its edge. */
export const ItemBoard = component({ width: 540, height: 648, clip: true })
