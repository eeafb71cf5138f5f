/** `rights` of the special-rights table: the prize that a legend gem adds to. */
export const GemRight = { monthCard: 1, luxuryCard: 2, victory: 4 } as const
