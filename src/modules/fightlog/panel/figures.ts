/** Whole percents that add up to a hundred. The home side's is rounded down. */
export function sharesOf(own: number, other: number, isHome: boolean): [own: number, other: number] {
  if (own + other === 0) return [0, 0]
  const home = Math.trunc((100 * (isHome ? own : other)) / (own + other))
  return isHome ? [home, 100 - home] : [100 - home, home]
}

/** No change has the sign of the result. */
export function changeText(change: number, isWin: boolean): string {
  return change < 0 ? String(change) : `${change || isWin ? '+' : '-'}${change}`
}
