/** The exchange groups of the closet's shop. */
export const ClosetShop = { weekly: 14, fashions: 13 } as const
