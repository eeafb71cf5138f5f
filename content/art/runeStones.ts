import type { Picture } from '#views'
import { theme } from '../theme'
import { place } from './icons'
import { darker, gradient, lighter, picture } from './svg'

const SIDE = 128

function outline(corners: number, radius: number, down = 0): string {
  // A triangle stands on its tip and is wider, so that its sign has room.
  const [reach, middle, turn] = corners === 3 ? [radius * 1.14, 48, Math.PI] : [radius, 62, 0]
  return Array.from({ length: corners }, (_, at) => {
    const angle = turn + (2 * Math.PI * at) / corners
    return `${(64 + reach * Math.sin(angle)).toFixed(1)},${(middle + down - reach * Math.cos(angle)).toFixed(1)}`
  }).join(' ')
}

/** A cut stone in the shape of its part, with the sign of its word. */
export function runeStone(corners: number, colour: string, sign = '', isRare = false): Picture {
  const edge = `stroke="${isRare ? theme.tints.gold[0] : theme.colours.night}" stroke-width="7" stroke-linejoin="round"`
  const body = [
    `<defs>${gradient('face', lighter(colour, 0.5), colour)}</defs>`,
    `<polygon points="${outline(corners, 55, 3)}" fill="${darker(colour, 0.3)}" ${edge}/>`,
    `<polygon points="${outline(corners, 45, 1)}" fill="url(#face)"/>`,
    sign && place(sign, 39, corners === 3 ? 28 : 38, 50),
    isRare ? place('sparkles', 82, 0, 44) : '',
  ]
  return picture(`stone-${corners}-${colour}-${sign}-${isRare}`, SIDE, SIDE, body.join(''))
}
