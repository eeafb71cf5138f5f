import type { Movement, Part, SkeletonSource, Step } from '../../tools/skeletons/source'
import { thing } from '../art/cutout'
import { disc, flame, heart, moved, oval, rimmed, spread } from '../art/strokes'
import { darker } from '../art/svg'
import { burst, once, ring, round, together } from './effects'
import { glow, puff, shadow } from './limbs'

/**
 * What shows on a unit while a buff holds it, what a boss stirs up, and who lives on the map. Feet are at 0, 0. Marks are drawn
 * for a monster that is 56 points high and wide, and grow with larger ones.
 */

type Piece = readonly [x: number, y: number, svg: string]

const named = <T>(list: readonly T[]): Record<string, T> =>
  Object.fromEntries(list.map((one, i) => [`piece${i}`, one]))

const partsOf = (pieces: readonly Piece[]): Record<string, Part> =>
  named(pieces.map(([x, y, svg]) => ({ x, y, svg })))

/** All pieces do the same, each a little later than the one before. */
function swaying(
  length: number,
  pieces: readonly Piece[],
  sway: (late: number) => NonNullable<Movement['sways']>[string],
  still: Record<string, Part> = {},
) {
  return once(
    { ...still, ...partsOf(pieces) },
    { length, sways: named(pieces.map((_, i) => sway(i / pieces.length))) },
  )
}

/** Pieces show as they rise, and are gone as they sink. */
const rising = (late: number) => ({ y: [6, -14, late], alpha: [0, 1, late - 0.25] }) as const
const circling = (wide: number) => (late: number) =>
  ({ x: [-wide, wide, late], y: [-wide / 4, wide / 4, late + 0.25] }) as const
const beating = (late: number) => ({ scaleX: [0.9, 1.1, late], scaleY: [0.9, 1.1, late] }) as const

const bubble = (radius: number): string =>
  disc(0, 0, radius + 1.5, '#4a1268') +
  disc(0, 0, radius, '#c24cf0') +
  disc(-radius / 3, -radius / 3, radius / 3, '#fff', 0.85)

const shard = rimmed('M-5 0-4-12 0-19 4-12 5 0z', '#bfeeff', '#1b5fa8')

const chill = () =>
  swaying(
    1400,
    [
      [-22, -30, thing('snowflake', 16)],
      [22, -20, thing('snowflake', 13)],
    ],
    rising,
    {
      ice: {
        svg: [-17, 17, -7, 7]
          .map((x, i) => moved(shard, x, i < 2 ? 3 : 7, i < 2 ? 1.05 : 0.75, x * 1.3))
          .join(''),
      },
    },
  )

const gust = () => swaying(400, [[0, -2, oval(24, 8, '#2273c9', 5) + oval(24, 8, '#d9f5ff', 2.5)]], beating)

const burn = () =>
  swaying(
    420,
    [
      [-16, -4, moved(flame(), 0, 0, 0.75)],
      [15, -2, moved(flame(), 0, 0, 0.85)],
      [2, -34, moved(flame(), 0, 0, 0.6)],
    ],
    late => ({
      scaleY: [0.8, 1.2, late],
      turn: [-9, 9, late + 0.3],
    }),
  )

const poison = () =>
  swaying(
    900,
    [
      [-18, -26, bubble(5)],
      [17, -34, bubble(6.5)],
      [5, -14, bubble(4)],
      [-5, -42, bubble(4)],
    ],
    rising,
  )

const stun = () =>
  swaying(
    700,
    [0, 1, 2].map((): Piece => [0, -48, thing('star', 17)]),
    circling(21),
  )

/** Clear in the middle, thick at the rim and the foot: one sees that nobody moves in there, and still who it is. */
const iceBlock =
  `<path d="M-25 4-28-34-20-52 8-56 26-46 28-8 22 5-4 9z" fill="#8fdcff" fill-opacity=".16" stroke="#1b5fa8" stroke-width="4" stroke-linejoin="round"/>` +
  `<path d="M-23 2-25-34-18-49 7-53 23-44 25-8 20 3-4 6z" fill="none" stroke="#c9f1ff" stroke-opacity=".85" stroke-width="3" stroke-linejoin="round"/>` +
  `<path d="M-24 3-25-13-17-5-9-11 0-3 9-10 16-4 26-14 21 4-4 7z" fill="#bfeeff" fill-opacity=".9"/>` +
  `<path d="M-21-43L-8-51M15-49L22-45" stroke="#fff" stroke-width="4.5" stroke-linecap="round"/>`

const frozen = () => swaying(1400, [[0, 0, iceBlock]], () => ({ alpha: [0.95, 1] }))

export const crosshairs = (colour: string, thick: number): string =>
  `${oval(17, 17, colour, thick)}<path d="M0-24V-11M0 24V11M-24 0H-11M24 0H11" stroke="${colour}" stroke-width="${thick}" stroke-linecap="round"/>`

/** Four arcs around the body: whoever is marked for long keeps its face in sight. */
const aimedAt = (colour: string, thick: number): string =>
  `<path d="M-22-8A23 23 0 0 1-8-22M8-22A23 23 0 0 1 22-8M22 8A23 23 0 0 1 8 22M-8 22A23 23 0 0 1-22 8M0-26V-20M0 26V20M-26 0H-20M26 0H20" fill="none" stroke="${colour}" stroke-width="${thick}" stroke-linecap="round"/>`

const mark = () => swaying(700, [[0, -26, aimedAt('#5c1408', 5.5) + aimedAt('#ffa14a', 2.8)]], beating)

/** A sign at a hero's shoulder. Each aura has its own place, since a hero may stand in several. */
const aura = (colour: string, sign: string, x: number, y: number) => () =>
  swaying(1600, [[x, y, disc(0, 0, 12, darker(colour, 0.55)) + disc(0, 0, 10, colour) + sign]], late => ({
    y: [2, -2, late],
  }))

