/** An optional floor needn't be taken. */
export const FloorType = { hero: 1, toTake: 2, optional: 3 } as const
