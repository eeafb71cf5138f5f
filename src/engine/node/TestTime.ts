import { clock } from '../clock'
import { frameLoop } from '../FrameLoop'

/** Takes clock and date into a test's hand: time stands still until the test lets it pass. */
export class TestTime {
  private time = 1000

  /** The date can begin anywhere, in UTC milliseconds. */
  constructor(date = Date.now()) {
    const start = date - this.time
    clock.now = () => this.time
    clock.date = () => start + this.time
  }

  /** Lets time pass in frames of so many milliseconds, the last one shorter if need be. */
  pass(ms: number, frame = 20): void {
    for (let left = ms; left > 0; left -= frame) {
      this.time += Math.min(left, frame)
      frameLoop.step()
    }
  }
}
