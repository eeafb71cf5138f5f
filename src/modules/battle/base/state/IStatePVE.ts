import type { ITick } from '../ITick'

/** A phase of the battle. */
export interface IStatePVE extends ITick {
  timeLeft: number
  enter(): void
  exit(): void
}
