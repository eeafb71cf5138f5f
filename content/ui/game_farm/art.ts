import type { Picture } from '#views'
import { place } from '../../art/icons'
import { darker, gradient, inset, lighter, picture, rect } from '../../art/svg'
import { theme } from '../../theme'

const { colours } = theme

export const LAWN = '#7cc860'
const LIGHT_LAWN = '#9bdc72'
const SAND = '#f0dba6'
const PLANK = '#c98f52'
const SOIL = '#8a5730'

/** A bed, as seen from before it and above: its frame stands higher than the soil. */
export const BED = { width: 268, height: 186 }
const frame = { x: 2, y: 4, width: BED.width - 4, height: BED.height - 10, radius: 20 }
const top = { ...frame, height: frame.height - 20 }
const hollow = { ...inset(top, 15), radius: 10 }

const framed = (inner: string): string =>
  [
    `<defs>${gradient('plank', lighter(PLANK, 0.3), PLANK)}<clipPath id="in">${rect(hollow, '#000')}</clipPath></defs>`,
    rect({ ...frame, y: frame.y + 4 }, colours.nightDeep, 0.25),
    rect(frame, '#5c3a1e'),
    rect({ ...inset(frame, 3), height: frame.height - 6 }, darker(PLANK, 0.32)),
    rect(inset(top, 3), 'url(#plank)'),
    // The grain of the front, and the joints of the planks.
    `<path d="M20 ${top.y + top.height + 6}h96M132 ${top.y + top.height + 10}h104" stroke="#5c3a1e" stroke-opacity=".35" stroke-width="3" stroke-linecap="round"/>`,
    `<path d="M${BED.width / 2} ${top.y + 4}v10M${BED.width / 2} ${top.y + top.height - 14}v32" stroke="#5c3a1e" stroke-opacity=".55" stroke-width="3"/>`,
    rect(inset(hollow, -3), '#5c3a1e'),
    `<g clip-path="url(#in)">${inner}</g>`,
  ].join('')

export function soil(): Picture {
  const rows = [0, 1, 2, 3].map(row => {
    const y = hollow.y + 22 + row * 30
    return (
      `<path d="M0 ${y + 9}H${BED.width}" stroke="${darker(SOIL, 0.38)}" stroke-width="12"/>` +
      `<path d="M0 ${y}H${BED.width}" stroke="${lighter(SOIL, 0.12)}" stroke-width="13"/>` +
      `<path d="M0 ${y - 4}H${BED.width}" stroke="${lighter(SOIL, 0.28)}" stroke-width="3" stroke-dasharray="30 12 8 16" stroke-dashoffset="${row * 19}"/>`
    )
  })
  const inner = [
    `<defs>${gradient('soil', darker(SOIL, 0.2), SOIL)}</defs>`,
    rect(hollow, 'url(#soil)'),
    ...rows,
    rect({ ...hollow, height: 12, radius: 0 }, colours.nightDeep, 0.35),
  ]
  return picture('farm-soil', BED.width, BED.height, framed(inner.join('')))
}

/** Grown over: nobody works it yet. */
export function wild(): Picture {
  const tufts = Array.from({ length: 26 }, (_, i) => {
    const [x, y] = [
      hollow.x + 8 + ((i * 83) % (hollow.width - 16)),
      hollow.y + 22 + ((i * 47) % (hollow.height - 20)),
    ]
    return `M${x} ${y}l-6-13m6 13v-17m0 17l6-13`
  })
  const inner = [
    `<defs>${gradient('wild', darker(LAWN, 0.28), darker(LAWN, 0.12))}</defs>`,
    rect(hollow, 'url(#wild)'),
    `<path d="${tufts.join('')}" fill="none" stroke="${lighter(LAWN, 0.1)}" stroke-width="3.5" stroke-linecap="round"/>`,
    place('rock', 22, 100, 38) + place('mushroom', 214, 24, 30) + place('rock', 208, 112, 28),
    rect({ ...hollow, height: 12, radius: 0 }, colours.nightDeep, 0.3),
  ]
  return picture('farm-wild', BED.width, BED.height, framed(inner.join('')))
}

