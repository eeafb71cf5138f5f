import type { Picture } from '#views'
import { place } from '../../art/icons'
import { darker, gradient, lighter, picture, rect } from '../../art/svg'
import { theme } from '../../theme'

/** The back of a position: a thick tile with a drawing. */
export function tile(colour: string, drawing: string, size: number): Picture {
  const box = (inset: number, lip: number) => ({
    x: inset,
    y: inset,
    width: size - 2 * inset,
    height: size - 2 * inset - lip,
    radius: 22 - inset,
  })
  const mark = Math.round(size * 0.6)
  return picture(
    `tile-${colour}-${drawing}-${size}`,
    size,
    size,
    `<defs>${gradient('tile', lighter(colour, 0.3), colour)}</defs>` +
      rect(box(0, 0), theme.colours.night) +
      rect(box(3, 0), darker(colour, 0.35)) +
      rect(box(3, 9), 'url(#tile)') +
      rect(box(10, 9), '#ffffff', 0.16) +
      place(drawing, (size - mark) / 2, (size - mark) / 2 - 5, mark),
  )
}
