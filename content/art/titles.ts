import type { Picture } from '#views'
import { theme } from '../theme'
import { lengthOf, letters } from './letters'
import { gradient, picture } from './svg'

const { colours, tints } = theme

/** A word as a picture: golden letters with a dark edge, for titles that tables name. */
export function title(text: string, size = 40): Picture {
  const edge = Math.ceil(size / 8)
  const width = Math.ceil(lengthOf(text, size)) + 2 * edge
  const path = letters(text, edge, size, size)
  const line = (fill: string, y: number) =>
    `<path d="${path}" transform="translate(0 ${y})" fill="${fill}" stroke="${fill}" stroke-width="${2 * edge}" stroke-linejoin="round"/>`
  const body = [
    `<defs>${gradient('gold', '#fff6c9', tints.gold[0], tints.gold[1])}</defs>`,
    line(colours.nightDeep, edge / 2),
    line(colours.night, 0),
    `<path d="${path}" fill="url(#gold)"/>`,
  ]
  return picture(`title-${text}-${size}`, width, Math.ceil(size * 1.3), body.join(''))
}
