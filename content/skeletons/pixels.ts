import { darker, lighter } from '../art/svg'

const INKS: Readonly<Record<string, string>> = { o: '#ffffff', x: '#3d2433' }

/**
 * A figure of an old game. It stands on 0, 0, and light falls on it from above. In its rows `#` is of the colour, `o` white, and
 * `x` dark.
 */
export function pixels(rows: readonly string[], size: number, colour: string): string {
  const isEmpty = (down: number, across: number): boolean => (rows[down]?.[across] ?? ' ') === ' '
  const pixel = (down: number, across: number): string => {
    if (isEmpty(down, across)) return ''
    const [x, y] = [(across - rows[0].length / 2) * size, (down - rows.length) * size]
    const block = (from: number, height: number, fill: string): string =>
      `<rect x="${x}" y="${(y + from * size).toFixed(1)}" width="${size}" height="${(height * size).toFixed(1)}" fill="${fill}"/>`
    return (
      block(0, 1, INKS[rows[down][across]] ?? colour) +
      (isEmpty(down - 1, across) ? block(0, 0.35, lighter(colour, 0.5)) : '') +
      (isEmpty(down + 1, across) ? block(0.65, 0.35, darker(colour, 0.3)) : '')
    )
  }
  const all = rows.flatMap((row, down) => Array.from(row, (_, across) => pixel(down, across)))
  return `<g shape-rendering="crispEdges">${all.join('')}</g>`
}
