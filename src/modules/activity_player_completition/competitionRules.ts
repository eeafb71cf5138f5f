/** What a competition ranks its players by. */
export const SortType = { EXP: 1, HERO: 2, HERO_MATERIALS: 3 } as const

/** The client integer that holds the competition whose page the player has seen last. */
export const SEEN_GROUP = 68
