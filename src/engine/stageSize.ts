/** The size for which views are made, in points. */
export const STAGE = { width: 640, height: 1136 } as const
/** On taller screens views are higher, up to this. */
export const TALLEST = 1386
