/** What the player looks at until a battle has loaded. */
export const loadingScreens = {
  /** A hero introduces itself before the castle. */
  castle: { loadImg: '__dynamics/kesvo_loading.jpg', showHeroInfo: 1 },
  /** A great boss comes by night. */
  lair: { loadImg: '__dynamics/loading_lair.jpg', showHeroInfo: 0 },
} as const

/** On the card of the hero that introduces itself. */
export const qualitySign = (quality: number): string => `ui/icon/quality/${quality}.png`
