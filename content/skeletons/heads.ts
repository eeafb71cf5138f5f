import type { Cutout, Strokes } from '../art/cutout'
import { both, dot, line } from '../art/lit'
import { moved } from '../art/strokes'
import { bossFaces } from './bossFaces'
import { creatureFaces } from './creatureFaces'
import { brows, eye, eyes } from './faceParts'
import type { HeroLook } from './heroes'
import { peopleFaces } from './peopleFaces'

type Paint = (look: HeroLook) => string

export type HeadSource = (Cutout | { paint: Paint }) & {
  /** Drawn over an icon: larger eyes than its own, which are mere dots. */
  over?: string
  /** The strokes of an icon that take the colour of the hands. */
  fur?: Strokes
  /** How high above the neck a hat or crown sits, and how far before it. */
  bare?: number
  brow?: number
}

const painted = <Name extends string>(faces: Readonly<Record<Name, Paint>>) =>
  Object.fromEntries(Object.entries(faces).map(([name, paint]) => [name, { paint }])) as Record<
    Name,
    HeadSource
  >

/**
 * Heads, each held where its neck is. Nearly all look at the player; who looks aside looks to the right. A painted head comes
 * from its list by itself, and needs a line only if a hat or crown may sit on it.
 */
export const heads = {
  ...painted(peopleFaces),
  ...painted(creatureFaces),
  ...painted(bossFaces),
  banana: { paint: creatureFaces.banana, bare: 62 },
  clock: { paint: creatureFaces.clock, bare: 55 },
  duckling: { paint: creatureFaces.duckling, bare: 71, brow: 6 },
  penguin: { paint: creatureFaces.penguin, bare: 66, brow: 3 },
  statue: { paint: creatureFaces.statue, bare: 74 },
  vampire: { paint: peopleFaces.vampire, bare: 50 },
  alien: {
    icon: 'alien',
    joint: [16, 29],
    size: 60,
    over: both(line('M8-47Q12-60 21-64', 3.6, '#3fae5a') + dot(22, -65, 5.5, '#ff5f9e')),
  },
  bear: { icon: 'bear', joint: [16, 28], size: 60, over: eyes(7.6, -22, 4) + brows(8.5, -28.5) },
  cat: { icon: 'cat-face', joint: [16, 28], size: 60, bare: 39, over: eyes(7.6, -17.8, 4) },
  dog: { icon: 'dog-face', joint: [16, 28], size: 62, over: eyes(6.4, -28, 4) },
  dragon: {
    icon: 'dragon-face',
    joint: [20, 28],
    size: 66,
    flip: true,
    bare: 36,
    fur: [
      [24, 37],
      [45, 45],
      [53, 54],
    ],
    over: eye(10, -27.5, 6, '#f0a01f'),
  },
  fox: { icon: 'fox', joint: [16, 28.5], size: 62, over: eyes(7.4, -19.5, 3.8) },
  frog: { icon: 'frog', joint: [16, 29], size: 58 },
  ghost: { icon: 'ghost', joint: [16, 32], size: 86 },
  koala: { icon: 'koala', joint: [16, 27], size: 66, strokes: [[12, 60]], over: eyes(12.3, -21.5, 4.4) },
  /** Without its mane: it has a larger one. */
  lion: {
    icon: 'lion',
    joint: [16, 28],
    size: 66,
    strokes: [
      [0, 12],
      [27, 60],
    ],
    over: eyes(8.3, -27.5, 4.2) + brows(9, -34.5),
  },
  monkey: { icon: 'monkey-face', joint: [16, 27], size: 64, over: eyes(6.4, -24.5, 4) },
  moon: { icon: 'last-quarter-moon-face', joint: [15, 30], size: 72 },
  /** Without its ears: it has larger ones. */
  mouse: { icon: 'mouse-face', joint: [16, 27], size: 80, strokes: [[5, 60]], over: eyes(10, -16.5, 5) },
  ogre: { icon: 'ogre', joint: [16, 28], size: 62 },
  owl: { icon: 'owl', joint: [16, 30.5], size: 86 },
  /** Without its horns: it has larger ones. */
  ox: {
    icon: 'cow-face',
    joint: [16, 29],
    size: 64,
    strokes: [
      [0, 3],
      [11, 60],
    ],
    over: eyes(8.1, -29, 4.2) + brows(9, -36),
  },
  panda: { icon: 'panda', joint: [16, 28], size: 60, bare: 36, over: eyes(7.6, -21.5, 3.8) },
  pig: {
    icon: 'pig-face',
    joint: [16, 28],
    size: 58,
    over: moved(eyes(7.8, -21, 3.8) + brows(8.5, -27), 1.2, 0),
  },
  pumpkin: { icon: 'jack-o-lantern', joint: [16, 29], size: 68 },
  rabbit: { icon: 'rabbit-face', joint: [16, 29], size: 62, over: eyes(6, -20.5, 4) },
  raccoon: { icon: 'raccoon', joint: [16, 27], size: 64, over: eyes(8.1, -15, 4) },
  robot: { icon: 'robot', joint: [16, 29.5], size: 58 },
  screen: { icon: 'television', joint: [16, 28], size: 62 },
  skull: { icon: 'skull', joint: [16, 29], size: 58 },
  sun: { icon: 'sun-with-face', joint: [16, 27], size: 72 },
  tiger: {
    icon: 'tiger-face',
    joint: [16, 28],
    size: 60,
    bare: 33,
    over: eyes(7.5, -23.5, 4) + brows(8.5, -30),
  },
  wolf: { icon: 'wolf', joint: [16, 29], size: 62, over: eyes(7.8, -26, 3.8) + brows(8.5, -32) },
} satisfies Record<string, HeadSource>

export type Head = keyof typeof heads
