/** What a returning player's tasks pay, and their gifts are measured by. */
export const REUNION_HEART = 656_001
/** Who was away for so many days is a returning player for so many. */
export const RETURN = { awayDays: 7, lastsDays: 14 } as const
