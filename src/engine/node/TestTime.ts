import { clock } from '../clock'
import { frameLoop } from '../FrameLoop'

/** Takes the clock into a test's hand: time stands still until the test lets it pass. */
export class TestTime {
  private time = 1000

  constructor() {
    clock.now = () => this.time
  }

  /** Lets time pass in frames of so many milliseconds, the last one shorter if need be. */
  pass(ms: number, frame = 20): void {
    for (let left = ms; left > 0; left -= frame) {
      this.time += Math.min(left, frame)
      frameLoop.step()
    }
  }
}
