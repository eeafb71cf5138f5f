/** What a returning player's tasks pay, and their gifts are measured by. */
export const REUNION_HEART = 656001
/** Whoever hasn't played for so many whole days comes back as a returning player. */
export const DAYS_AWAY = 14
/** Who comes back counts as an old friend for so many days. */
export const RETURN_DAYS = 14
/** From this level on a player invites old friends. */
export const INVITER_LEVEL = 8
