/** What a competition ranks its players by. */
export const SortType = { EXP: 1, HERO: 2, HERO_MATERIALS: 3 } as const
