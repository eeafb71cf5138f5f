import type { Movement, SkeletonSource } from '../../tools/skeletons/source'
import type { BossLook } from './bosses'
import { hero } from './hero'
import { monsterMoves, smoke } from './monster'
import { gaits } from './monsterMoves'

/** Put together as a hero is, but larger, and it lives and dies as monsters do. */
export function boss(look: BossLook): SkeletonSource {
  const figure = hero(look)
  return {
    ...figure,
    size: 1.35,
    parts: { ...figure.parts, ...smoke(42, 100) },
    points: { ...figure.points, point_blood: ['figure', 0, -look.height] },
    animations: {
      ...monsterMoves,
      monster_move: look.mount ? ride : march,
      monster_idle: figure.animations.tower_idle,
      monster_born: figure.animations.tower_building,
      monster_skill: figure.animations.tower_skill,
    },
  }
}

/** It rocks with all that is on it. */
const ride: Movement = {
  length: 1100,
  sways: {
    figure: { turn: [-5, 5], y: [0, -5, 0, 2] },
    head: { turn: [5, -5, 0.15] },
    hand: { y: [-4, 3, 0.2] },
    handBack: { y: [3, -4, 0.2] },
    shadow: { scaleX: [1, 0.94, 0, 2] },
  },
}

/** The arms swing against the heavy steps. */
const march: Movement = {
  ...gaits.walk,
  length: 640,
  sways: {
    hand: { x: [-7, 5], y: [-3, 2, 0, 2] },
    handBack: { x: [7, -5], y: [-3, 2, 0, 2] },
    head: { turn: [-4, 4, 0.4] },
    cape: { turn: [-6, 6, 0.3] },
  },
}
