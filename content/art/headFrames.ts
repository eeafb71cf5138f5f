import type { Picture } from '#views'
import { type Quality, theme } from '../theme'
import { place } from './icons'
import { darker, gradient, lighter, picture } from './svg'

/** A ring that is laid over a player's head, in the colour of a quality and with an ornament at its corner. */
export function headFrame(quality: Quality, ornament = ''): Picture {
  const colour = theme.quality[quality]
  const ring = (stroke: string, width: number) =>
    `<rect x="13" y="13" width="102" height="102" rx="23" fill="none" stroke="${stroke}" stroke-width="${width}"/>`
  const body = [
    `<defs>${gradient('ring', lighter(colour, 0.6), colour, darker(colour, 0.2))}</defs>`,
    ring(theme.colours.night, 17),
    ring('url(#ring)', 10),
    ornament && place(ornament, 0, 0, 48),
  ]
  return picture(`head-frame-${quality}-${ornament}`, 128, 128, body.join(''))
}
