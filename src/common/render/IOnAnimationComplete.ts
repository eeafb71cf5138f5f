import type { AnimationSprite } from './AnimationSprite'

/** Hears when an animation has played to its end. */
export interface IOnAnimationComplete {
  onAnimationComplete(animation: AnimationSprite): void
}
