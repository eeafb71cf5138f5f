import type { Movement, SkeletonSource } from '../../tools/skeletons/source'
import { hero } from './hero'
import type { HeroLook } from './heroes'
import { born, idle, skill } from './heroMoves'
import { monsterMoves, smoke } from './monster'
import { gaits } from './monsterMoves'

/** A hero's figure, larger, that lives and dies as monsters do. */
export function boss(look: HeroLook): SkeletonSource {
  const figure = hero(look)
  return {
    ...figure,
    size: 1.35,
    parts: { ...figure.parts, ...smoke(42, 80) },
    animations: {
      ...monsterMoves,
      monster_move: march,
      monster_idle: idle,
      monster_born: born,
      monster_skill: skill,
    },
  }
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
