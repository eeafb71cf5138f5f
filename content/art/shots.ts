import { theme } from '../theme'
import { thing } from './cutout'
import { type Draw, disc, drop, flame, heart, moved, rimmed } from './strokes'

/** What flies, in a square of 56 points. It points down, and its film goes round. */

const { tints } = theme

const flicker = (share: number): number => Math.sin(share * 2 * Math.PI)

/** Light that it leaves behind. */
const trail = (colour: string, wide: number): string =>
  `<defs><linearGradient id="trail" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="${colour}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient></defs><path d="M${-wide} 8 ${-wide / 3}-28H${wide / 3}L${wide} 8z" fill="url(#trail)"/>`

/** It turns by so many degrees in a round, inside a blur. */
const spinning =
  (body: () => string, degrees: number, radius: number): Draw =>
  share =>
    disc(0, 0, radius, '#fff', 0.3) + moved(body(), 0, 0, 1, share * degrees)

const fireball: Draw = share =>
  rimmed(
    `M-12 10Q-13-8 ${-7 + 3 * flicker(share)}-18L-2-8 ${2 - 4 * flicker(share)}-26Q14-6 12 10A12 12 0 0 1-12 10z`,
    tints.red[1],
  ) +
  disc(0, 10, 9.5, tints.gold[1]) +
  disc(0, 11, 6 + flicker(share), '#fff6c9')

const star = () =>
  rimmed('M0-15 4-4 15 0 4 4 0 15-4 4-15 0-4-4z', '#e4e6f5', '#33294a') + disc(0, 0, 2.8, '#33294a')

const boulder = () =>
  `${rimmed('M-13-5-4-13 9-11 14 1 7 13-8 12z', '#8d8478')}<path d="M-13-5-4-13 9-11 3-1-6 1z" fill="#c2b8aa"/>`

const arrow: Draw = () =>
  trail('#eaffd0', 4) +
  rimmed('M-1.5-18H1.5V14H-1.5z', '#d9a05f') +
  rimmed('M-6 11H6L0 25z', '#f4f8ff', '#3a4560') +
  rimmed('M0-10-6-16V-24L0-19 6-24V-16z', tints.green[0])

const blood: Draw = share => trail('#7a1f8f', 7) + moved(drop('#d81f4a'), 0, 8, 1.6 + 0.12 * flicker(share))

const sword: Draw = () =>
  trail(tints.gold[0], 11) +
  rimmed('M-4-8H4V16L0 25-4 16z', '#fff6c9', tints.gold[2]) +
  rimmed('M-10-12H-2V-21H2V-12H10V-8H-10z', tints.gold[1])

const love: Draw = share => trail('#ffc2e2', 8) + moved(heart('#ff5fa8'), 0, 8, 1.25 + 0.15 * flicker(share))

const glove: Draw = () => trail('#fff', 9) + moved(thing('boxing-glove', 30, 180), 0, 9)

const water: Draw = () =>
  moved(drop('#4fc3ff'), 0, 10, 1.15) + disc(1, -7, 3, '#bfeaff') + disc(-1, -16, 2, '#bfeaff')

const rocket: Draw = share =>
  moved(flame(), 0, -7, 0.6 + 0.1 * flicker(share)) + moved(thing('rocket', 34, 135), 0, 6)

const breath: Draw = share =>
  moved(flame(), -5, -6, 0.55, 10 * flicker(share)) +
  moved(flame(), 6, 2, 0.7, -10 * flicker(share)) +
  moved(flame(), 0, 24, 1.15, 7 * flicker(share))

const icicle: Draw = () =>
  `${trail('#e9fbff', 8)}${rimmed('M0-14 7-3 0 25-7-3z', '#8fdcff', '#1b5fa8')}<path d="M0-14V25L-7-3z" fill="#e9fbff"/>`

const energy: Draw = () => disc(0, 0, 24, tints.gold[0], 0.4) + thing('high-voltage', 40)

const shots = {
  fireball,
  star: spinning(star, 90, 14),
  arrow,
  blood,
  sword,
  love,
  glove,
  boomerang: spinning(() => thing('boomerang', 34), 360, 19),
  rock: spinning(boulder, 360, 0),
  axe: spinning(() => thing('axe', 42), 360, 23),
  water,
  rocket,
  breath,
  icicle,
  energy,
}

/** A white edge around what is solid lifts a shot off the heroes that it flies over. */
const EDGE = `<filter id="edge" filterUnits="userSpaceOnUse" x="-28" y="-28" width="56" height="56"><feComponentTransfer in="SourceAlpha"><feFuncA type="discrete" tableValues="0 0 0 0 1"/></feComponentTransfer><feGaussianBlur stdDeviation="1.5"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 6 0"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>`

const edged =
  (draw: Draw): Draw =>
  share =>
    `<defs>${EDGE}</defs><g filter="url(#edge)">${draw(share)}</g>`

/** The light around a beaten monster that flies over to the other path. It is drawn out behind it. */
const spirit =
  (colour: string): Draw =>
  () =>
    `<defs><radialGradient id="spirit" cy=".62"><stop offset="0" stop-color="#fff" stop-opacity=".95"/><stop offset=".45" stop-color="${colour}" stop-opacity=".8"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle r="27" fill="url(#spirit)"/>`

/** To be drawn out as long as it must be: all that it has lies across. */
const ray: Draw = () =>
  `<defs><linearGradient id="ray" x2="1" y2="0"><stop offset="0" stop-color="#ff7a1a" stop-opacity="0"/><stop offset=".28" stop-color="#ff7a1a" stop-opacity=".85"/><stop offset=".5" stop-color="#fff6c9"/><stop offset=".72" stop-color="#ff7a1a" stop-opacity=".85"/><stop offset="1" stop-color="#ff7a1a" stop-opacity="0"/></linearGradient></defs><rect x="-13" y="-28" width="26" height="56" fill="url(#ray)"/>`

const lights = { revenge: spirit(tints.gold[1]), menace: spirit('#a020f0'), ray }

export default {
  ...(Object.fromEntries(Object.entries(shots).map(([name, draw]) => [name, edged(draw)])) as typeof shots),
  ...lights,
}
