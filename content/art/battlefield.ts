import type { Picture } from '#views'
import { theme } from '../theme'
import { place, toned } from './icons'
import { type Box, darker, gradient, inset, inside, lighter, mix, picture, rect } from './svg'

/** The ground on which battles are fought: islands in a lake, each with a way around its squares. */

const { colours, tints } = theme

type Spot = readonly [x: number, y: number]
type Area = Omit<Box, 'radius'>

export interface Look {
  grass: readonly [light: string, dark: string]
  way: string
  soil: string
  /** What a map skin has pressed into its free squares. */
  mark?: string
}

/** The opponent's side lies in a cooler light. */
export const looks = {
  near: { grass: ['#a6e37c', '#6cc061'], way: '#f4dca8', soil: '#94603a' },
  far: { grass: ['#8fd39a', '#58a877'], way: '#e3d0a8', soil: '#7d5a48' },
} as const satisfies Record<string, Look>

export interface Island {
  width: number
  height: number
  /** The middle of the way, from where monsters come to whom they want to reach. */
  way: readonly Spot[]
  /** Inside of the way. It goes on to the island's lower edge. */
  lawn: Area
  squares: readonly Area[]
  /** Where the figure stands that is defended. */
  home: Spot
  /** What grows and lies around: names of icons with their places and sizes. */
  things: readonly (readonly [name: string, x: number, y: number, size: number])[]
}

export const island = (side: keyof typeof looks, plan: Island): Picture => islandIn(looks[side], side, plan)

export function islandIn(look: Look, name: string, plan: Island): Picture {
  const { width, height, way, lawn, squares, home, things } = plan
  const body = [
    shore(width, height, look),
    `<g clip-path="url(#face)">${meadow(lawn, look)}${trodden(way, look)}${castShadow(home)}</g>`,
    hole(way[0]),
    stand(home),
    ...squares.map(box => square({ ...box, radius: 18 }, look, shadeAt(box, width, height))),
    ...things.map(([name, x, y, size]) => shadow(x, y, size) + place(name, x, y, size)),
  ]
  return picture(`island-${name}`, width, height, body.join(''))
}

/** The bare island, paved all over. What is drawn on it may be clipped to "face". */
function shore(width: number, height: number, look: Look): string {
  const top: Box = { x: 8, y: 5, width: width - 16, height: height - 24, radius: 48 }
  const face = inset(top, 4)
  const bed = inset(face, 6)
  return [
    `<defs>${gradient('grass', ...look.grass)}${gradient('soil', look.soil, darker(look.soil, 0.3))}${hollow}${markOf(look)}`,
    `<clipPath id="face">${rect(face, '#000')}</clipPath></defs>`,
    rect({ ...inset(top, -6), height: top.height + 25, radius: 54 }, '#fff', 0.3),
    rect({ ...top, height: top.height + 13 }, mix(look.soil, colours.night, 0.7)),
    rect({ ...face, height: face.height + 13 }, 'url(#soil)'),
    rect({ ...face, height: face.height + 4 }, darker(look.way, 0.3)),
    rect(face, lighter(look.way, 0.6)),
    rect({ ...face, y: face.y + 3, height: face.height - 3 }, lighter(look.way, 0.25)),
    // The way lies lower than its rim, which throws a shadow on it.
    rect(bed, darker(look.way, 0.25)),
    rect({ ...bed, x: bed.x + 4, y: bed.y + 6, width: bed.width - 4, height: bed.height - 6 }, look.way),
  ].join('')
}

export interface SharedIsland extends Pick<Island, 'width' | 'height' | 'squares' | 'things'> {
  /** They begin apart and end as one. */
  ways: readonly Island['way'][]
  lawns: readonly Area[]
  homes: readonly Spot[]
}

