import type { Picture } from '#views'
import { theme } from '../theme'
import { letters } from './letters'
import { gradient, picture } from './svg'

const { night, white } = theme.colours
const [top, body] = theme.tints.red

/** Hangs on a bargain. */
export function priceTag(text: string): Picture {
  const shape = 'M14 4H72a5 5 0 0 1 5 5V37a5 5 0 0 1-5 5H14L3 26a5 5 0 0 1 0-6z'
  const drawing = [
    `<defs>${gradient('tag', top, body)}</defs>`,
    `<path d="${shape}" fill="url(#tag)" stroke="${night}" stroke-width="3.5" stroke-linejoin="round"/>`,
    `<circle cx="13" cy="23" r="3.2" fill="${night}"/>`,
    `<path d="${letters(text, 46, 31, 22, { face: 'latin', middle: true })}" fill="${white}"/>`,
  ]
  return picture(`price-tag-${text}`, 80, 48, drawing.join(''))
}

/** Behind "New", on what came today. */
export function newTag(): Picture {
  const drawing = [
    `<defs>${gradient('tag', top, body)}</defs>`,
    `<rect x="3" y="3" width="74" height="38" rx="10" fill="url(#tag)" stroke="${night}" stroke-width="3.5"/>`,
  ]
  return picture('new-tag', 80, 44, drawing.join(''))
}
