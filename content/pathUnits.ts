/** Ids of the traps that a skill or an effect may lay. Each has a skill of the same id. */
export const Trap = { thorns: 17001, mine: 17002, frost: 17003, web: 17004 } as const

/** Ids of the rollers that an effect may send, and of their skeletons. Each has a skill of the same id. */
export const Roller = { boulder: 17011, ingot: 17012, snowball: 17013 } as const
