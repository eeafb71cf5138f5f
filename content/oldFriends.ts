/** What a returning player's tasks pay, and their gifts are measured by. */
export const REUNION_HEART = 656_001
/** A player who comes back after a long time is a returning player for so many days. */
export const RETURN_DAYS = 14
