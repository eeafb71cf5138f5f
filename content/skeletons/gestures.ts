import type { Movement } from '../../tools/skeletons/source'
import { at, type Beat, inTime, type Move, pass, shaped, sized } from './moves'

/**
 * How heroes attack. Each names some of these moves, which go on at once, and no other hero has the same ones: players know a
 * hero by its gesture, too. A part that two of them move does what the later one says.
 */

/**
 * When a part does what its move tells: it draws back, strikes, swings on, comes home, and rests. In battles the shot leaves at
 * the second moment: 180 of the 500 milliseconds for which an attack is seen.
 */
const BEATS: readonly Beat[] = [
  [120, 'quadOut'],
  [200, 'quadIn'],
  [300, 'quadOut'],
  [430, 'smooth'],
  [560, 'smooth'],
]
const [, [HIT]] = BEATS

/** What has left a hand grows anew in it. */
const gone = sized(0.3, { alpha: 0, x: 0, y: 0, turn: 0 })

/** A long weapon that comes down towards who looks on seems shorter, and leaves the next square alone. */
const foreshortened: Move = { weapon: [pass, { scaleY: 0.78 }, { scaleY: 0.78 }, { scaleY: 0.9 }] }

/** What hands do, and what they hold: it stands upright on the right, and nothing may pass the face. */
const hands = {
  chop: { ...foreshortened, hand: [at(0, -34, -26), at(-4, -2, 70), at(-10, 6, 94)] },
  slash: { hand: [at(6, -28, -40), at(4, 0, 76), at(-12, 6, 140)] },
  slam: { ...foreshortened, hand: [at(0, -30, -30), at(-14, 2, 84), at(-14, 4, 88), { turn: 60 }] },
  cleave: {
    ...foreshortened,
    hand: [at(-2, -34, -16), at(-10, 2, 76), at(-14, 8, 94)],
    handBack: [at(40, -30), at(38, 2), at(34, 8)],
  },
  thrust: { ...foreshortened, hand: [at(-40, -2, 70), at(-26, -8, 84), at(-22, -8, 86), { turn: 40 }] },
  reap: { ...foreshortened, hand: [at(10, -26, 10), at(-4, 4, 100), at(-26, 6, 165), { turn: 90 }] },
  upswing: { ...foreshortened, hand: [at(-14, 8, 120), at(0, -12, 50), at(4, -34, 4), { y: -26 }] },
  heave: { hand: [at(0, 12, 130), at(8, -26, 10), at(4, 0, 76)] },
  bonk: { hand: [at(0, -24, -34), at(4, -8, 66), at(0, -18, 14), at(2, -4, 50)] },
  command: { ...foreshortened, hand: [at(0, -44, -26), at(-8, -14, 58), at(-6, -14, 62), at(-8, -12, 58)] },
  hammer: {
    hand: [at(6, -26, 16), at(-8, 8, 62), at(4, -16, 20), at(-8, 8, 62)],
    mount: [pass, { scaleY: 0.88 }, { scaleY: 1 }, { scaleY: 0.9 }],
  },
  pinch: {
    hand: [at(0, -10), at(16, -8, 56), at(2, -16, 10)],
    weapon: [{ scaleX: 1.5 }, { scaleX: 1.5 }, { scaleX: 0.5 }, { scaleX: 0.6 }],
  },
  grow: { weapon: [{ scaleY: 0.6 }, { scaleY: 1.05 }, { scaleY: 1.1 }] },

  brandish: { hand: [at(0, 6, -8), at(-2, -28, 10), at(-2, -24, 8)], weapon: [sized(0.85), sized(1.2)] },
  tap: { hand: [at(0, -32), at(0, 9), at(0, 5)] },
  raise: { hand: [at(0, 8), at(6, -34, 6), at(6, -38, 6), at(4, -30)] },
  toast: { hand: [at(0, 6), at(8, -28, 6), at(14, -22, 56), at(4, -8, 8)] },
  pour: { hand: [at(4, -14, -10), at(-6, -20, 100), at(-4, -12, 116), { turn: 40 }] },
  pray: { handBack: [at(26, -6), at(26, -8), at(26, -8), at(20, -4)] },
  orbit: { hand: [at(-2, 14, 50), at(10, -16, 10), at(4, -44, -40), at(0, -20, -20)] },
  dangle: { hand: [at(6, -20, -50), at(14, -8, 50), at(8, 0, 80), { turn: -16 }] },

  /** Of what hovers over a hand. */
  spin: {
    weapon: [
      sized(0.8, { turn: -40 }),
      sized(1.25, at(0, 0, 90)),
      { turn: 210 },
      { turn: 320 },
      { turn: 360 },
    ],
  },
  swell: { weapon: [sized(0.6), sized(1.45, at(8, -8)), sized(1.35, at(10, -8))] },
  turnOver: {
    weapon: [
      sized(1, at(0, 4, -30)),
      sized(1.4, at(10, -14, 130)),
      at(10, -12, 180),
      sized(1, at(0, 0, 200)),
      { turn: 360 },
    ],
  },
  weigh: {
    weapon: [at(8, -12, -40), sized(1.4, at(6, 4, 36)), sized(1.35, at(6, 4, -24)), sized(1, { turn: 12 })],
  },
  pop: { weapon: [shaped(1.25, 0.6, { y: 6 }), shaped(0.85, 1.4, { y: -16 }), shaped(-1, 1), { scaleX: 1 }] },
  whirlwind: {
    weapon: [sized(0.8), shaped(1.35, 1.3, at(0, 0, 12)), shaped(1.1, 1.5, at(0, 0, -8)), shaped(1.3, 1.1)],
  },
  read: { weapon: [{ scaleX: 0.2 }, sized(1.25, at(8, -2)), sized(1.2, at(8, -2)), { scaleX: 0.2 }] },
  mash: { weapon: [{ turn: -34 }, sized(1.3, at(0, 3, 34)), at(0, 0, -34), sized(1, at(0, 3, 24))] },
  deal: {
    hand: [at(-4, 0, -20), at(8, -10, 30), at(6, -10, 40)],
    weapon: [{ scaleX: 0.3 }, { scaleX: 1.4 }, { scaleX: 1.3 }, { scaleX: 0.8 }],
  },

  overarm: { hand: [at(5, -36, -16), at(12, -8, 40), at(8, 0, 60)] },
  underarm: { hand: [at(-2, 12, 30), at(12, -20, -10), at(12, -28, -16)] },
  flies: { weapon: [pass, at(0, 0, 0, { alpha: 1 }), at(50, 0, 120, { alpha: 0 }), gone] },
  returns: {
    weapon: [
      pass,
      at(0, 0, 0, { alpha: 1 }),
      at(60, -10, 130, { alpha: 0 }),
      at(44, 12, 270, { alpha: 1 }),
      { turn: 360 },
    ],
  },
  kiss: {
    hand: [at(-4, -12), at(10, -8), at(10, -6)],
    weapon: [sized(0.8), sized(1.1, { alpha: 1, x: 0 }), sized(1.7, { alpha: 0, x: 30 }), gone],
  },
  lay: {
    weapon: [
      sized(0.7, { y: 4 }),
      sized(1.1, at(0, -6, 0, { alpha: 1 })),
      at(40, -18, 90, { alpha: 0 }),
      gone,
    ],
  },
  launch: {
    hand: [at(0, 8, 6), at(0, -6, -8), at(-12, 2, -18)],
    weapon: [{ x: -4 }, { alpha: 1, x: 0 }, { alpha: 0, x: 70 }, gone],
  },

  draw: {
    hand: [at(8, -8), at(10, -9), at(9, -8, 12)],
    handBack: [at(36, -8), at(4, -9), at(-8, -8)],
    arrow: [{ alpha: 1 }, { alpha: 1, x: 0 }, { alpha: 0, x: 60 }, { alpha: 0, x: 0 }],
  },
  shoot: { hand: [at(5, -8), at(6, -8), at(-4, -8, -22)], handBack: [at(16, -5)] },
  snipe: { hand: [at(2, -8), at(2, -8), at(-8, -12, -12), at(0, -6)] },
  twirl: { hand: [at(6, -6), at(8, -8), at(16, -14, -110), at(12, -6, -260), { turn: -360 }] },

  jab: {
    hand: [at(-10, 5, -12), sized(1.2, at(14, -9, 70)), sized(1, at(-10, -6))],
    handBack: [at(8, -6), at(-4, -5), sized(1.2, at(58, -10, 62)), sized(1, at(4, -8))],
  },
  uppercut: {
    hand: [at(2, 40, 70), sized(1.25, at(20, -4, 30)), at(16, -12, 10)],
    handBack: [at(0, 8), at(0, 30), at(0, 30)],
  },
  smash: {
    hand: [at(-18, -30), at(4, 30), at(4, 32), at(0, 20)],
    handBack: [at(18, -30), at(-4, 30), at(-4, 32), at(0, 20)],
  },
  drum: {
    hand: [at(0, -8), at(9, 22, -8), at(0, -4), at(9, 22, -8)],
    handBack: [at(-9, 22, 8), at(0, -8), at(-9, 22, 8), at(0, -4)],
    mount: [{ scaleY: 0.88 }, { scaleY: 1.04 }, { scaleY: 0.88 }, { scaleY: 1.04 }],
  },
  strum: {
    hand: [at(0, -6, -12), at(0, -2, 12), at(0, -4, -8), { turn: 8 }],
    handBack: [at(44, -22), at(58, 10), at(48, -18), at(56, 8)],
  },
  bash: { handBack: [at(-4, -2), sized(1.3, at(34, -6)), sized(1.3, at(36, -6)), sized(1, at(6, 0))] },
} satisfies Record<string, Move>

