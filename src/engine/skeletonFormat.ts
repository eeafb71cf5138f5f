import type { Ease } from './ease'

/**
 * The file of a skeleton. Its pictures stand on one page, a PNG of the same name beside it. Lengths are points
 * and y grows downwards; angles are degrees, clockwise; times are milliseconds. The origin is where a figure's
 * feet stand, or an effect's middle.
 */
export interface SkeletonFile {
  /** Pixels of the page for each point. */
  scale: number
  /** Parents before their children. */
  bones: readonly BoneEntry[]
  /** The pictures that the bones carry, back to front. */
  slots: readonly SlotEntry[]
  /** Places that go with a bone: where shots leave, where effects hang. */
  points: Readonly<Record<string, PointEntry>>
  /** The first one plays where an unknown one is asked for. */
  animations: Readonly<Record<string, AnimationEntry>>
}

export interface BoneEntry {
  name: string
  /** Index of the bone that carries this one; none: the skeleton's origin does. */
  parent?: number
  /** Place of the joint on the parent, at rest. */
  x: number
  y: number
  turn?: number
  scale?: number
}

export interface SlotEntry {
  name: string
  /** Index of the bone. */
  bone: number
  /** The picture on the page, in pixels. */
  box: readonly [x: number, y: number, width: number, height: number]
  /** Where its left upper corner stands, seen from the joint. */
  x: number
  y: number
  /** Unless an animation says otherwise; 1 if absent. */
  alpha?: number
}

export interface PointEntry {
  bone: number
  x: number
  y: number
}

export interface AnimationEntry {
  length: number
  /** The moment at which it begins again when it plays endlessly; its beginning if absent. */
  again?: number
  /** What moves, by the names of the bones: places and turns add to those at rest, scales multiply them. */
  bones?: Readonly<Record<string, Partial<Record<Channel, Timeline>>>>
  /** Opacity by the names of the slots. */
  alphas?: Readonly<Record<string, Timeline>>
  /** Moments that the game wants to hear of, by rising time. */
  labels?: readonly { readonly at: number; readonly name: string }[]
}

export type Channel = 'x' | 'y' | 'turn' | 'scaleX' | 'scaleY'

/** Values at rising times. The ease is how the value comes to this key from the one before; smooth if absent. */
export type Timeline = readonly (readonly [at: number, value: number, ease?: Ease])[]
