import type { Picture } from '#views'
import { theme } from '../theme'
import { dyer } from './dye'
import { place } from './icons'
import { darker, gradient, inside, lighter, mix, picture, rect } from './svg'

/** The land of the home page, in layers between which clouds and banners move. */

const { colours, tints } = theme

const LAWN = '#62b257'
const STONE = '#f1e9dc'
const STONE_SHADE = '#a9a3c4'
const SAND = '#f3dfae'

const strip = (key: string, ...shades: string[]): Picture =>
  picture(
    key,
    4,
    400,
    `<defs>${gradient('strip', ...shades)}</defs><rect width="4" height="400" fill="url(#strip)"/>`,
  )

export const homeSky = (): Picture => strip('home-sky', '#2456c8', '#3572e2', '#5ba3fa', '#a6dbff', '#fff3d6')

/** Goes on below the landscape. */
export const homeLawn = (): Picture => strip('home-lawn', LAWN, '#3f9152', '#27684a', '#1f5445', '#1f5445')

/** A fair-weather cloud with a flat, shaded foot. */
export function cloud(): Picture {
  const shape = 'M34 84a26 26 0 0 1 0-52h6A38 38 0 0 1 108 22a30 30 0 0 1 44 18a22 22 0 1 1 10 44z'
  const body = `<defs>${gradient('cloud', '#ffffff', '#ffffff', '#d6e8ff')}</defs><path d="${shape}" fill="url(#cloud)"/>`
  return picture('home-cloud', 190, 88, body)
}

/** Three far birds at one moment of their flight; `share` of a wing beat, 0 to 1. */
export function birds(share: number): Picture {
  const flock = [
    [18, 26, 14],
    [50, 12, 11],
    [70, 32, 9],
  ]
  const wings = flock.map(([x, y, span], i) => {
    const tip = (span * (0.15 + 0.45 * Math.sin((share + i / 3) * 2 * Math.PI))).toFixed(1)
    const wing = (side: number) => `M${x} ${y}q${side * span * 0.4} ${-span * 0.6} ${side * span} ${-tip}`
    return wing(-1) + wing(1)
  })
  const body = `<path d="${wings.join('')}" fill="none" stroke="#3d5aa6" stroke-width="2.6" stroke-linecap="round"/>`
  return picture(`home-birds-${share}`, 82, 40, body)
}

/** Mountains, hills, and the way from the castle to the square on which the heroes stand. */
export function landscape(): Picture {
  const body = [mountains(), hills(), square(), flowers()]
  return picture('home-landscape', 640, 460, body.join(''))
}

const shaded = (id: string, shape: string, ...shades: string[]): string =>
  `<defs>${gradient(id, ...shades)}</defs><path d="${shape}" fill="url(#${id})"/>`

function mountains(): string {
  const peak = (x: number, y: number, half: number): string =>
    shaded(
      `peak${x}`,
      `M${x - half} 220L${x - 9} ${y + 7}q9-10 18 0L${x + half} 220z`,
      '#7f9fe6',
      '#bcd9f5',
    ) +
    `<path d="M${x + 2} ${y + 2}l7 5L${x + half} 220H${x + 24}l-16-70 12-40z" fill="#5670c4" fill-opacity=".25"/>` +
    `<path d="M${x - 9} ${y + 7}q9-10 18 0l24 33-19-7-11 16-14-16-22 8z" fill="#fff" fill-opacity=".92"/>`
  return peak(176, 66, 120) + peak(474, 52, 132) + peak(62, 18, 156) + peak(590, 30, 146)
}

const hills = (): string =>
  [
    shaded('left', 'M0 168C70 128 170 140 270 206V300H0z', '#a9dc9a', '#6fbb74'),
    shaded('right', 'M640 158C560 126 450 146 370 206V300H640z', '#a9dc9a', '#6fbb74'),
    ...[14, 44, 82, 520, 556, 596].map((x, i) => place('evergreen-tree', x, 124 + ((i * 7) % 16), 44)),
    shaded('mound', 'M40 290C110 196 210 190 320 190S530 196 600 290z', '#b4e884', '#7cc860'),
    shaded('lawn', 'M0 246C90 232 170 258 320 258S550 232 640 246V460H0z', '#9bdc72', '#7bc862', LAWN),
    place('evergreen-tree', 62, 168, 90),
    place('deciduous-tree', -26, 164, 116),
    place('evergreen-tree', 492, 174, 84),
    place('deciduous-tree', 548, 160, 120),
  ].join('')

