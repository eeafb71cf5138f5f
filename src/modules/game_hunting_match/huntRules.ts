import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'

// What client and server agree on about the hunt.

/** The side that a player wishes for. Whoever joins a friend takes what is left. */
export const Position = { either: 0, home: 1, away: 2 } as const
export const Renewal = { item: 1, advert: 2 } as const
export const HuntState = { normal: 0, minRound: 1, cheat: 2 } as const

/** A result has four lines: the kills of these three kinds, and the waves. */
export const COUNTED_KILLS = [MonsterType.normal, MonsterType.elite, MonsterType.boss]
export const POINTS = [5, 20, 100, 50]
/** Whoever stops before this wave has no points. From 0; the first is empty, so that players call this one the second. */
export const LEAST_WAVE = 2
/** All scores are multiples of it. */
export const LEAST_POINTS = POINTS[0]

export const scoreOf = (counts: readonly number[]): number =>
  counts.reduce((sum, count, line) => sum + count * POINTS[line], 0)
