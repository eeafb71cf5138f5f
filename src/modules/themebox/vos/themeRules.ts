import { FightType } from '@/modules/battle/base/fightTypes'

// What client and server both know of the theme box.

/** `prizeLevelType` of a claim. */
export const PrizeKind = { free: 1, pass: 2 } as const

/** Kinds of battles that are worth medals by being won or lost. */
export const VERSUS_WITH_MEDALS: readonly number[] = [
  FightType.ladder,
  FightType.randomArena,
  FightType.goldLeague,
  FightType.copyArena,
  FightType.limitChallenge,
  FightType.winStreak,
  FightType.kingsLeague,
]
/** Those that are worth them by their waves, or have them in their prizes. */
const SHARED_WITH_MEDALS: readonly number[] = [
  FightType.cooperation,
  FightType.cooperationActivity,
  FightType.unionWarBoss,
  FightType.bountyBoss,
]

export const bringsMedals = (fightType: number): boolean =>
  VERSUS_WITH_MEDALS.includes(fightType) || SHARED_WITH_MEDALS.includes(fightType)
