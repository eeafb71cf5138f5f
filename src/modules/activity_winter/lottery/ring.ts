/** The columns and rows of an even number of cells that lie clockwise around a ring, from its upper left corner. */
export function ringPlaces(count: number, columns: number): [column: number, row: number][] {
  const [right, bottom] = [columns - 1, count / 2 - columns + 1]
  const half = Array.from({ length: count / 2 }, (_, at): [number, number] => [
    Math.min(at, right),
    Math.max(0, at - right),
  ])
  return [...half, ...half.map(([column, row]): [number, number] => [right - column, bottom - row])]
}
