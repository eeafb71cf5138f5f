import type { Picture } from '#views'
import { place } from '../../art/icons'
import { darker, gradient, lighter, picture } from '../../art/svg'
import { flags } from '../../guild'
import { theme } from '../../theme'

const CLOTH = 'M20 14H108V96L64 122L20 96z'

const EDGE = `stroke="${theme.colours.night}" stroke-width="5" stroke-linejoin="round"`

export const FLAG_ROD = `<rect x="8" y="5" width="112" height="14" rx="7" fill="${theme.tints.gold[1]}" ${EDGE}/>`

export function flagCloth(id: number): string {
  const [sign, colour] = flags[id - 1]
  return [
    `<defs>${gradient('cloth', lighter(colour, 0.35), colour)}</defs>`,
    `<path d="${CLOTH}" fill="${darker(colour, 0.3)}" ${EDGE}/>`,
    `<path d="M29 16H99V91L64 111L29 91z" fill="url(#cloth)"/>`,
    place(sign, 33, 28, 62),
  ].join('')
}

/** A banner on its rod. */
export const flag = (id: number): Picture => picture(`guild-flag-${id}`, 128, 128, flagCloth(id) + FLAG_ROD)

/** Where each hangs from, and how long its string is. The long ones hang beside the table, the short ones over it. */
const LANTERNS = [
  { x: 50, string: 96, size: 92 },
  { x: 170, string: 26, size: 64 },
  { x: 304, string: 6, size: 52 },
  { x: 438, string: 26, size: 64 },
  { x: 558, string: 96, size: 92 },
] as const

/** Hangs under the ceiling of the feast's hall. */
export function lanterns(): Picture {
  const hung = LANTERNS.map(
    ({ x, string, size }) =>
      `<path d="M${x} 0V${string + 8}" stroke="${theme.tints.gold[2]}" stroke-width="4"/>` +
      place('red-paper-lantern', x - size / 2, string, size),
  )
  return picture('guild-lanterns', 608, 190, hung.join(''))
}

/** A round table that is laid, with this dish in its middle. */
export function feastTable(dish: string): Picture {
  const [light, red, deep] = theme.tints.red
  const edge = `stroke="${theme.colours.night}" stroke-width="5"`
  const body = [
    `<defs>${gradient('top', light, red)}</defs>`,
    `<path d="M8 110v34a202 58 0 0 0 404 0v-34z" fill="${deep}" ${edge}/>`,
    `<ellipse cx="210" cy="110" rx="202" ry="58" fill="url(#top)" ${edge}/>`,
    `<ellipse cx="210" cy="110" rx="178" ry="45" fill="none" stroke="${theme.tints.gold[0]}" stroke-width="4"/>`,
    place('teapot', 84, 52, 60),
    place('dumpling', 282, 58, 56),
    place('teacup-without-handle', 52, 88, 40),
    place('tangerine', 332, 90, 38),
    place(dish, 152, 26, 116),
  ]
  return picture(`guild-table-${dish}`, 420, 208, body.join(''))
}
