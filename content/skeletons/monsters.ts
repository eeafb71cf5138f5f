import type { Cutout } from '../art/cutout'

/** How it gets along: on two feet, in leaps, crawling, with tiny quick steps, hovering, on wings. */
export type Gait = 'walk' | 'hop' | 'crawl' | 'scuttle' | 'float' | 'fly'

export interface MonsterLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  gait: Gait
  /** Held where it touches the ground, or would. */
  body: Cutout
  /** Colour of its feet, where it has such. */
  feet?: string
  /** The wing on its right side and the one on its left, held at the shoulder. */
  wings?: readonly [Cutout, Cutout]
}

export const monsters = {
  mushroom: {
    id: 201,
    gait: 'walk',
    body: { icon: 'mushroom', joint: [16, 28.5], size: 52 },
    feet: '#d98f86',
  },
  imp: {
    id: 202,
    gait: 'walk',
    body: { icon: 'smiling-face-with-horns', joint: [16, 29.5], size: 48 },
    feet: '#5b2a9c',
  },
  goblin: { id: 203, gait: 'walk', body: { icon: 'goblin', joint: [15, 29.5], size: 48 }, feet: '#a01c38' },
  ogre: { id: 204, gait: 'walk', body: { icon: 'ogre', joint: [16, 28], size: 58 }, feet: '#3c1a6e' },
  ghost: { id: 205, gait: 'float', body: { icon: 'ghost', joint: [16, 33], size: 52 } },
  bat: {
    id: 206,
    gait: 'fly',
    body: { icon: 'bat', joint: [18, 19], size: 64, strokes: [[13, 47]], turn: 40 },
    wings: [
      { icon: 'bat', joint: [20.5, 15], size: 64, strokes: [[7, 12]], turn: 40 },
      { icon: 'bat', joint: [14.5, 21], size: 64, strokes: [[0, 6]], turn: 40 },
    ],
  },
  pumpkin: { id: 207, gait: 'hop', body: { icon: 'jack-o-lantern', joint: [16, 30], size: 52 } },
  skull: { id: 208, gait: 'hop', body: { icon: 'skull', joint: [16, 30], size: 48 } },
  snail: { id: 209, gait: 'crawl', body: { icon: 'snail', joint: [16, 30], size: 52, flip: true } },
  beetle: { id: 210, gait: 'scuttle', body: { icon: 'lady-beetle', joint: [16, 29], size: 50 } },
  invader: { id: 211, gait: 'scuttle', body: { icon: 'alien-monster', joint: [16, 27], size: 56 } },
  octopus: { id: 212, gait: 'float', body: { icon: 'octopus', joint: [16, 32], size: 54 } },
  moneybag: {
    id: 213,
    gait: 'walk',
    body: { icon: 'money-bag', joint: [16, 29.5], size: 54 },
    feet: '#8a5a2a',
  },
} satisfies Record<string, MonsterLook>
