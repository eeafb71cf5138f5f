import type { Cutout } from '../art/cutout'

/** Heads, each held where its neck is. Nearly all look at the player; who looks aside looks to the right. */
export const heads = {
  wizard: {
    icon: 'man-mage',
    joint: [16, 20],
    size: 92,
    strokes: [
      [10, 31],
      [33, 49],
      [57, 64],
    ],
  },
  ninja: { icon: 'ninja', joint: [17.2, 17.6], size: 108, strokes: [[44, 64]] },
  elf: {
    icon: 'woman-elf',
    joint: [16, 16],
    size: 104,
    strokes: [
      [26, 33],
      [36, 71],
    ],
  },
  vampire: { icon: 'woman-vampire', joint: [16, 16], size: 104, strokes: [[28, 66]] },
  genie: {
    icon: 'man-genie',
    joint: [16, 18.6],
    size: 104,
    strokes: [
      [17, 23],
      [31, 90],
    ],
  },
  king: { icon: 'prince', joint: [16, 20.4], size: 92, strokes: [[55, 111]] },
  princess: {
    icon: 'princess',
    joint: [16, 20.4],
    size: 92,
    strokes: [
      [0, 0],
      [44, 94],
    ],
  },
  tiger: { icon: 'tiger-face', joint: [16, 28], size: 60 },
  fox: { icon: 'fox', joint: [16, 28.5], size: 62 },
  panda: { icon: 'panda', joint: [16, 28], size: 60 },
  lion: { icon: 'lion', joint: [16, 28], size: 66 },
  frog: { icon: 'frog', joint: [16, 29], size: 58 },
  rabbit: { icon: 'rabbit-face', joint: [16, 29], size: 62 },
  robot: { icon: 'robot', joint: [16, 29.5], size: 58 },
  dragon: { icon: 'dragon-face', joint: [20, 28], size: 66, flip: true },
  /** The whole bird: it hides the body that it is put on. */
  penguin: { icon: 'penguin', joint: [16, 18], size: 100, strokes: [[6, 27]] },
  skull: { icon: 'skull', joint: [16, 29], size: 58 },
  broodQueen: { icon: 'bat', joint: [16, 28], size: 62 },
  ghostCaptain: { icon: 'ghost', joint: [16, 28], size: 62 },
  demonLord: { icon: 'ogre', joint: [16, 28], size: 62 },
  moonWolf: { icon: 'wolf', joint: [16, 28], size: 62 },
  swampHag: { icon: 'goblin', joint: [16, 28], size: 62 },
  madJester: { icon: 'clown-face', joint: [16, 28], size: 62 },
  ironBoar: { icon: 'boar', joint: [16, 28], size: 62 },
  troll: {
    icon: 'troll',
    joint: [16, 18],
    size: 92,
    strokes: [
      [9, 25],
      [31, 31],
      [33, 33],
      [35, 44],
    ],
  },
  stone: { icon: 'moai', joint: [15, 29], size: 58, flip: true },
} satisfies Record<string, Cutout>

export type Head = keyof typeof heads
