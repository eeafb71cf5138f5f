import type { Point } from '@/engine/Point'
import type { VOGuide } from '../vos/VOGuide'

/** Runs one step. Its class names the `types` that it is for, and its file `HandlerGuide….ts` is found by itself. */
export interface IHandlerGuide {
  /** Milliseconds after which a step that hasn't taken hold gives way. */
  readonly patience: number
  /** A tap on the mask may complete the step. */
  readonly m_isTouchable: boolean
  /** Again and again, until the step takes hold. */
  onStart(): void
  /** Again and again from then on: the target may move, or go. */
  follow(): void
  onEnd(): void
  onComplete(): void
  guideNext(): void
  playTransition(finished: () => void, end?: Point, start?: Point): void
  getVOGuide(): VOGuide
  setVOGuide(step: VOGuide): void
  towerMixFinish?(): void
}