function square(): string {
  const oval = (y: number, rx: number, ry: number, paint: string): string =>
    `<ellipse cx="320" cy="${y}" rx="${rx}" ry="${ry}" ${paint}/>`
  const joint = `fill="none" stroke="${darker(SAND, 0.16)}" stroke-width="2.5"`
  const spokes = Array.from({ length: 18 }, (_, i) => {
    const [x, y] = [Math.cos(((i + 0.5) * Math.PI) / 9), Math.sin(((i + 0.5) * Math.PI) / 9)]
    return `M${320 + x * 236} ${350 + y * 56}L${320 + x * 298} ${352 + y * 78}`
  })
  return [
    `<path d="M294 214C292 244 276 262 250 286H390C364 262 348 244 346 214z" fill="${SAND}"/>`,
    oval(368, 310, 86, `fill="${darker(LAWN, 0.25)}" fill-opacity=".45"`),
    oval(363, 298, 79, `fill="${mix(SAND, '#8a5a35', 0.5)}"`),
    `<defs>${gradient('sand', lighter(SAND, 0.35), SAND, darker(SAND, 0.05))}</defs>`,
    oval(352, 298, 78, 'fill="url(#sand)"'),
    oval(350, 236, 56, joint),
    `<path d="${spokes.join('')}" ${joint}/>`,
    oval(
      350,
      150,
      33,
      `fill="${tints.gold[0]}" fill-opacity=".4" stroke="${tints.gold[1]}" stroke-opacity=".6" stroke-width="3"`,
    ),
  ].join('')
}

const flowers = (): string =>
  [
    place('tulip', 2, 392, 36),
    place('blossom', 150, 246, 20),
    place('mushroom', 596, 398, 36),
    place('blossom', 468, 248, 20),
  ].join('')

/** Where the castle's banners fly: the tops of its poles, in its picture. */
export const castlePoles = [
  [200, 2],
  [56, 96],
  [344, 96],
] as const

/** The castle that the heroes defend. */
export function castle(): Picture {
  const across = (id: string, body: string, shade: string): string =>
    `<linearGradient id="${id}"><stop offset="0" stop-color="${mix(body, shade, 0.25)}"/><stop offset=".3" stop-color="${lighter(body, 0.3)}"/><stop offset="1" stop-color="${shade}"/></linearGradient>`
  const body = [
    `<defs>${across('stone', STONE, STONE_SHADE)}${across('red', '#ff6a5c', tints.red[2])}${across('blue', tints.blue[0], tints.blue[2])}`,
    `${gradient('wall', STONE, mix(STONE, STONE_SHADE, 0.55))}</defs>`,
    `<ellipse cx="200" cy="326" rx="198" ry="13" fill="${darker(LAWN, 0.4)}" fill-opacity=".35"/>`,
    ...castlePoles.map(([x, y]) => rect({ x: x - 1.5, y, width: 3, height: 40, radius: 1.5 }, '#7a5230')),
    tower(134, 148, 44, 260, 'blue'),
    tower(266, 148, 44, 260, 'blue'),
    tower(200, 112, 84, 260, 'red'),
    wall(70, 236, 260, 324),
    wall(146, 208, 108, 328),
    gate(),
    hanging(119),
    hanging(281),
    tower(56, 196, 68, 328, 'red'),
    tower(344, 196, 68, 328, 'red'),
  ]
  return picture('home-castle', 400, 340, body.join(''))
}

/** As a backdrop, where nobody looks for its stones. */
export const farCastle = (): Picture => ({ ...castle(), key: 'far-castle', soft: 1 })

const arch = (x: number, top: number, width: number, height: number, paint: string): string =>
  `<path d="M${x - width / 2} ${top + height}V${top + width / 2}a${width / 2} ${width / 2} 0 0 1 ${width} 0V${top + height}z" ${paint}/>`

