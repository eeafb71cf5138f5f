import type { Ease } from '../../src/engine/ease'
import type { AnimationEntry, Channel } from '../../src/engine/skeletonFormat'

/**
 * A skeleton as it is written: parts of a figure, each a joint with a drawing around it. Lengths are points, y
 * grows downwards, and the figure's feet or the effect's middle stand at 0, 0.
 */
export interface SkeletonSource {
  /** How much larger everything comes out than it is written. */
  size?: number
  /** How far drawings reach from their joints at most; 130 unless given. */
  reach?: number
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
  /** How much larger it is shown than drawn: soft light needs no fine picture. */
  scale?: number
  /** Drawn around the joint; a part without a drawing only carries others. */
  svg?: string
  alpha?: number
}

/** What a part does, where it differs from rest: places and turns are added, scales multiplied. */
export type Stance = Partial<Record<Channel | 'alpha', number>>

export interface Movement {
  length: number
  /** Where it begins again when it plays endlessly, so that an entrance is seen once. */
  again?: number
  /**
   * What the parts do at certain moments, and how they come there. A part that is left out passes through. All
   * begin and end at rest, but for what is said of those very moments.
   */
  steps?: Readonly<Record<number, Step>>
  /** What goes to and fro all the time. */
  sways?: Record<string, Partial<Record<Channel | 'alpha', Sway>>>
  labels?: AnimationEntry['labels']
}

export interface Step {
  ease?: Ease
  [part: string]: Stance | Ease | undefined
}

/** `late` is the share of a turn by which the part comes behind others, `times` how often it turns. */
export type Sway = readonly [from: number, to: number, late?: number, times?: number]
