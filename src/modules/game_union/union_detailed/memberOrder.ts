import { secondsAway } from '../showGuild'
import type { VOSociatyPlayer } from '../vo/VOSociatyData'

/** What a member weighs in each order; "sociaty_player_sort" with its number from 1 names it. */
const WEIGHTS: readonly ((member: VOSociatyPlayer) => number)[] = [
  ({ score }) => score,
  member => (member.isOnline ? member.score : -1 - secondsAway(member)),
  ({ job }) => job,
  ({ contribution }) => contribution,
  ({ sociatyDayMedal }) => sociatyDayMedal,
  ({ sociatySeasonMedal }) => sociatySeasonMedal,
]

export const SortType = { first: 1, dayMedals: 5, seasonMedals: 6, last: WEIGHTS.length } as const

/** Trophies decide between equals. */
export function inOrder(members: readonly VOSociatyPlayer[], sortType: number): VOSociatyPlayer[] {
  const weight = WEIGHTS[sortType - 1]
  return members.toSorted((a, b) => weight(b) - weight(a) || b.score - a.score)
}
