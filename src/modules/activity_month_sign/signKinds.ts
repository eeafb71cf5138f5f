/** How a day was signed. */
export const SignKind = { onTheDay: 1, repaired: 2 } as const
