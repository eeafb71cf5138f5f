import type { Cutout } from '../art/cutout'
import { both, dot, line, painted } from './limbs'

/** How it gets along: on two feet, in leaps, crawling, with tiny quick steps, hovering, on wings. */
export type Gait = 'walk' | 'hop' | 'crawl' | 'scuttle' | 'float' | 'fly'

export interface MonsterLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  gait: Gait
  /** Held where it touches the ground, or would. */
  body: Cutout
  /** What stands out behind the body, seen from the same point. */
  behind?: () => string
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
    body: { icon: 'smiling-face-with-horns', joint: [16, 29.5], size: 46 },
    behind: () =>
      both(painted('M6-38C14-42 18-48 18-58 27-50 28-38 20-28z', '#5b2a9c')) +
      line('M-12-6C-26 2-37-10-31-26', 4.5, '#5b2a9c') +
      painted('M-32-46L-21-25-30-28-41-24z', '#5b2a9c'),
    feet: '#5b2a9c',
  },
  goblin: {
    id: 203,
    gait: 'walk',
    body: { icon: 'goblin', joint: [15, 29.5], size: 48 },
    behind: () =>
      painted('M-25 2L-28-46H-24L-21 2z', '#8a5a35') +
      painted('M-34-44L-27-68-18-46-26-50z', '#dfe3f2') +
      dot(-23, -18, 7, '#e2304c'),
    feet: '#a01c38',
  },
  ogre: {
    id: 204,
    gait: 'walk',
    body: { icon: 'ogre', joint: [16, 28], size: 64 },
    behind: () =>
      both(painted('M12-44C28-44 36-54 30-72 50-62 50-36 26-28z', '#f4c46a') + dot(35, -14, 11, '#a01c38')),
    feet: '#3c1a6e',
  },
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
  pumpkin: {
    id: 207,
    gait: 'hop',
    body: { icon: 'jack-o-lantern', joint: [16, 30], size: 52 },
    behind: () =>
      line('M0-40C-2-54 8-62 16-56 22-50 14-46 12-51', 5, '#4f8a3a') +
      painted('M-2-42C-10-56-26-58-32-50-26-40-12-36-2-42z', '#6fae4a'),
  },
  skull: {
    id: 208,
    gait: 'hop',
    body: { icon: 'skull', joint: [16, 30], size: 46 },
    behind: () =>
      both(
        line('M-26-4L26-36', 6, '#d8cfe8') +
          [-27, 27]
            .map(x => dot(x, x / -1.6 - 25, 4.5, '#d8cfe8') + dot(x * 1.1, x / -1.6 - 17, 4.5, '#d8cfe8'))
            .join(''),
      ),
  },
  snail: { id: 209, gait: 'crawl', body: { icon: 'snail', joint: [16, 30], size: 62, flip: true } },
  beetle: { id: 210, gait: 'scuttle', body: { icon: 'lady-beetle', joint: [16, 29], size: 50 } },
  invader: { id: 211, gait: 'scuttle', body: { icon: 'alien-monster', joint: [16, 27], size: 56 } },
  octopus: { id: 212, gait: 'float', body: { icon: 'octopus', joint: [16, 32], size: 64 } },
  moneybag: {
    id: 213,
    gait: 'walk',
    body: { icon: 'money-bag', joint: [16, 29.5], size: 54 },
    feet: '#8a5a2a',
  },
} satisfies Record<string, MonsterLook>
