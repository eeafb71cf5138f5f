import { component } from '#views'

/** The room in which the page of the open tab lies. */
export const ItemTabRoom = component({ width: 608, height: 600, passThrough: true })
