import type { Ease } from '../../src/engine/ease'
import type { AnimationEntry, Channel } from '../../src/engine/skeletonFormat'

/**
 * A skeleton as it is written: parts of a figure, each a joint with a drawing around it. Lengths are points, y
 * grows downwards, and the figure's feet or the effect's middle stand at 0, 0.
 */
export interface SkeletonSource {
  /** Back to front. */
  parts: Record<string, Part>
  /** Named places: the part that carries them, and where they lie seen from its joint. */
  points?: Record<string, readonly [part: string, x: number, y: number]>
  animations: Record<string, Movement>
}

export interface Part {
  /** The part that carries this one; none: the ground does. */
  on?: string
  /** The joint, seen from the carrier's. */
  x?: number
  y?: number
  turn?: number
  /** Drawn around the joint; a part without a drawing only carries others. */
  svg?: string
  alpha?: number
}

/** What a part does, where it differs from rest: places and turns are added, scales multiplied. */
export type Stance = Partial<Record<Channel | 'alpha', number>>

export interface Movement {
  length: number
  /**
   * Stances by rising time: when each is reached, what the parts do then, how they come there. A part that a
   * stance leaves out passes through it. All parts begin and end at rest, but for stances at those very moments.
   */
  steps?: readonly (readonly [at: number, parts: Record<string, Stance>, ease?: Ease])[]
  /** What goes to and fro all the time. */
  sways?: Record<string, Partial<Record<Channel | 'alpha', Sway>>>
  labels?: AnimationEntry['labels']
}

/** `late` is the share of a turn by which the part comes behind others, `times` how often it turns. */
export type Sway = readonly [from: number, to: number, late?: number, times?: number]