/** What the rest of a figure does. */
const bodies = {
  lean: { figure: [at(-3, 0, -8), at(7, 0, 10), at(7, 0, 8)] },
  lunge: {
    figure: [at(-6, 0, -7), at(13, 0, 9), at(14, 0, 8)],
    foot: [pass, { x: 7 }],
    footBack: [pass, { x: -8 }],
  },
  charge: {
    figure: [at(-14, 0, -8), at(12, 0, 14), at(13, 0, 13)],
    head: [{ turn: 8 }, at(3, 0, 20), at(3, 0, 16)],
  },
  stride: { figure: [at(-4, 0), at(8, 0, -4), at(10, 0, -8)], foot: [at(0, -8), at(8, 0), at(8, 0)] },
  stamp: { figure: [{ scaleY: 1.08 }, shaped(1.1, 0.86), sized(1)], foot: [{ y: -12 }, { y: 0 }] },
  recoil: { figure: [{ turn: 3 }, at(0, 0), at(-9, 0, -12), { x: -4 }] },
  blownBack: {
    figure: [{ turn: 4 }, at(0, 0), at(-16, -10, -14), at(-8, 0, 4)],
    crown: [pass, { y: 0 }, at(0, -16, -14), at(0, 0)],
  },
  scurry: {
    figure: [{ turn: 8 }, { turn: 10 }, { turn: 10 }, { turn: 6 }],
    foot: [at(8, -5), at(-8, 0), at(8, -5), at(-8, 0)],
    footBack: [at(-8, 0), at(8, -5), at(-8, 0), at(8, -5)],
  },
  /** It turns by a tooth at a time, around its own middle. */
  treadmill: {
    cape: [at(-16, -5, 36), at(-27, -19, 72), at(-27, -37, 108), at(-16, -51, 144), at(0, -56, 180)],
  },
  dance: {
    figure: [at(-4, 0, -12), at(6, 0, 12), at(0, 0, -8), { turn: 6 }],
    foot: [{ y: 0 }, { y: -10 }, { y: 0 }, { y: -6 }],
    footBack: [{ y: -10 }, { y: 0 }, { y: -8 }, { y: 0 }],
  },
  swagger: {
    figure: [{ turn: 6 }, at(4, 0, -9), at(4, 0, -11), { turn: -9 }],
    head: [pass, { turn: 8 }, { turn: 10 }],
  },
  bow: { body: [{ turn: -6 }, { turn: 18 }, { turn: 20 }], handBack: [pass, at(-12, -12), at(-14, -14)] },

  leap: {
    figure: [shaped(0.94, 1.1, { y: -28 }), shaped(1.14, 0.86, { y: 0 }), sized(1)],
    shadow: [sized(0.7), sized(1.1)],
  },
  hop: {
    figure: [shaped(1.12, 0.8), shaped(0.94, 1.12, { y: -18 }), { y: -20 }, shaped(1.08, 0.9, { y: 0 })],
    shadow: [pass, sized(0.8), sized(0.8), sized(1)],
  },
  pounce: { figure: [shaped(1.1, 0.82, { x: -8 }), sized(1, at(12, -14, 10)), at(13, 0)] },
  whirl: { figure: [{ scaleX: -1 }, { scaleX: 1 }, at(4, 0, 6)] },
  pirouette: { figure: [{ y: -6 }, { scaleX: 1, y: -10 }, { scaleX: -1 }, { scaleX: 1, y: 0 }] },
  rise: {
    figure: [{ scaleY: 0.9 }, { scaleY: 1.06, y: -13 }, { y: -15 }, { scaleY: 1, y: -6 }],
    shadow: [pass, sized(0.8)],
  },
  swoop: { figure: [at(-10, -14, -12), at(12, 4, 14), at(12, -4, 4)] },
  rear: { figure: [at(-4, 0, -24), at(4, 0, 7), at(4, 0, 4)] },
  slide: { body: [{ turn: -12 }, at(8, 0, 30), at(12, 0, 26), at(6, 0, 8)] },

  rock: { figure: [at(-4, 0, -16), at(5, 0, 16), at(0, 0, -10), { turn: 6 }] },
  sway: { figure: [{ turn: -9 }, { turn: 9 }, { turn: -6 }, { turn: 4 }] },
  loom: { figure: [sized(0.88), sized(1.16), sized(1.14), sized(1.04)] },
  squash: { figure: [shaped(1.14, 0.82), shaped(0.92, 1.12), shaped(1.05, 0.95)] },
  /** As on a screen that loses its picture. */
  glitch: {
    figure: [
      shaped(1.3, 0.55, { x: -8 }),
      shaped(0.7, 1.45, at(6, -8)),
      shaped(1.25, 0.65, at(-6, 0)),
      sized(1, { x: 4 }),
    ],
    cape: [{ y: -10 }, { y: 6 }, { y: -10 }],
  },
  pendulum: { figure: [at(-9, 0, -26), at(9, 0, 26), at(6, 0, 18), { turn: -14 }] },
  fade: { head: [{ alpha: 0.6 }, { alpha: 1 }], cape: [{ alpha: 0.6 }, { alpha: 1 }] },
  laugh: {
    body: [{ scaleY: 0.92 }, { scaleY: 1.08 }, { scaleY: 0.95 }, { scaleY: 1.05 }],
    head: [{ turn: -10 }],
  },

  /** No wider, or it hides who stands beside. */
  unfurl: { cape: [{ scaleX: 0.7 }, shaped(1.08, 1.2), { scaleX: 1.12 }] },
  flap: { cape: [{ scaleX: 0.7, turn: 6 }, { scaleX: 1.2, turn: -6 }, { scaleX: 0.75 }, { scaleX: 1.1 }] },
  lash: { tail: [{ turn: 26 }, { turn: -34 }, { turn: -20 }, { turn: 12 }] },

  breathe: {
    head: [sized(1.05, at(-3, 0, -16)), sized(1, at(4, 0, 8)), { turn: 5 }, { turn: 7 }],
    flame: [
      { alpha: 0 },
      sized(0.6, { alpha: 1, x: 0 }),
      sized(1.3, { alpha: 1, x: 8 }),
      { alpha: 0, x: 30 },
    ],
  },
  roar: { head: [sized(0.92, { turn: -8 }), sized(1.2, { turn: 4 }), sized(1.18), sized(1)] },
  nod: { head: [{ turn: -9 }, { turn: 10 }, { turn: -5 }, { turn: 6 }] },
  tick: { head: [{ turn: -12 }, { turn: 12 }, { turn: 12 }, { turn: -12 }] },
  cock: { head: [{ turn: 14 }, { turn: 14 }, { turn: -12 }, { turn: -6 }] },
  peck: { body: [{ turn: -12 }, { turn: 22 }, { turn: 2 }, { turn: 10 }] },
  jackInTheBox: { head: [{ y: 4 }, at(0, -18, -12), at(0, -20, 12), at(0, 0)] },
  /** What shines behind a head. */
  radiate: {
    cape: [sized(0.7), sized(1.45), sized(1.5), sized(1.1)],
    glow: [sized(0.8, { alpha: 0.4 }), sized(1.3, { alpha: 1 }), { alpha: 0.7 }, { alpha: 0 }],
  },
  gleam: { glow: [{ alpha: 0.3 }, sized(1.1, { alpha: 0.8 }), { alpha: 0.5 }, { alpha: 0 }] },
} satisfies Record<string, Move>

const moves = { ...hands, ...bodies }

export type MoveName = keyof typeof moves

/** All these moves at once. */
export const attack = (names: readonly MoveName[]): Movement => ({
  ...inTime(
    560,
    BEATS,
    names.map(name => moves[name]),
  ),
  labels: [{ at: HIT, name: 'event_pve_attack' }],
})
