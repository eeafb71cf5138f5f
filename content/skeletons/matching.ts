import type { Part, SkeletonSource, Step } from '../../tools/skeletons/source'
import { fitted } from '../art/fitted'
import { letters } from '../art/letters'
import { moved } from '../art/strokes'
import { theme } from '../theme'
import { beams, blade, burst, icon, once, round, stars, together } from './effects'
import { head } from './hero'
import { heroes } from './heroes'
import { glow } from './limbs'

/** What plays between the two players' cards on the matching screen. */

const { tints, colours } = theme

const RADAR = 104
const SWEEP_MS = 2400
const FACE = 50

const circle = (radius: number, stroke: string, width: number, opacity = 1): string =>
  `<circle r="${radius}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-opacity="${opacity}"/>`

const onRim = (degrees: number, radius: number): { x: number; y: number } => ({
  x: Math.round(Math.sin((degrees * Math.PI) / 180) * radius * 10) / 10,
  y: Math.round(-Math.cos((degrees * Math.PI) / 180) * radius * 10) / 10,
})

/** Points upwards, and trails its light behind it. */
function sweep(): string {
  const wedges = Array.from({ length: 18 }, (_, i) => {
    const { x, y } = onRim(-5 * (i + 1), RADAR)
    return `<path d="M0 0V${-RADAR}A${RADAR} ${RADAR} 0 0 0 ${x} ${y}z" fill="#7fe3ff" fill-opacity=".05"/>`
  })
  return `${wedges.join('')}<path d="M0 0V${-RADAR}" stroke="#e9fbff" stroke-width="4" stroke-linecap="round"/>`
}

/** A radar, on which the sweep finds one face after another. */
function matchSearch(): SkeletonSource {
  const faces = ['princess', 'fox', 'panda', 'tiger', 'robot'] as const
  const parts: Record<string, Part> = {}
  let steps: Record<number, Step> = {
    0: { sweep: { turn: 0 }, wave: round(1, { alpha: 0.7 }) },
    [SWEEP_MS / 2]: { ease: 'linear', wave: round(1.5, { alpha: 0 }) },
    [SWEEP_MS]: { ease: 'linear', sweep: { turn: 360 }, wave: round(1.5, { alpha: 0 }) },
  }
  for (const [i, name] of faces.entries()) {
    const degrees = 20 + i * 62
    const at = Math.round((SWEEP_MS * degrees) / 360)
    const face = moved(fitted(head(heroes[name]), FACE, 1), 0, FACE / 2)
    parts[name] = { ...onRim(degrees, i % 2 ? 74 : 66), svg: face, alpha: 0 }
    steps = together(steps, {
      [at]: { [name]: round(0.3, { alpha: 0 }) },
      [at + 130]: { ease: 'backOut', [name]: round(1, { alpha: 1 }) },
      [Math.min(at + 900, SWEEP_MS - 1)]: { ease: 'quadIn', [name]: round(0.8, { alpha: 0 }) },
    })
  }
  const dish = [
    `<circle r="${RADAR + 8}" fill="${colours.nightDeep}"/><circle r="${RADAR}" fill="${tints.blue[2]}"/>`,
    circle(RADAR + 2, tints.blue[0], 6),
    circle(72, '#7fe3ff', 2, 0.35),
    `<path d="M${-RADAR} 0H${RADAR}M0 ${-RADAR}V${RADAR}" stroke="#7fe3ff" stroke-opacity=".25" stroke-width="2"/>`,
  ]
  return once(
    {
      wave: { svg: circle(RADAR + 6, '#7fe3ff', 5), alpha: 0 },
      dish: { svg: dish.join('') },
      sweep: { svg: sweep() },
      ...parts,
      hub: { svg: `<circle r="38" fill="${colours.nightDeep}"/>${circle(38, tints.blue[0], 4)}` },
    },
    { length: SWEEP_MS, steps },
  )
}

const STRIKE_MS = 220

/** Something strikes in the middle: a flash, a wave and stars, and light that goes on turning. */
function strike(parts: Record<string, Part>, moves: Record<number, Step>): SkeletonSource {
  const sparks = burst(stars(10, 30), 250, 0, STRIKE_MS, 700)
  const light: Record<number, Step> = {
    [STRIKE_MS - 1]: {
      rays: round(0.3, { alpha: 0 }),
      flash: round(1, { alpha: 0 }),
      wave: round(0.3, { alpha: 0 }),
    },
    [STRIKE_MS + 50]: { flash: round(6, { alpha: 1 }), wave: round(0.8, { alpha: 1 }) },
    [STRIKE_MS + 420]: { ease: 'quadOut', flash: round(3, { alpha: 0 }), wave: round(3, { alpha: 0 }) },
    1000: { ease: 'quadOut', rays: round(1.3, { alpha: 1, turn: 20 }) },
    4000: { ease: 'linear', rays: round(1.3, { alpha: 1, turn: 20 + 90 }) },
  }
  return {
    reach: 190,
    parts: {
      rays: { svg: beams(12, 170), alpha: 0 },
      wave: { svg: circle(100, colours.white, 8), alpha: 0 },
      flash: { svg: glow('#ffe07a'), alpha: 0 },
      ...parts,
      ...sparks.parts,
    },
    animations: { play: { length: 4000, again: 1000, steps: [light, sparks.steps].reduce(together, moves) } },
  }
}

/** Two swords fly in and cross, and the two letters fall on them. */
function matchVersus(): SkeletonSource {
  const sword = (side: number): string =>
    `<g transform="scale(${2.5 * side} 2.5) rotate(45) translate(0 32)">${blade}</g>`
  const path = letters('VS', 0, 38, 108, { middle: true, face: 'latin' })
  const edge = `stroke="${colours.night}" stroke-width="20" stroke-linejoin="round"`
  const word = `<defs><linearGradient id="gold" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff6c9"/><stop offset=".5" stop-color="${tints.gold[0]}"/><stop offset="1" stop-color="#f08a17"/></linearGradient></defs><path d="${path}" transform="translate(0 6)" ${edge}/><path d="${path}" fill="url(#gold)" ${edge} paint-order="stroke"/>`
  return strike(
    { left: { svg: sword(1) }, right: { svg: sword(-1) }, word: { y: 6, svg: word } },
    {
      0: { left: { x: -420, turn: -200 }, right: { x: 420, turn: 200 }, word: round(3, { alpha: 0 }) },
      [STRIKE_MS]: {
        ease: 'quadIn',
        left: { x: 0, turn: 8 },
        right: { x: 0, turn: -8 },
        word: round(3, { alpha: 0 }),
      },
      [STRIKE_MS + 120]: {
        ease: 'quadIn',
        left: { turn: 0 },
        right: { turn: 0 },
        word: round(0.85, { alpha: 1 }),
      },
      [STRIKE_MS + 300]: { ease: 'backOut', word: round(1) },
    },
  )
}

const matchPartners = (): SkeletonSource =>
  strike(
    { hands: { svg: icon('handshake', 190) } },
    {
      0: { hands: round(3, { alpha: 0 }) },
      [STRIKE_MS]: { ease: 'quadIn', hands: round(0.85, { alpha: 1, y: 0 }) },
      [STRIKE_MS + 160]: { hands: round(1, { y: -14 }) },
      [STRIKE_MS + 320]: { hands: { y: 10 } },
      [STRIKE_MS + 480]: { hands: { y: 0 } },
    },
  )

/** By the names of their files. */
export const matching = { matchSearch, matchVersus, matchPartners }
