import type { IStatePVE } from './IStatePVE'

/** A phase of the battle. It is made once and serves every battle; it may have a timer, which ends with it. */
export class AbsStatePVE implements IStatePVE {
  /** Battle milliseconds until `onTimer`; endless while no timer runs. */
  timeLeft = Number.POSITIVE_INFINITY

  enter(): void {}

  refresh(elapsedMs: number): void {
    this.timeLeft -= elapsedMs
    if (this.timeLeft > 0) return
    this.removeTimer()
    this.onTimer()
  }

  exit(): void {
    this.removeTimer()
  }

  removeTimer(): void {
    this.timeLeft = Number.POSITIVE_INFINITY
  }

  protected onTimer(): void {}
}