/** The ground of two lands side by side: lawn, and the paths between the beds. Rows of them join. */
export function paths(width: number, height: number): Picture {
  const middle = width / 2
  const sand = (x: number, y: number, w: number, h: number) =>
    rect({ x, y, width: w, height: h, radius: 0 }, SAND)
  const edge = (d: string) => `<path d="${d}" stroke="${darker(LAWN, 0.2)}" stroke-width="5"/>`
  const pebbles = Array.from({ length: 16 }, (_, i) => {
    const [x, y] = [(i * 97) % width, height - 30 + ((i * 13) % 22)]
    return `<ellipse cx="${x}" cy="${y}" rx="${4 + (i % 3)}" ry="3" fill="${darker(SAND, 0.12)}"/>`
  })
  const things = [
    ['blossom', 4, 26, 24],
    ['tulip', width - 30, 92, 28],
    ['blossom', width - 28, 206, 22],
    ['herb', 2, 160, 26],
  ] as const
  return picture(
    'farm-paths',
    width,
    height,
    [
      rect({ x: 0, y: 0, width, height, radius: 0 }, LAWN),
      sand(middle - 17, 0, 34, height),
      sand(0, height - 38, width, 36),
      edge(`M${middle - 17} 0V${height - 38}M${middle + 17} 0V${height - 38}`),
      edge(`M0 ${height - 38}H${middle - 17}M${middle + 17} ${height - 38}H${width}`),
      `<path d="M0 ${height - 1}H${middle - 17}M${middle + 17} ${height - 1}H${width}" stroke="${lighter(LIGHT_LAWN, 0.2)}" stroke-width="3"/>`,
      ...pebbles,
      ...things.map(([name, x, y, size]) => place(name, x, y, size)),
    ].join(''),
  )
}

/** The country behind the beds, down to the fence that they lie behind. Its sky is open. */
export function country(): Picture {
  const hill = (id: string, path: string, light: string, dark: string) =>
    `<defs>${gradient(id, light, dark)}</defs><path d="${path}V300H0z" fill="url(#${id})"/>`
  // Fields on the far hills.
  const strips = (x: number, y: number, colour: string) =>
    `<path d="M${x} ${y}l70-14 26 26-78 20z" fill="${colour}"/><path d="M${x + 22} ${y - 4}l22 38M${x + 46} ${y - 9}l24 33" stroke="#fff" stroke-opacity=".35" stroke-width="4"/>`
  const pales = Array.from({ length: 23 }, (_, i) => {
    const x = 6 + i * 28
    return `<path d="M${x} 296V262l8-9 8 9v34z" fill="#fff8ea" stroke="#a8794a" stroke-width="2.5" stroke-linejoin="round"/>`
  })
  const rail = (y: number) =>
    `<rect x="-4" y="${y}" width="648" height="9" rx="3" fill="#f3e3c8" stroke="#a8794a" stroke-width="2.5"/>`
  return picture(
    'farm-country',
    640,
    300,
    [
      hill('far', 'M0 150C120 84 240 114 340 154S560 94 640 132', '#b9e6a8', '#86cb7e'),
      strips(74, 132, '#f2cf6a') + strips(536, 130, '#e9b65a') + strips(440, 144, '#a8d868'),
      ...[20, 210, 250, 392, 610].map((x, i) => place('evergreen-tree', x - 20, 100 + (i % 2) * 14, 46)),
      hill('near', 'M0 206C160 162 300 170 420 196S580 186 640 178', LIGHT_LAWN, LAWN),
      rail(268) + rail(282),
      ...pales,
    ].join(''),
  )
}

/** The water lies below its far bank. */
export const pond = (): Picture =>
  picture(
    'farm pond',
    270,
    84,
    `<ellipse cx="135" cy="44" rx="132" ry="38" fill="#5ea94e"/>
    <ellipse cx="135" cy="46" rx="124" ry="34" fill="#2f74c9"/>
    <ellipse cx="135" cy="50" rx="118" ry="29" fill="#55a9f2"/>
    <path d="M60 40q14-6 28 0M150 62q16-7 32 0M188 38q12-5 24 0" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="4" stroke-linecap="round"/>`,
  )
