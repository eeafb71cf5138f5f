import type { Drop } from '@/modules/item_datas/itemKinds'

/** Among heroes that a statue unlocks: all myth heroes together. */
export const ALL_MYTH_HEROES = 9_999_999

export const ScoreReward = { unreached: 0, claimable: 1, claimed: 2 } as const

/** One stop on the season road, and how the player stands to it. */
export class VOItemSeasonPrize {
  /** 0 on the part of the road that stays. */
  seasonID = 0
  prizeID = 0
  score = 0
  statueID = 0
  /** The land behind a statue, and what stands beside it. */
  tileMapID = 0
  decorateID = 0
  prize: readonly Drop[] = []
  prizeExtra: readonly Drop[] = []
  prizeUnlockHeroList: readonly number[] = []

  /** The trophies from here to the next stop; 0 at the end. */
  nextMax = 0
  /** How far beyond it the player is, and has been in this season. */
  nextValue = 0
  nextValueBest = 0
  isFinish = false
  /** The player's trophies, and their best, lie between this stop and the next. */
  isCurrent = false
  isHistory = false
  isTop = false

  /** One of `ScoreReward`. A prize whose extra is left is claimable. */
  scoreReward: number = ScoreReward.unreached
  isPrize = false
  isExtra = false
  /** The function id of a league that opens before the next stop, or 0. */
  showTips = 0
}
