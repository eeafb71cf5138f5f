/** Keys of the table of privileges. */
export const CardType = { ordinary: 1, luxury: 2, lifetime: 4 } as const
export const CardState = { notHeld: 0, toClaim: 1, claimed: 2 } as const
/** Show type of the task that pays for holding both month cards. */
export const BOTH_CARDS_TASK = 46
