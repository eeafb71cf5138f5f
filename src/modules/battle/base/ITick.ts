/** What takes part in the battle's tick. */
export interface ITick {
  refresh(elapsedMs: number): void
}
