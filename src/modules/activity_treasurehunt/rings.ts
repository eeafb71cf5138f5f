// The board is a square of six by six cells, in three rings. A round with fewer layers uses the inner ones.

export const SIDE = 6
/** From the outer ring inwards. */
export const RING_CELLS = [20, 12, 4]

/** Where a cell lies. Rings and their cells count from 0, clockwise from the upper left corner. */
export function placeOf(ring: number, cell: number): [column: number, row: number] {
  const edge = RING_CELLS[ring] / 4
  const along = cell % edge
  const [column, row] = [
    [along, 0],
    [edge, along],
    [edge - along, edge],
    [0, edge - along],
  ][Math.floor(cell / edge)]
  return [ring + column, ring + row]
}

/** Where a signpost on this cell points: inwards. */
export function getNodeDir(ring: number, cell: number): 'up' | 'down' | 'left' | 'right' {
  const [column, row] = placeOf(ring, cell)
  if (column === ring) return 'right'
  if (column === SIDE - 1 - ring) return 'left'
  return row === ring ? 'down' : 'up'
}

/** Steps clockwise from one cell to another. */
export const gapOn = (ring: number, from: number, to: number): number =>
  (to - from + RING_CELLS[ring]) % RING_CELLS[ring]

/** The cells that are stepped on, clockwise. A way of fewer than `least` steps is walked a lap longer. */
export function pathOn(ring: number, from: number, to: number, least: number): number[] {
  const cells = RING_CELLS[ring]
  const gap = gapOn(ring, from, to)
  return Array.from({ length: gap < least ? gap + cells : gap }, (_, step) => (from + step + 1) % cells)
}
