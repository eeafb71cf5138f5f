import type { Picture } from '#views'
import { STAGE, TALLEST } from '../../src/engine/stageSize'
import { castlePoles, castle as homeCastle, pennant } from '../art/homeland'
import { place } from '../art/icons'
import type { Face } from '../art/letters'
import { beamPath, gradient, picture } from '../art/svg'
import { gameName } from '../art/titles'
import type { HeroName } from '../heroes'
import { standing } from '../skeletons/standing'

const DARK = '#133f3a'

/**
 * What the player sees first, and on the title screen: heroes before their castle. They leave room for that
 * screen's buttons. Without a face the game's name is left out.
 */
export function opening(face?: Face): Picture {
  const name = face ? gameName(320, 300, face) : ''
  // On a usual screen the upper and lower eighth are cut off.
  return picture(`opening-${face}`, STAGE.width, TALLEST, sky() + land() + heroes() + name + shade())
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

/** From the back to the front: where their feet stand, and how large they are. */
const company: readonly { name: HeroName; x: number; y: number; scale: number }[] = [
  { name: 'vampire', x: 446, y: 806, scale: 1.25 },
  { name: 'wizard', x: 198, y: 806, scale: 1.25 },
  { name: 'elf', x: 542, y: 914, scale: 1.7 },
  { name: 'princess', x: 98, y: 914, scale: 1.7 },
  { name: 'ninja', x: 312, y: 958, scale: 2 },
]

/** Those on the right look to the left. */
const heroAt = ({ name, scale }: (typeof company)[number], x: number, y: number, isLeft: boolean): string =>
  `<g transform="translate(${x} ${y}) scale(${isLeft ? -scale : scale} ${scale})">${standing(name)}</g>`

const heroes = (): string => company.map(one => heroAt(one, one.x, one.y, one.x > 320)).join('')

/** Each of them once more: the title screen lays them over the picture, so that they breathe. */
export const titleHeroes = company.map(one => {
  const size = Math.round(136 * one.scale)
  const feet = Math.round(122 * one.scale)
  return {
    size,
    left: one.x - size / 2,
    top: one.y - feet,
    draw: () => picture(`title-${one.name}`, size, size, heroAt(one, size / 2, feet, one.x > 320)),
  }
})

/** Darker below, where bar and notices stand: the meadow in the evening. */
const shade = (): string => evening(980, 406)

const evening = (top: number, height: number): string =>
  `<defs><linearGradient id="shade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${DARK}" stop-opacity="0"/><stop offset=".5" stop-color="${DARK}" stop-opacity=".86"/><stop offset="1" stop-color="${DARK}"/></linearGradient></defs><rect y="${top}" width="640" height="${height}" fill="url(#shade)"/>`

/** The same over another picture of the meadow. */
export const eveningShade = (): Picture => picture('evening', 4, 200, evening(0, 200))
