/** Offered only where the page shows it, to try out paying. */
export const TEST_PURCHASE = 814199

/** What the shop gives for videos, and other places offer, too. */
export const VideoGift = { diamonds: 814051, mask: 814052 } as const

/** `poolType` of the runes among what the shop's rune draw gives in turn. */
export const RUNE_POOL = 1

export const MallTab = { none: 0, general: 1, rainbow: 2, diamond: 3, skin: 4, gem: 5, rune: 6 } as const

/** The tab that the player looks at; the page says so, and replies choose by it how they show what was bought. */
export const mallOnStage = {
  tab: MallTab.none as number,
  /** The diamond tab's chest was last bought by the button for five. */
  boughtFive: false,
}
