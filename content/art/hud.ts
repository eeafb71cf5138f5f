import type { Picture } from '#views'
import { theme } from '../theme'
import { icon } from './icons'
import { gradient, picture, rect } from './svg'

/** What only the panels around a battle show. */

const { colours, tints } = theme

/** One picture for all sizes. */
export const energy = (): Picture => icon('high-voltage', 48)

/** Red that creeps in from the edges of the screen. */
export function alarm(): Picture {
  const stop = (offset: number, opacity: number) =>
    `<stop offset="${offset}" stop-color="${colours.redPoint}" stop-opacity="${opacity}"/>`
  const light = `<radialGradient id="alarm" r=".62">${stop(0.3, 0)}${stop(0.62, 0.2)}${stop(1, 0.85)}</radialGradient>`
  return picture('alarm', 96, 96, `<defs>${light}</defs><rect width="96" height="96" fill="url(#alarm)"/>`)
}

/** A warning tape across the screen, a little wider than it. */
export function tape(): Picture {
  const stripes = Array.from({ length: 20 }, (_, i) => `M${i * 40} 0h20l-14 20h-20z`).join('')
  const body = `<rect width="760" height="20" fill="${tints.gold[1]}"/><path d="${stripes}" fill="${colours.nightDeep}"/>`
  return picture('tape', 760, 20, body)
}

/** The ground on which a boss is announced. */
export const bossGround = (): Picture =>
  picture(
    'boss-ground',
    4,
    100,
    `<defs>${gradient('ground', '#3d0a16', tints.red[2], '#3d0a16')}</defs><rect width="4" height="100" fill="url(#ground)" fill-opacity=".94"/>`,
  )

/** The ground on which a wave is called out. */
export const waveGround = (): Picture =>
  picture(
    'wave-ground',
    4,
    120,
    `<defs>${gradient('ground', '#17357f', tints.blue[1], '#17357f')}</defs><rect y="10" width="4" height="100" fill="url(#ground)"/><rect y="10" width="4" height="5" fill="${tints.gold[1]}"/><rect y="105" width="4" height="5" fill="${tints.gold[1]}"/>`,
  )

/** Plain white with round corners: flashes over a button or a card, or is tinted. */
export const flash = (): Picture =>
  picture('flash', 44, 44, rect({ x: 0, y: 0, width: 44, height: 44, radius: 18 }, '#fff'), [20, 20, 20, 20])

/** From its left end to its right one, and drawn out between two things: the way that one of them is to go. */
export const wayOver = (): Picture => {
  const way = 'M8 52Q70-8 128 36'
  const head = 'M142 50 112 44 130 20z'
  const line = (colour: string, width: number) =>
    `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/><path d="${head}" fill="${colour}" stroke="${colour}" stroke-width="${width - 11}" stroke-linejoin="round"/>`
  return picture('way-over', 150, 60, line(colours.night, 19) + line(tints.gold[0], 12))
}

/** Around a hero's square. */
export const pairFrame = (): Picture =>
  picture(
    'pair-frame',
    64,
    64,
    `<rect x="5" y="5" width="54" height="54" rx="14" fill="none" stroke="${colours.night}" stroke-width="10"/><rect x="5" y="5" width="54" height="54" rx="14" fill="none" stroke="${tints.gold[0]}" stroke-width="6"/>`,
    [22, 22, 22, 22],
  )

/** The face of a clock, on which seconds are counted. */
export const dial = (): Picture =>
  picture(
    'dial',
    76,
    76,
    `<circle cx="38" cy="38" r="35" fill="${theme.colours.night}" fill-opacity=".88" stroke="#fff" stroke-width="4"/>`,
  )

/** White, to be tinted: it closes around a tower. */
export const closingRing = (): Picture =>
  picture(
    'closing-ring',
    96,
    96,
    '<circle cx="48" cy="48" r="43" fill="none" stroke="#000" stroke-opacity=".35" stroke-width="9"/><circle cx="48" cy="48" r="43" fill="none" stroke="#fff" stroke-width="6"/>',
  )

/** Dark glass behind a small number on the field. */
export const glass = (): Picture =>
  picture(
    'glass',
    32,
    28,
    rect({ x: 0, y: 0, width: 32, height: 28, radius: 13 }, colours.nightDeep, 0.72),
    [13, 15, 13, 15],
  )
