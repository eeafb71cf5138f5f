/** What a group of bags is for: its id is that of the hero, or of the relic. */
export const BagGroup = { hero: 0, relic: 1 } as const

/** A bag's `skill_type`. */
export const BagKind = { cards: 1, awakening: 2, relic: 3 } as const
