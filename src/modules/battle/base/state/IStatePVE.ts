import type { ITick } from '../ITick'

/** A phase of the battle. */
export interface IStatePVE extends ITick {
  enter(): void
  exit(): void
}
