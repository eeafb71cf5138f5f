import type { Picture } from '#views'
import { castlePoles, castle as homeCastle, pennant } from '../art/homeland'
import { place } from '../art/icons'
import type { Face } from '../art/letters'
import { beamPath, gradient, picture } from '../art/svg'
import { gameName } from '../art/titles'
import type { HeroName } from '../heroes'
import { standing } from '../skeletons/standing'
import { theme } from '../theme'

const { colours } = theme

/** As high as the tallest screen; on a usual one the upper and lower eighth are cut off. */
const WIDTH = 640
const HEIGHT = 1386

/**
 * What the player sees first, and on the title screen: heroes before their castle. They leave room for that
 * screen's buttons. Without a face the game's name is left out.
 */
export function opening(face?: Face): Picture {
  const name = face ? gameName(320, 300, face) : ''
  return picture(`opening-${face}`, WIDTH, HEIGHT, sky() + land() + heroes() + name + shade())
}

/** The title screen lets them drift over the picture, which is without them. */
export const driftingClouds = [
  { left: -36, top: 372, size: 170, way: -44 },
  { left: 496, top: 330, size: 190, way: 56 },
]

/** The castle on its meadow. */
export const scenery = (): string =>
  sky() + driftingClouds.map(({ left, top, size }) => place('cloud', left, top, size)).join('') + land()

/** The same without a sky. */
export const land = (): string => castle() + ground()

function sky(): string {
  return [
    `<defs>${gradient('sky', '#2f5fd0', '#5b9bff', '#a8d8ff', '#fff1cf')}`,
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="320" cy="560" r="700"><stop offset="0" stop-color="#fff" stop-opacity=".55"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>`,
    `<rect width="640" height="900" fill="url(#sky)"/><path d="${beamPath(320, 560, 700, 18)}" fill="url(#beam)"/>`,
    place('cloud', 20, 30, 130),
    place('cloud', 470, 60, 110),
  ].join('')
}

const castle = (): string =>
  `<defs>${gradient('far', '#b9e59a', '#7cc46c')}</defs>` +
  '<path d="M-40 800C20 620 200 600 330 700C430 600 620 610 690 790V960H-40z" fill="url(#far)"/>' +
  place('evergreen-tree', 10, 600, 110) +
  place('evergreen-tree', 84, 640, 84) +
  place('deciduous-tree', 520, 590, 124) +
  // Its gate lies where the loading screen's spinner turns.
  `<g transform="translate(80 344) scale(1.2)">${homeCastle().svg}${banners()}</g>`

const banners = (): string =>
  castlePoles.map(([x, y]) => `<g transform="translate(${x} ${y})">${pennant(0).svg}</g>`).join('')

const ground = (): string =>
  `<defs>${gradient('ground', '#a4e07f', '#4d9c55', '#2c6a48')}</defs>` +
  '<path d="M0 790C160 730 480 730 640 790V1386H0z" fill="url(#ground)"/>' +
  '<path d="M264 732C244 820 130 930 40 1386H600C510 930 396 820 376 732z" fill="#f2dca6" fill-opacity=".85"/>'

/** Those on the right look to the left. */
function heroes(): string {
  const places: [name: HeroName, x: number, y: number, scale: number][] = [
    ['vampire', 548, 828, 1.45],
    ['wizard', 92, 828, 1.45],
    ['elf', 478, 918, 1.7],
    ['princess', 160, 918, 1.7],
    ['ninja', 320, 958, 2.1],
  ]
  return places
    .map(
      ([name, x, y, scale]) =>
        `<g transform="translate(${x} ${y}) scale(${x > 320 ? -scale : scale} ${scale})">${standing(name)}</g>`,
    )
    .join('')
}

/** Darker below, where bar and notices stand. */
const shade = (): string =>
  `<defs><linearGradient id="shade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${colours.nightDeep}" stop-opacity="0"/><stop offset=".5" stop-color="${colours.nightDeep}" stop-opacity=".82"/><stop offset="1" stop-color="${colours.nightDeep}"/></linearGradient></defs><rect y="980" width="640" height="406" fill="url(#shade)"/>`
