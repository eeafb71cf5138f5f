import type { Picture } from '#views'
import { theme } from '../theme'
import { place } from './icons'
import { darker, gradient, lighter, picture } from './svg'

const SHIELD = 'M48 5C60 13 72 15 85 15V46C85 68 69 83 48 91C27 83 11 68 11 46V15C24 15 36 13 48 5z'

/** The badge of a step on the trophy ladder: a shield in its grade's colour, with a star for each step within it. */
export function gradeBadge(colour: string, sign: string, stars: number): Picture {
  const { night } = theme.colours
  const starAt = (i: number) => place('star', 34 + (i - (stars - 1) / 2) * 24, 66, 28)
  const body = [
    `<defs>${gradient('face', lighter(colour, 0.55), colour)}</defs>`,
    `<path d="${SHIELD}" fill="${darker(colour, 0.3)}" stroke="${night}" stroke-width="5" stroke-linejoin="round"/>`,
    `<path d="${SHIELD}" transform="translate(8.6 6.5) scale(.82)" fill="url(#face)"/>`,
    place(sign, 25, 20, 46),
    ...Array.from({ length: stars }, (_, i) => starAt(i)),
  ]
  return picture(`badge-${colour}-${sign}-${stars}`, 96, 96, body.join(''))
}
