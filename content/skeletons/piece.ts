import type { SkeletonSource } from '../../tools/skeletons/source'
import { boxOf } from '../art/fitted'
import { hero } from './hero'
import type { HeroLook } from './heroes'
import { atRest } from './standing'

/** In points. Who is taller comes out smaller, or his hat would hide the feet of who stands behind him on a full board. */
const TALLEST = 110

/** A hero's figure as it moves: on boards, and wherever else he lives. */
export function piece(look: HeroLook): SkeletonSource {
  const figure = hero(look)
  const height = -boxOf(atRest(figure.parts, 'figure')).y
  return { ...figure, size: Math.min(1, TALLEST / height) }
}
