import type { Picture } from '#views'
import { type Tint, theme } from '../theme'
import { gradient, picture } from './svg'

/** A wrapped box: the better the pack, the dearer its paper. */
export function packBox(tint: Tint): Picture {
  const [top, body, lip] = theme.tints[tint]
  const ribbon = tint === 'gold' ? theme.tints.red : theme.tints.gold
  const edge = `stroke="${theme.colours.night}" stroke-width="4" stroke-linejoin="round"`
  const drawing = [
    `<defs>${gradient('paper', top, body)}${gradient('band', ribbon[0], ribbon[1])}</defs>`,
    `<path d="M12 40H84V80a8 8 0 0 1-8 8H20a8 8 0 0 1-8-8z" fill="url(#paper)" ${edge}/>`,
    `<path d="M14 76H82V80a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6z" fill="${lip}" opacity=".6"/>`,
    `<path d="M40 40H56V87H40z" fill="url(#band)"/>`,
    `<rect x="6" y="26" width="84" height="18" rx="6" fill="url(#paper)" ${edge}/>`,
    `<path d="M40 28H56V42H40z" fill="url(#band)"/>`,
    `<path d="M48 26C34 26 22 20 24 12S42 8 48 24C54 8 70 4 72 12S62 26 48 26z" fill="url(#band)" ${edge}/>`,
  ]
  return picture(`pack-${tint}`, 96, 96, drawing.join(''))
}
