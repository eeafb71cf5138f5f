import type { Picture } from '#views'
import { theme } from '../theme'
import { cutStone } from './cutStone'
import { place } from './icons'
import { picture } from './svg'

const SIDE = 128

/** A cut stone with the sign of its word. */
export function runeStone(corners: number, colour: string, sign = '', isRare = false): Picture {
  const body = [
    cutStone(corners, colour, isRare ? theme.tints.gold[0] : undefined),
    sign && place(sign, 39, corners === 3 ? 28 : 38, 50),
    isRare ? place('sparkles', 82, 0, 44) : '',
  ]
  return picture(`stone-${corners}-${colour}-${sign}-${isRare}`, SIDE, SIDE, body.join(''))
}
