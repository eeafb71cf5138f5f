/**
 * Numbers the four mini games, each with a literal type.
 */
export const GameType = { climbTheTower: 1, eliminate: 2, supperzzle: 3, roll: 4 } as const
