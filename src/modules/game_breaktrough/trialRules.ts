// What client, server and content agree on about the brave trials.

export const ChapterState = { locked: 0, open: 1, cleared: 2 } as const
export const PrizeState = { notReached: 0, claimable: 1, claimed: 2 } as const
/** The `quality` of an artifact's row. */
export const ArtifactTier = { first: 0, second: 1 } as const

export const TRIAL_RULES = 99993
/** The show type and the client type of the chapters' tasks. */
export const TRIAL_TASKS = 50
/** What awakens a further artifact from a first one. */
export const AWAKENING_COST = { dropType: 1, dropID: 658010, dropNum: 20 } as const
/** Mythic plus' own card, among the privileges of the month cards. */
export const LIFE_CARD = 3
