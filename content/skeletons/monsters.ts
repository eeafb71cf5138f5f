import type { Cutout } from '../art/cutout'
import { moved } from '../art/strokes'
import { both, dot, line, painted } from './limbs'
import { bodies, EMBER, frown, glare } from './monsterBodies'

/** How it gets along: on two feet, in leaps, crawling, with tiny quick steps, hovering, on wings. */
export type Gait = 'walk' | 'hop' | 'crawl' | 'scuttle' | 'float' | 'fly'

export interface MonsterLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  gait: Gait
  /** Held where it touches the ground, or would. */
  body: Cutout | { paint: () => string; size: number }
  /** What stands out behind the body, seen from the same point. */
  behind?: () => string
  /** Drawn on the body, over its own face if it has one. */
  face?: () => string
  /** Colour of its feet, where it has such. */
  feet?: string
  /** The wing on its right side and the one on its left, held at the shoulder. */
  wings?: readonly [Cutout, Cutout]
}

/** On sand its own brown would be lost. */
const purple: Cutout['dye'] = {
  strokes: [
    [0, 24],
    [36, 41],
  ],
  colour: '#6a3fb0',
}

export const monsters = {
  mushroom: {
    id: 201,
    gait: 'walk',
    body: { icon: 'mushroom', joint: [16, 28.5], size: 52 },
    face: () => glare(8, -18, 6) + frown(-9),
    feet: '#d98f86',
  },
  imp: {
    id: 202,
    gait: 'walk',
    body: { paint: bodies.imp, size: 46 },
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
      painted('M-36-4L-31 2 19-53 12-59z', '#8a5a35') +
      painted('M3-57L32-75 27-42 17-51z', '#dfe3f2') +
      both(painted('M16-41C22-45 29-46 37-45 36-33 28-24 18-19z', '#c01c48')) +
      dot(-28, -7, 7.5, '#e2304c'),
    face: () => moved(glare(7.5, -29, 7.5), 1.2, 0),
    feet: '#a01c38',
  },
  ogre: {
    id: 204,
    gait: 'walk',
    body: { icon: 'ogre', joint: [16, 28], size: 64 },
    behind: () =>
      both(painted('M12-44C28-44 36-54 30-72 50-62 50-36 26-28z', '#f4c46a') + dot(35, -14, 11, '#a01c38')),
    face: () => glare(10.7, -27, 8.5),
    feet: '#3c1a6e',
  },
  ghost: { id: 205, gait: 'float', body: { paint: bodies.ghost, size: 54 } },
  bat: {
    id: 206,
    gait: 'fly',
    body: { paint: bodies.bat, size: 56 },
    wings: [
      { icon: 'bat', joint: [20.5, 15], size: 94, strokes: [[7, 12]], turn: 40, dye: purple },
      { icon: 'bat', joint: [14.5, 21], size: 94, strokes: [[0, 6]], turn: 40, dye: purple },
    ],
  },
  pumpkin: {
    id: 207,
    gait: 'hop',
    body: { paint: bodies.pumpkin, size: 52 },
    behind: () =>
      both(painted('M6-36C14-48 36-44 36-22S20 2 10-2z', '#e0562a')) +
      painted('M-9-34C-4-44-8-52-16-58L-4-64C4-56 6-46 9-34z', '#4f8a3a') +
      line('M4-44C14-58 26-60 28-52 28-46 20-46 21-52', 4, '#6fae4a'),
  },
  skull: {
    id: 208,
    gait: 'hop',
    body: { icon: 'skull', joint: [16, 30], size: 46 },
    // Bones are as pale as snow and sand: a hood sets them off.
    behind: () =>
      painted('M-25 0C-31-30-20-50 0-55 20-50 31-30 25 0z', '#4d3a7a') +
      both(
        line('M-26-4L26-36', 6, '#d8cfe8') +
          [-27, 27]
            .map(x => dot(x, x / -1.6 - 25, 4.5, '#d8cfe8') + dot(x * 1.1, x / -1.6 - 17, 4.5, '#d8cfe8'))
            .join(''),
      ),
    face: () => both(dot(9.3, -20, 3.8, EMBER)),
  },
  snail: { id: 209, gait: 'crawl', body: { paint: bodies.snail, size: 62 } },
  beetle: { id: 210, gait: 'scuttle', body: { paint: bodies.beetle, size: 54 } },
  invader: { id: 211, gait: 'scuttle', body: { paint: bodies.invader, size: 52 } },
  octopus: {
    id: 212,
    gait: 'float',
    body: {
      icon: 'octopus',
      joint: [16, 32],
      size: 64,
      strokes: [[0, 30]],
      dye: { strokes: [[0, 30]], colour: '#3f6ae0' },
    },
    face: () => glare(9.5, -27, 8) + frown(-17),
  },
  moneybag: {
    id: 213,
    gait: 'walk',
    body: { icon: 'money-bag', joint: [16, 29.5], size: 54 },
    behind: () =>
      painted(
        'M-6-38C-8-46-20-48-18-57-12-61-8-58-6-55-6-64 6-64 6-55 8-58 12-61 18-57 20-48 8-46 6-38z',
        '#e8922a',
      ) + both(line('M4-38C14-42 24-40 28-32', 4, '#8a5a2a') + dot(29, -30, 7, '#ffd23e')),
    face: () => glare(7, -27, 5.5),
    feet: '#8a5a2a',
  },
} satisfies Record<string, MonsterLook>
