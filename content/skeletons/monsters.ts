import type { Cutout } from '../art/cutout'
import { bodies } from './monsterBodies'

/** How it gets along: on two feet, hastily, heavily, in leaps, crawling, with tiny quick steps, hovering, on wings. */
export type Gait = 'walk' | 'run' | 'stamp' | 'hop' | 'crawl' | 'scuttle' | 'float' | 'fly'

export interface MonsterLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  gait: Gait
  body: () => string
  /** About as high as it is. */
  size: number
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
  mushroom: { id: 201, gait: 'walk', body: bodies.mushroom, size: 54, feet: '#d98f86' },
  imp: { id: 202, gait: 'run', body: bodies.imp, size: 50, feet: '#5b2a9c' },
  goblin: { id: 203, gait: 'walk', body: bodies.goblin, size: 56, feet: '#a01c38' },
  ogre: { id: 204, gait: 'stamp', body: bodies.ogre, size: 62, feet: '#3c1a6e' },
  ghost: { id: 205, gait: 'float', body: bodies.ghost, size: 54 },
  bat: {
    id: 206,
    gait: 'fly',
    body: bodies.bat,
    size: 56,
    wings: [
      { icon: 'bat', joint: [20.5, 15], size: 94, strokes: [[7, 12]], turn: 40, dye: purple },
      { icon: 'bat', joint: [14.5, 21], size: 94, strokes: [[0, 6]], turn: 40, dye: purple },
    ],
  },
  pumpkin: { id: 207, gait: 'hop', body: bodies.pumpkin, size: 62 },
  skull: { id: 208, gait: 'hop', body: bodies.skull, size: 50 },
  snail: { id: 209, gait: 'crawl', body: bodies.snail, size: 62 },
  beetle: { id: 210, gait: 'scuttle', body: bodies.beetle, size: 54 },
  invader: { id: 211, gait: 'scuttle', body: bodies.invader, size: 58 },
  octopus: { id: 212, gait: 'float', body: bodies.octopus, size: 58 },
  moneybag: { id: 213, gait: 'run', body: bodies.moneybag, size: 56, feet: '#8a5a2a' },
} satisfies Record<string, MonsterLook>