const fury = () => swaying(360, [[28, -62, thing('anger-symbol', 20)]], beating)

const rage = () =>
  swaying(
    320,
    [
      [0, 2, moved(ring('#ff3d34', 9), 0, 0, 0.7)],
      [20, -50, thing('anger-symbol', 22)],
    ],
    beating,
  )

const stone = () =>
  swaying(
    800,
    [
      [
        0,
        -27,
        disc(0, 0, 30, '#cfe0ff', 0.4) +
          oval(30, 30, '#3a4560', 3) +
          oval(30, 30, '#eef4ff', 1.5) +
          moved(thing('shield', 16), 0, 24),
      ],
    ],
    () => ({
      alpha: [0.75, 1],
    }),
  )

const curse = () =>
  swaying(
    1300,
    [
      [-26, -50, thing('skull', 20)],
      [26, -40, thing('skull', 17)],
    ],
    rising,
  )

/** The ground gives way under a boss. */
function landing(): SkeletonSource {
  const clouds = spread(8, (angle): Piece => [Math.cos(angle) * 20, Math.sin(angle) * 7, puff()])
  const all = (stance: (x: number, y: number) => Step[string]): Step =>
    named(clouds.map(([x, y]) => stance(x, y)))
  return once(
    { wave: { svg: ring('#ff6a4a', 8) }, ...partsOf(clouds) },
    {
      length: 700,
      steps: {
        0: { wave: round(0.4, { alpha: 1 }), ...all(() => round(0.3, { alpha: 0.9 })) },
        300: {
          ease: 'quadOut',
          wave: round(2.6, { alpha: 1 }),
          ...all((x, y) => round(0.85, { x: x * 3, y: y * 3 - 4, alpha: 1 })),
        },
        700: {
          ease: 'quadOut',
          wave: round(3.6, { alpha: 0 }),
          ...all((x, y) => round(0.9, { x: x * 4, y: y * 4 - 10, alpha: 0 })),
        },
      },
    },
  )
}

const vanishing = () =>
  once(
    { smoke: { y: -24, svg: puff() } },
    {
      length: 450,
      steps: { 0: { smoke: round(0.7) }, 450: { ease: 'quadOut', smoke: round(1.4, { y: -16, alpha: 0 }) } },
    },
  )

/** A boss has fallen: it bursts, and its ghost goes up. */
function downfall(): SkeletonSource {
  const { parts, steps } = burst(
    Array.from({ length: 14 }, (_, i) => (i % 2 ? thing('star', 34) : moved(puff(), 0, 0, 1.3))),
    150,
    -44,
    0,
    900,
  )
  return once(
    {
      flash: { y: -44, svg: glow('#ffd23e'), alpha: 0 },
      wave: { svg: ring('#ff9a3a', 9), alpha: 0 },
      ...parts,
      bang: { y: -44, svg: thing('collision', 130), alpha: 0 },
      ghost: { y: -50, svg: thing('skull', 84), alpha: 0 },
    },
    {
      length: 1300,
      steps: together(steps, {
        0: {
          bang: round(0.4, { alpha: 1 }),
          wave: round(0.5, { alpha: 1 }),
          ghost: round(0.3, { alpha: 0 }),
        },
        120: { ease: 'backOut', flash: round(2.4, { alpha: 1 }), bang: round(1.25, { alpha: 1 }) },
        300: { bang: round(1.4, { alpha: 0 }), ghost: round(0.8, { alpha: 1 }) },
        460: { ease: 'backOut', ghost: round(1.1, { alpha: 1, y: -10 }), wave: round(3.4, { alpha: 0 }) },
        700: { flash: round(2.8, { alpha: 0 }) },
        950: { ghost: round(1, { alpha: 1, y: -34 }) },
        1300: { ghost: round(0.9, { alpha: 0, y: -70 }) },
      }),
    },
  )
}

/** Pecks at the lawn, and leaps for joy when it is tapped. */
function chick(): SkeletonSource {
  const love = moved(heart('#ff5fa8'), 0, 0, 0.7)
  return {
    parts: {
      shadow: { svg: shadow(24) },
      body: { svg: moved(thing('front-facing-baby-chick', 32), 0, -14) },
      love: { x: 16, y: -26, svg: love, alpha: 0 },
    },
    animations: {
      idle: {
        length: 3200,
        steps: {
          2200: { body: { turn: 0 } },
          2350: { body: { turn: 24 } },
          2500: { body: { turn: 4 } },
          2650: { body: { turn: 24 } },
          2850: { body: { turn: 0 } },
        },
      },
      touched: {
        length: 800,
        steps: {
          100: { body: { y: 0, scaleX: 1.25, scaleY: 0.7 }, love: { alpha: 0 } },
          320: { ease: 'quadOut', body: { y: -26, scaleX: 0.92, scaleY: 1.1 }, love: { alpha: 1, y: -12 } },
          540: { ease: 'quadIn', body: { y: 0, scaleX: 1.2, scaleY: 0.8 } },
          800: { love: { alpha: 0, y: -30 } },
        },
      },
    },
  }
}

/** By the names of their files. */
export const marks = {
  chill,
  gust,
  burn,
  poison,
  stun,
  mark,
  might: aura('#ffcf3e', thing('crossed-swords', 16), -33, -58),
  haste: aura(
    '#ff8fc6',
    '<path d="M-5-5 0 0-5 5M1-5 6 0 1 5" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
    -33,
    -34,
  ),
  fury,
  rage,
  stone,
  curse,
  frozen,
  landing,
  downfall,
  vanishing,
  chick,
} satisfies Record<string, () => SkeletonSource>
