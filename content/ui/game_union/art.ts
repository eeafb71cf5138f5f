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

/** The hall of the feast: a beam above, a pillar on each side, and the floor. It grows with the screen. */
export function feastHall(): Picture {
  const [width, height, floor] = [180, 240, 128]
  const [light, red, deep] = theme.tints.red
  const [shine, gold] = theme.tints.gold
  const edge = `stroke="${theme.colours.night}" stroke-width="4"`
  const pillar = (x: number): string =>
    [
      `<rect x="${x}" y="20" width="30" height="${floor}" fill="url(#pillar)" ${edge}/>`,
      `<rect x="${x - 5}" y="${floor + 8}" width="40" height="18" rx="5" fill="${gold}" ${edge}/>`,
    ].join('')
  const body = [
    `<defs>${gradient('floor', '#b06a40', '#7a4327')}${gradient('beam', light, red)}`,
    `<linearGradient id="pillar"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`,
    `<clipPath id="hall"><rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="22"/></clipPath></defs>`,
    `<g clip-path="url(#hall)"><rect width="${width}" height="${height}" fill="#59264a"/>`,
    `<rect y="${floor}" width="${width}" height="${height - floor}" fill="url(#floor)"/>`,
    `<path d="M0 ${floor}H${width}" ${edge}/><path d="M0 ${floor + 34}H${width}M0 ${floor + 72}H${width}" stroke="#6b3a22" stroke-width="3"/>`,
    pillar(14) + pillar(width - 44),
    `<rect x="-4" y="-4" width="${width + 8}" height="38" fill="url(#beam)" ${edge}/>`,
    `<path d="M0 24H${width}" stroke="${shine}" stroke-width="4"/></g>`,
    `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="22" fill="none" ${edge}/>`,
  ]
  return picture('guild-hall', width, height, body.join(''), [40, 62, height - floor + 8, 62])
}

/** Where each hangs from, and how long its string is. The long ones hang beside the table, the short ones over it. */
const LANTERNS = [
  { x: 46, string: 70, size: 88 },
  { x: 150, string: 22, size: 64 },
  { x: 250, string: 6, size: 52 },
  { x: 350, string: 22, size: 64 },
  { x: 454, string: 70, size: 88 },
] as const

export function lanterns(): Picture {
  const hung = LANTERNS.map(
    ({ x, string, size }) =>
      `<path d="M${x} 0V${string + 8}" stroke="${theme.tints.gold[1]}" stroke-width="4"/>` +
      place('red-paper-lantern', x - size / 2, string, size),
  )
  return picture('guild-lanterns', 500, 160, hung.join(''))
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
