import type { Picture } from '#views'
import { picture } from '../../art/svg'
import { theme } from '../../theme'

export const PIECE = { width: 198, height: 250 }
export const COLUMNS = 3
export const PIECES = 6

const TONGUE = 26
/** Around a piece, for its tongues. */
export const MARGIN = TONGUE + 2

/** Along an edge that is drawn from 0 to 1: points, by their way from its middle and how far they stand out. */
const OUTLINE = [
  [-13, 0],
  [-6, 0],
  [-7, -7],
  [-10, -12],
  [-16, -19],
  [-9, -TONGUE],
  [0, -TONGUE],
  [9, -TONGUE],
  [16, -19],
  [10, -12],
  [7, -7],
  [6, 0],
  [13, 0],
] as const

type Spot = readonly [x: number, y: number]

/** A straight edge, or one with a tongue: 1 to the left of its way, -1 to the right. */
function edge([x0, y0]: Spot, [x1, y1]: Spot, side: number): string {
  if (!side) return `L${x1} ${y1}`
  const length = Math.hypot(x1 - x0, y1 - y0)
  const [ux, uy] = [(x1 - x0) / length, (y1 - y0) / length]
  const points = OUTLINE.map(([along, out]) => {
    const [x, y] = [(x0 + x1) / 2 + along * ux, (y0 + y1) / 2 + along * uy]
    return `${(x - uy * out * side).toFixed(1)} ${(y + ux * out * side).toFixed(1)}`
  })
  return `L${points[0]}C${points.slice(1).join(' ')}L${x1} ${y1}`
}

/** Card in the shape of a piece, which fits its neighbours; white, to be tinted. */
export function pieceCard(at: number): Picture {
  const [column, row] = [at % COLUMNS, Math.floor(at / COLUMNS)]
  const [left, top] = [MARGIN, MARGIN]
  const [right, bottom] = [left + PIECE.width, top + PIECE.height]
  // Neighbours see the same edge from its two sides.
  const upright = (line: number) => (line && line < COLUMNS ? ((line + row) % 2 ? 1 : -1) : 0)
  const level = column % 2 ? 1 : -1
  const path = [
    `M${left} ${top}`,
    edge([left, top], [right, top], row ? -level : 0),
    edge([right, top], [right, bottom], upright(column + 1)),
    edge([right, bottom], [left, bottom], row ? 0 : level),
    edge([left, bottom], [left, top], -upright(column)),
  ].join('')
  return picture(
    `jigsaw-piece-${at}`,
    PIECE.width + 2 * MARGIN,
    PIECE.height + 2 * MARGIN,
    `<path d="${path}z" fill="#fff" stroke="${theme.colours.night}" stroke-width="3" stroke-linejoin="round"/>`,
  )
}
