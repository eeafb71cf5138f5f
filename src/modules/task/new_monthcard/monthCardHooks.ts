/** What the month cards have to know of other features. Each puts its answers here when it plugs itself in. */
export const monthCardHooks = {
  /** How many more of a daily prize this legend gem brings at its star; 0 if the player hasn't got it. */
  gemBonus: (_gemID: number): number => 0,
  /** A returning player gets this card, one of `CardType`, for less. */
  offersDiscount: (_cardType: number): boolean => false,
}
