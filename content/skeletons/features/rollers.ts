/*
 * Rolls round things along, turning the body over a shadow that stays still.
 */
import { thing } from '../../art/cutout'
import type { Skeletons } from '../all'
import { once } from '../effects'
import { shadow } from '../limbs'

/**
 * One full turn at even speed ends as it began, so repeats join smoothly. Shadow and height follow
 * `size`.
 */
const rolling = (drawing: string, size: number) => () =>
  once(
    { shadow: { svg: shadow(size * 0.8) }, body: { y: -size * 0.42, svg: thing(drawing, size) } },
    { length: 500, steps: { 0: { body: { turn: 0 } }, 500: { ease: 'linear', body: { turn: -360 } } } },
  )

export default {
  boulderRoller: rolling('rock', 60),
  ingotRoller: rolling('coin', 50),
  snowballRoller: rolling('snowflake', 54),
} satisfies Skeletons
