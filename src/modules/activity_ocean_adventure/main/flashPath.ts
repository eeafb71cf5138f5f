/** The cells that a light visits in so many steps, to and fro over a row from its first cell, and at last the won one. */
export function flashPath(cells: number, steps: number, won: number): number[] {
  const lap = Math.max(1, 2 * (cells - 1))
  const path = Array.from({ length: steps }, (_, step) => {
    const gone = (step + 1) % lap
    return 1 + Math.min(gone, lap - gone)
  })
  return [...path, won]
}
