import type { Picture } from '#views'
import { place } from '../../art/icons'
import { darker, gradient, lighter, picture } from '../../art/svg'
import { flags } from '../../guild'
import { theme } from '../../theme'

const CLOTH = 'M20 14H108V96L64 122L20 96z'

/** A banner on its rod. */
export function flag(id: number): Picture {
  const [sign, colour] = flags[id - 1]
  const edge = `stroke="${theme.colours.night}" stroke-width="5" stroke-linejoin="round"`
  const body = [
    `<defs>${gradient('cloth', lighter(colour, 0.35), colour)}</defs>`,
    `<path d="${CLOTH}" fill="${darker(colour, 0.3)}" ${edge}/>`,
    `<path d="M29 16H99V91L64 111L29 91z" fill="url(#cloth)"/>`,
    `<rect x="8" y="5" width="112" height="14" rx="7" fill="${theme.tints.gold[1]}" ${edge}/>`,
    place(sign, 33, 28, 62),
  ]
  return picture(`guild-flag-${id}`, 128, 128, body.join(''))
}
