/** An object that the frame tick drives. */
export interface ITween {
  /** Moves on by the milliseconds since the last tick, which are scaled where the object's set is scaled. */
  refresh(delta: number): void
}