/** One island for two partners. */
export function sharedIsland(name: string, look: Look, plan: SharedIsland): Picture {
  const { width, height, ways, lawns, squares, homes, things } = plan
  const [endX, endY] = ways[0].at(-1)!
  const lawn = (area: Area): string => {
    const box = { ...area, radius: 24 }
    return (
      rect(inset(box, -6), darker(look.way, 0.12)) +
      rect(inset(box, -3), darker(look.grass[1], 0.35)) +
      rect(box, 'url(#grass)')
    )
  }
  const body = [
    shore(width, height, look),
    `<g clip-path="url(#face)">${lawns.map(lawn).join('')}</g>`,
    ...ways.map(way => trodden(way, look) + hole(way[0])),
    `<g clip-path="url(#face)">${[...homes, [endX + 24, endY + 16] as const].map(castShadow).join('')}</g>`,
    ...homes.map(stand),
    ...squares.map(box => square({ ...box, radius: 18 }, look, shadeAt(box, width, height))),
    ...things.map(([name, x, y, size]) => shadow(x, y, size) + place(name, x, y, size)),
  ]
  return picture(`island-${name}`, width, height, body.join(''))
}

/** Higher than the way: its edge throws a shadow. */
function meadow(lawn: Area, { grass, way }: Look): string {
  const down = { ...lawn, height: lawn.height + 60, radius: 24 }
  return [
    rect({ ...inset(down, -4), x: down.x + 6 }, darker(way, 0.25)),
    rect(inset(down, -3), darker(grass[1], 0.35)),
    rect(down, lighter(grass[0], 0.35)),
    rect({ ...down, y: down.y + 3 }, 'url(#grass)'),
    tufts({ ...lawn, y: lawn.y + lawn.height - 22, height: 18 }, darker(grass[1], 0.1)),
  ].join('')
}

