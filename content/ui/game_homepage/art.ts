import type { Picture } from '#views'
import { gradient, lighter, picture, rect } from '../../art/svg'
import { type Tint, theme } from '../../theme'

/** The season's bar is filled by pieces that join, so its rim rounds their ends. */
export const SEASON_BAR = { height: 34, rim: 4 } as const

const { height, rim } = SEASON_BAR

/** A part of the filling, lit like that of other bars. */
export function seasonPiece(tint: Tint): Picture {
  const [top, body, lip] = theme.tints[tint]
  const box = { x: 0, y: 0, width: 8, height: height - 2 * rim, radius: 0 }
  const drawing = [
    `<defs>${gradient('piece', lighter(top, 0.1), body)}</defs>`,
    rect(box, lip),
    rect({ ...box, height: box.height - 2 }, 'url(#piece)'),
    rect({ ...box, y: 3, height: 6 }, '#fff', 0.35),
  ]
  return picture(`season-piece-${tint}`, box.width, box.height, drawing.join(''))
}

export function seasonRim(): Picture {
  const [width, side] = [height + 8, height / 2]
  const line = `fill="none" stroke="${theme.colours.nightDeep}" stroke-width="${rim}"`
  const drawing = `<rect x="${rim / 2}" y="${rim / 2}" width="${width - rim}" height="${height - rim}" rx="${side - rim}" ${line}/>`
  return picture('season-rim', width, height, drawing, [side - 1, side, side - 1, side])
}
