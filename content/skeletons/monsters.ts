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
  /** Drawn on the body, where that has none. */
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

const DARK = '#3d2433'

/** Wide eyes under angry brows, and a mouth turned down. */
function cross(apart: number, y: number, size: number, mouth: number): string {
  const [inner, outer] = [apart - size * 0.9, apart + size * 0.9]
  const brow = line(`M${inner} ${y - size * 0.5}L${outer} ${y - size * 1.3}`, size * 0.5, DARK)
  const white = `<circle cx="${apart}" cy="${y}" r="${size}" fill="#fff"/>`
  const pupils = [1 - apart, 1 + apart].map(x => dot(x, y + 1, size / 2, DARK)).join('')
  return both(white + brow) + pupils + line(`M-4 ${mouth + 3}Q0 ${mouth - 1} 4 ${mouth + 3}`, 2.2, DARK)
}

export const monsters = {
  mushroom: {
    id: 201,
    gait: 'walk',
    body: { icon: 'mushroom', joint: [16, 28.5], size: 52 },
    face: () => cross(7, -18, 5.5, -10),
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
      painted('M-36-4L-31 2 19-53 12-59z', '#8a5a35') +
      painted('M3-57L32-75 27-42 17-51z', '#dfe3f2') +
      both(painted('M16-41C22-45 29-46 37-45 36-33 28-24 18-19z', '#c01c48')) +
      dot(-28, -7, 7.5, '#e2304c'),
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
    body: { icon: 'bat', joint: [18, 19], size: 78, strokes: [[13, 43]], turn: 40, dye: purple },
    wings: [
      { icon: 'bat', joint: [20.5, 15], size: 78, strokes: [[7, 12]], turn: 40, dye: purple },
      { icon: 'bat', joint: [14.5, 21], size: 78, strokes: [[0, 6]], turn: 40, dye: purple },
    ],
  },
  pumpkin: {
    id: 207,
    gait: 'hop',
    body: { icon: 'jack-o-lantern', joint: [16, 30], size: 52 },
    behind: () =>
      both(painted('M6-36C14-48 36-44 36-22S20 2 10-2z', '#e0562a')) +
      painted('M-9-34C-4-44-8-52-16-58L-4-64C4-56 6-46 9-34z', '#4f8a3a') +
      line('M4-44C14-58 26-60 28-52 28-46 20-46 21-52', 4, '#6fae4a'),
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
  octopus: {
    id: 212,
    gait: 'float',
    body: { icon: 'octopus', joint: [16, 32], size: 64, strokes: [[0, 30]] },
    face: () => cross(8.5, -27, 7, -18),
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
    feet: '#8a5a2a',
  },
} satisfies Record<string, MonsterLook>
