const PER_PAGE = 10

/** The two places that the main page shows: the first, and the one to beat next. `last` is the list's last place. */
export function neighboursOf(rank: number, last: number): number[] {
  if (rank === 1) return [2, 3]
  return rank === 2 ? [1, 3] : [1, rank > 0 ? rank - 1 : last]
}

export const pageOfPlace = (place: number): number => Math.ceil(place / PER_PAGE)
