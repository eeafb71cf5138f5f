import type { Tally } from '../fighters'
import { kept } from '../kept'
import type { Role } from '../roles'

/** What a role has won and lost, by fight type. */
export const tallies = kept('tallies', (): Record<number, Tally> => ({}))

export function tallyOf(role: Role, fightType: number): Tally {
  const all = tallies(role)
  all[fightType] ??= { winNum: 0, lostNum: 0, seriesWinNum: 0, seriesLostNum: 0 }
  return all[fightType]
}

export function count(tally: Tally, isWon: boolean): void {
  if (isWon) tally.winNum++
  else tally.lostNum++
  tally.seriesWinNum = isWon ? tally.seriesWinNum + 1 : 0
  tally.seriesLostNum = isWon ? 0 : tally.seriesLostNum + 1
}
