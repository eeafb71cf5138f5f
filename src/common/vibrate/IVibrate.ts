/** What can be shaken: it adds these offsets to its place. */
export interface Vibratable {
  vibrateX: number
  vibrateY: number
}

/** One shake under way. */
export interface IVibrate {
  readonly vibratable: Vibratable
  refresh(delta: number): void
  /** Ends it: the shaken thing is back in its place. */
  complete(): void
}
