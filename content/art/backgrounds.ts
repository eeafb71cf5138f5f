import type { Picture } from '#views'
import { theme } from '../theme'
import { place } from './icons'
import { beamPath, gradient, lighter, mix, picture, rect } from './svg'

/** Grounds for whole screens: narrow strips that stretch over the stage, and pictures that stand on them. */

const { colours, tints } = theme

const skies = {
  /** Menus and lists. */
  night: ['#3b56a8', '#2a3d80', '#1d2c5e'],
  /** Behind pop-ups that fill the screen. */
  deep: ['#263a78', colours.night, colours.nightDeep],
  day: ['#7fb2ff', '#b4d6ff', '#e4f3ff'],
  /** Goes on below the meadow. */
  ground: ['#5aa75c', '#4c9555', '#3d8350'],
  dawn: ['#6a6fe0', '#f08fb0', '#ffd59a'],
  gold: ['#ffcf5c', '#f79a2c', '#a8470f'],
  red: ['#e0574d', '#8f2436', '#3a0f2b'],
  green: ['#7fcb6b', '#4f9f58', '#2c6a48'],
} as const

export type Sky = keyof typeof skies

export const sky = (name: Sky): Picture =>
  picture(
    `sky-${name}`,
    4,
    568,
    `<defs>${gradient('sky', ...skies[name])}</defs>${rect({ x: 0, y: 0, width: 4, height: 568, radius: 0 }, 'url(#sky)')}`,
  )

/**
 * A colour on its way down a page: warm ones end in wine, cold ones in night blue. Darkened with black, gold would be mud.
 */
export function intoShade(colour: string): string[] {
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16))
  const isWarm = red >= Math.max(green, blue)
  // Between gold and wine lies brown: it goes round by way of red.
  if (isWarm && green > 0.45 * red && green > 1.3 * blue)
    return [
      lighter(colour, 0.12),
      mix(colour, '#dc3f34', 0.4),
      mix('#dc3f34', '#5a1238', 0.38),
      mix('#dc3f34', '#5a1238', 0.72),
    ]
  const [shade, ...shares] = isWarm
    ? (['#5a1238', 0.3, 0.6, 0.8] as const)
    : (['#0f2a63', 0.28, 0.55, 0.75] as const)
  return [lighter(colour, 0.12), ...shares.map(share => mix(colour, shade, share))]
}

/** Darkness that grows towards an edge of a picture, for what stands there. */
export function dusk(edge: 'top' | 'bottom' = 'bottom'): Picture {
  const shades = [0, 0.08, 0.32, 0.66, 0.82, 0.9]
  if (edge === 'top') shades.reverse()
  const stops = shades.map(
    (opacity, i) =>
      `<stop offset="${i / (shades.length - 1)}" stop-color="${colours.nightDeep}" stop-opacity="${opacity}"/>`,
  )
  const body = `<defs><linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient></defs>`
  return picture(`dusk-${edge}`, 4, 200, `${body}<rect width="4" height="200" fill="url(#dusk)"/>`)
}

/** Light that breaks out behind a prize. It may turn slowly, and be drawn twice as large. */
export function rays(colour: string = colours.white, size = 480): Picture {
  const half = size / 2
  const body = [
    `<defs><radialGradient id="fade"><stop offset="0" stop-color="${colour}" stop-opacity=".55"/><stop offset=".5" stop-color="${colour}" stop-opacity=".2"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs>`,
    `<circle cx="${half}" cy="${half}" r="${half}" fill="url(#fade)" fill-opacity=".6"/>`,
    `<path d="${beamPath(half, half, half, 16)}" fill="url(#fade)"/>`,
  ]
  return { ...picture(`rays-${colour}-${size}`, size, size, body.join('')), soft: 1 }
}

/** A soft light around a thing. */
export function glow(colour: string = tints.gold[0], size = 160): Picture {
  const body = `<defs><radialGradient id="glow"><stop offset="0" stop-color="${lighter(colour, 0.5)}" stop-opacity=".95"/><stop offset=".45" stop-color="${colour}" stop-opacity=".6"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient></defs><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="url(#glow)"/>`
  return { ...picture(`glow-${colour}-${size}`, size, size, body), soft: 0.5 }
}

/** Meadow with hills, trees and clouds; its sky is open, its lower edge is plain green to go on from. */
export function meadow(): Picture {
  const hill = (d: string, id: string, top: string, body: string) =>
    `<defs>${gradient(id, top, body)}</defs><path d="${d}" fill="url(#${id})"/>`
  const body = [
    place('cloud', 60, 20, 130),
    place('cloud', 440, 60, 100),
    hill('M-60 420C20 200 240 190 400 420V640H-60z', 'far', '#a5dc8c', '#86c974'),
    hill('M230 440C330 210 560 200 720 430V640H230z', 'near', '#93cf7b', '#6fb463'),
    place('evergreen-tree', 60, 250, 92),
    place('evergreen-tree', 118, 282, 70),
    place('deciduous-tree', 512, 252, 100),
    hill('M0 420C150 380 460 384 640 424V700H0z', 'ground', '#9ad882', '#5aa75c'),
  ]
  return picture('meadow', 640, 700, `<g>${body.join('')}</g>`)
}

/** Flat shadow under whoever stands on the ground. */
export const groundShadow = (width = 120): Picture =>
  picture(
    `shadow-${width}`,
    width,
    width / 4,
    `<ellipse cx="${width / 2}" cy="${width / 8}" rx="${width / 2}" ry="${width / 8}" fill="${colours.nightDeep}" fill-opacity=".28"/>`,
  )

/** One moment of a ring that spreads on the ground; `share` of its way, 0 to 1. */
export function ring(share: number): Picture {
  const circle = (at: number) =>
    `<circle cx="60" cy="60" r="${26 + 28 * at}" fill="none" stroke="#fff" stroke-width="${7 - 4 * at}" stroke-opacity="${1 - at}"/>`
  return picture(`ring-${Math.round(share * 100)}`, 120, 120, circle(share) + circle((share + 0.5) % 1))
}
