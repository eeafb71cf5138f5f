import type { Part, SkeletonSource } from '../../tools/skeletons/source'
import { cutout } from '../art/cutout'
import { boxOf } from '../art/fitted'
import { moved } from '../art/strokes'
import { boot, glow, puff, shadow } from './limbs'
import { born, die, ends, freeze, gaits, hit, idle, ram, sing, strikes } from './monsterMoves'
import type { MonsterLook } from './monsters'
import { atRest } from './standing'

/** Off the ground, in points. */
const HEIGHT = { walk: 5, run: 5, stamp: 5, hop: 0, crawl: 0, scuttle: 0, float: 8, fly: 34 }

/** The figure of a monster: one body, perhaps on feet or wings. It looks at the player or to the right. */
export function monster({ gait, body, size, feet, wings }: MonsterLook): SkeletonSource {
  const height = HEIGHT[gait]
  const foot = feet && boot(feet)
  const middle = size * (gait === 'fly' ? 0 : 0.45)
  const parts: Record<string, Part> = {
    ground: {},
    shadow: { svg: shadow(size * 0.72) },
    figure: {},
    glow: { on: 'figure', y: -height - middle, ...soft(glow('#ff5a4a'), 3), alpha: 0 },
    wingBack: { on: 'body', x: -5, y: -3, svg: wings && cutout(wings[1]) },
    wing: { on: 'body', x: 5, y: -3, svg: wings && cutout(wings[0]) },
    footBack: { on: 'figure', x: -9, y: -2, svg: foot },
    foot: { on: 'figure', x: 9, y: -2, svg: foot },
    body: { on: 'figure', y: -height, svg: body() },
    ...smoke(height + middle, size * 1.25),
  }
  return {
    parts,
    points: {
      point_floor: ['shadow', 0, 0],
      point_beattack: ['body', 0, -middle],
      point_attack: ['body', size * 0.4, -middle],
      point_blood: ['figure', 0, -height - middle - size * 0.45 - 8],
      point_side: ['ground', sideOf(parts), 0],
    },
    animations: {
      monster_move: gaits[gait],
      ...monsterMoves,
      monster_die: ends[gait] ?? die,
      monster_skill: strikes[gait] ?? ram,
      // Wings never rest.
      ...(wings && { monster_idle: gaits[gait] }),
    },
  }
}

/** As it walks, it leans so far over. */
const LEANS = 4

/** How far it reaches from its middle, to whichever side it looks. */
function sideOf(parts: SkeletonSource['parts']): number {
  const { x, width } = boxOf(atRest(parts, 'figure'))
  return Math.ceil(Math.max(-x, x + width)) + LEANS
}

export const monsterMoves = {
  monster_idle: idle,
  monster_born: born,
  monster_die: die,
  monster_hit: hit,
  monster_freeze: freeze,
  monster_sing: sing,
}

/** What befalls a monster: a block of ice around it, and the smoke in which it comes and goes. */
export const smoke = (height: number, size: number): Record<string, Part> => ({
  ice: {
    on: 'figure',
    y: -height,
    ...soft(cutout({ icon: 'ice', joint: [16, 16], size }), 1.5),
    alpha: 0,
  },
  puff: { y: -height, ...soft(puff(), 1.5), alpha: 0 },
})

/** Kept so many times smaller than it is shown: what has no sharp edges needs few pixels. */
const soft = (svg: string, scale: number): Part => ({ scale, svg: moved(svg, 0, 0, 1 / scale) })
