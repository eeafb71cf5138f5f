/**
 * Error codes that mean the same in every reply, for refusals to which a message gives no code of its own. The player
 * reads the word "refusal_" with the name.
 */
export const Refusal = {
  /** The request names something that does not exist, or makes no sense. */
  invalid: 9001,
  /** The cost can't be paid. */
  lacking: 9002,
  /** A goal, level or day is not reached yet. */
  notReached: 9003,
  taken: 9004,
  /** No tries or purchases are left. */
  limit: 9005,
  /** It has not begun, or is over. */
  closed: 9006,
  /** It has to be bought or unlocked first. */
  locked: 9007,
  notAllowed: 9008,
  full: 9009,
  /** A battle of the player's is not over yet. */
  busy: 9010,
} as const
