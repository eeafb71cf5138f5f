import type { ActivityDuelMatchTableData } from '@/staticdata/activityMatches'

// What client and server agree on about the duel match.

export const DUEL_STATES = ['battle', 'balance', 'public'] as const

/** The window that a round is in, and when that ends. Times are UTC seconds. */
export function windowOf(row: ActivityDuelMatchTableData, roundEnd: number, now: number) {
  const ends = [roundEnd - row.balanceBeginTime, roundEnd - row.publicBeginTime, roundEnd]
  const at = ends.slice(0, -1).filter(end => now >= end).length
  return { state: DUEL_STATES[at], end: ends[at] }
}

/** What the battles fought so far add to the team's fight value. */
export const battleBonus = (row: ActivityDuelMatchTableData, battleTimes: number): number =>
  row.ticketPower * Math.min(battleTimes, row.ticketPowerTimes)