/** A few stones that stand out of a wall. */
const bricks = (x: number, top: number, width: number, foot: number): string =>
  Array.from({ length: Math.floor(((foot - top) * width) / 1300) }, (_, i) => {
    const at = { x: x + 4 + ((i * 47) % (width - 22)), y: top + ((i * 29) % (foot - top - 12)) }
    return rect({ ...at, width: 14, height: 7, radius: 2.5 }, STONE_SHADE, 0.35)
  }).join('')

function tower(x: number, top: number, width: number, foot: number, roof: 'red' | 'blue'): string {
  const [left, eaves] = [x - width / 2, width / 2 + 11]
  return [
    rect({ x: left, y: top, width, height: foot - top, radius: 5 }, 'url(#stone)'),
    bricks(left, top + 58, width, foot),
    `<path d="M${left} ${top}h${width}v13q${-width / 2} 12 ${-width} 0z" fill="${colours.night}" fill-opacity=".22"/>`,
    `<path d="M${x - eaves} ${top}Q${x - eaves * 0.35} ${top - width * 0.42} ${x} ${top - width * 0.98}Q${x + eaves * 0.35} ${top - width * 0.42} ${x + eaves} ${top}q${-eaves} 18 ${-2 * eaves} 0z" fill="url(#${roof})"/>`,
    `<circle cx="${x}" cy="${top - width * 0.98 + 2}" r="4.5" fill="${tints.gold[1]}"/>`,
    arch(x, top + 28, width / 4, width / 2.6, `fill="${tints.gold[0]}" stroke="#6f6a96" stroke-width="3.5"`),
  ].join('')
}

function wall(x: number, top: number, width: number, foot: number): string {
  const count = Math.round((width + 10) / 29)
  const step = (width - 20) / (count - 1)
  const teeth = Array.from({ length: count }, (_, i) =>
    rect({ x: x + i * step, y: top - 14, width: 20, height: 22, radius: 3 }, lighter(STONE, 0.4)),
  )
  return [
    rect({ x: x - 3, y: top + 2, width: width + 6, height: foot - top - 2, radius: 4 }, colours.night, 0.14),
    ...teeth,
    rect({ x, y: top, width, height: foot - top, radius: 3 }, 'url(#wall)'),
    rect({ x, y: top + 11, width, height: 4, radius: 0 }, STONE_SHADE, 0.55),
    bricks(x, top + 22, width, foot),
  ].join('')
}

const gate = (): string =>
  arch(200, 246, 72, 82, `fill="${STONE_SHADE}"`) +
  arch(200, 254, 56, 74, 'fill="#9a6234"') +
  '<path d="M186 258v70M214 258v70" stroke="#7a4a26" stroke-width="2"/><path d="M200 254v74M172 286h56M172 312h56" stroke="#55331c" stroke-width="3.5"/>' +
  place('glowing-star', 188, 221, 24)

const hanging = (x: number): string =>
  `<path d="M${x - 13} 254h26v46l-13-10-13 10z" fill="${tints.blue[1]}" stroke="${tints.gold[1]}" stroke-width="2.5" stroke-linejoin="round"/><circle cx="${x}" cy="271" r="5" fill="${tints.gold[0]}"/>`

/** One moment of a banner in the wind; `share` of a wave, 0 to 1. */
export function pennant(share: number): Picture {
  const edge = (side: number): string[] =>
    Array.from({ length: 9 }, (_, i) => {
      const wave = Math.sin((i / 8 - share) * 2 * Math.PI) * i * 0.45
      return `${i * 4.75} ${(13 + wave + side * (10 - i * 1.2)).toFixed(1)}`
    })
  const shape = `M${[...edge(-1), ...edge(1).reverse()].join('L')}z`
  return picture(`pennant-${share}`, 40, 26, shaded('cloth', shape, tints.gold[0], '#ff9a1f'))
}

/**
 * Castle and hills on the horizon, all in shades of grey: whoever shows them gives them a colour. The lowest part is a lawn
 * for what covers it.
 */
export function farLand(): Picture {
  const land = `<g transform="translate(0 116)">${hills()}</g>${inside(castle(), 120, 0)}`
  return { ...picture('far-land', 640, 520, dyer(land, '#dddddd')(land)), soft: 1 }
}