/** Paler where many have walked. Arrows show where monsters go. */
function trodden(way: readonly Spot[], { way: sand }: Look): string {
  const colour = darker(sand, 0.15)
  const marks = [
    `<path d="M${way.join('L')}" fill="none" stroke="${lighter(sand, 0.3)}" stroke-width="24" stroke-linecap="round" stroke-linejoin="round"/>`,
  ]
  let next = 60
  for (let i = 1; i < way.length; i++) {
    const [[x0, y0], [x1, y1]] = [way[i - 1], way[i]]
    const length = Math.hypot(x1 - x0, y1 - y0)
    const turn = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI
    for (; next < length; next += 66) {
      const [x, y] = [x0 + ((x1 - x0) * next) / length, y0 + ((y1 - y0) * next) / length]
      marks.push(
        `<path d="M-5-9 4 0-5 9" transform="translate(${x} ${y + 2}) rotate(${turn})" fill="none" stroke="${colour}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
      )
    }
    next -= length
  }
  return marks.join('')
}

const hollow =
  '<radialGradient id="hollow"><stop offset="0" stop-color="#2a1050"/><stop offset=".55" stop-color="#6a2fc0"/><stop offset="1" stop-color="#c98bff"/></radialGradient><radialGradient id="shine"><stop offset=".5" stop-color="#a44bff" stop-opacity=".55"/><stop offset="1" stop-color="#a44bff" stop-opacity="0"/></radialGradient>'

/** Out of which monsters come. Its light falls on the ground. */
const hole = ([x, y]: Spot): string =>
  `<ellipse cx="${x}" cy="${y}" rx="40" ry="30" fill="url(#shine)"/>` +
  `<ellipse cx="${x}" cy="${y + 3}" rx="26" ry="19" fill="${colours.night}"/>` +
  `<ellipse cx="${x}" cy="${y}" rx="23" ry="16" fill="url(#hollow)"/>` +
  `<path d="M${x - 13} ${y + 2}a13 8 0 0 1 24-5M${x + 8} ${y + 5}a9 5 0 0 1-15 1" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="3" stroke-linecap="round"/>`

/** Of what is defended. */
const castShadow = ([x, y]: Spot): string =>
  [50, 40]
    .map(
      wide =>
        `<ellipse cx="${x - 4}" cy="${y + 6}" rx="${wide}" ry="${wide / 2}" fill="${colours.nightDeep}" fill-opacity=".2"/>`,
    )
    .join('')

/** A round slab of stone. */
function stand([x, y]: Spot): string {
  const disc = (down: number, grow: number, fill: string) =>
    `<ellipse cx="${x}" cy="${y + down}" rx="${25 + grow}" ry="${15 + grow}" fill="${fill}"/>`
  const [light, , dark] = tints.grey
  return disc(6, 3, colours.night) + disc(5, 0, dark) + disc(0, 0, light) + disc(0, -5, lighter(light, 0.4))
}

/** From 0 to 1, the further from the sun at the upper left. In few steps, since each colour more makes the file larger. */
const shadeAt = ({ x, y }: Area, width: number, height: number): number =>
  Math.round(4 * (x / width + y / height)) / 8

/** Where a hero may stand. Calm, for heroes are what counts. */
const square = (box: Box, { grass, mark }: Look, shade: number): string =>
  rect({ ...box, y: box.y + 4 }, darker(grass[1], 0.25)) +
  rect(box, lighter(grass[0], 0.4 - 0.3 * shade)) +
  rect(
    { ...inset(box, 3), y: box.y + 4, height: box.height - 7 },
    mix(lighter(grass[0], 0.15), grass[1], shade),
  ) +
  (mark ? pressed(inset(box, box.width * 0.2)) : '')

const MARK = 64

/** Drawn once, and then pressed into each square. */
const markOf = ({ grass, mark }: Look): string =>
  mark ? `<g id="mark" opacity=".55">${inside(toned(mark, darker(grass[1], 0.08), MARK), 0, 0)}</g>` : ''

const pressed = ({ x, y, width }: Box): string =>
  `<use href="#mark" transform="translate(${x} ${y}) scale(${width / MARK})"/>`

const shadow = (x: number, y: number, size: number): string =>
  `<ellipse cx="${x + size / 2}" cy="${y + size * 0.94}" rx="${size * 0.4}" ry="${size * 0.1}" fill="${colours.nightDeep}" fill-opacity=".25"/>`

/** Places spread evenly over a box, without a pattern. */
export const scattered = (count: number, { x, y, width, height }: Area): Spot[] =>
  Array.from({ length: count }, (_, i) => [
    Math.round(x + ((i * 0.6180339887) % 1) * width),
    Math.round(y + ((i * 0.7548776662) % 1) * height),
  ])

const tufts = (area: Area, colour: string): string =>
  `<path d="${scattered(11, area)
    .map(([x, y]) => `M${x} ${y}l-4-7m4 7v-9m0 9l4-7`)
    .join('')}" fill="none" stroke="${colour}" stroke-width="2.2" stroke-linecap="round"/>`

export interface Water {
  readonly colours: readonly [shore: string, middle: string]
  /** A large one above, and two small ones below. */
  readonly guests: readonly [string, string]
}

/** The water around the islands. */
export function water(name: string, { colours, guests }: Water, width: number, height: number): Picture {
  const [shore, middle] = colours
  const [large, small] = guests
  const waves = scattered(70, { x: 0, y: 0, width, height })
  const body = [
    `<defs>${gradient('lake', shore, middle, shore)}</defs><rect width="${width}" height="${height}" fill="url(#lake)"/>`,
    `<path d="${waves.map(([x, y]) => `M${x} ${y}q9-8 18 0t18 0`).join('')}" fill="none" stroke="#fff" stroke-opacity=".3" stroke-width="4" stroke-linecap="round"/>`,
    place(large, 496, 116, 72),
    place(small, 60, 1076, 60),
    place(small, 128, 1098, 40),
  ]
  return picture(`water-${name}`, width, height, body.join(''))
}
