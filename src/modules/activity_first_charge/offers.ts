/** Client types. */
export const FirstOffer = {
  firstCharge: 11,
  secondCharge: 12,
  boxes: 51001,
  channel: 10041,
  tiers: 51002,
} as const

/** The product of the one-yuan offer. */
export const ONE_YUAN_OFFER = 10
