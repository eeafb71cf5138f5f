// What client, server and content agree on about mythic plus.

export const MYTHIC_RULES = 858001
export const KEY_TEAM_SIZE = 5
/** The item whose count is the score of the season pass. */
export const PASS_SCORE = 64
/** The error code for a team with less fight value than its room asks for. */
export const TOO_WEAK = 2202
/** The one for a key whose team has an empty slot. */
export const NO_KEY_TEAM = 2201

export const Track = { free: 0, stage1: 1, stage2: 2 } as const
/** By track, the flag of a pass level that says that its prize is taken. */
export const TAKEN_FLAGS = ['freeReceived', 'stage1Received', 'stage2Received'] as const
export const TRACK_PRIZES = ['freePrize', 'stage1Prize', 'stage2Prize'] as const

/** The weekly treasures: for last week's highest key level, and for the lowest among all keys. */
export const Treasure = { max: 1, min: 2 } as const
export type TreasureSide = keyof typeof Treasure
export const TreasureState = { none: 0, claimable: 2, claimed: 3 } as const

export const CardPrize = { daily: 1, weekly: 2 } as const

/** A rank list sorts by one number: the level counts first, then the shorter time. */
const RANK_STEP = 1000
export const rankScore = (level: number, seconds: number): number =>
  RANK_STEP * level + RANK_STEP - 1 - seconds
export const runOfScore = (score: number) => ({
  keyLevel: Math.floor(score / RANK_STEP),
  battleTime: RANK_STEP - 1 - (score % RANK_STEP),
})
