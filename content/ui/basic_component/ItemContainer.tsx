import { component } from '#views'

/** Empty holder; code puts views or sprites into it. */
export const ItemContainer = component({ width: 100, height: 100, passThrough: true })
