import { clock } from '../clock'
import { frameLoop } from '../FrameLoop'

/** It never goes back, not even for whoever takes it next: timers that are armed already come in their time. */
let now = 1000

/** Takes clock and date into a test's hand: time stands still until the test lets it pass. */
export class TestTime {
  /** The date can begin anywhere, in UTC milliseconds. */
  constructor(date = Date.now()) {
    const start = date - now
    clock.now = () => now
    clock.date = () => start + now
  }

  /** Lets time pass without a frame. */
  skip(ms: number): void {
    now += ms
  }

  /** Lets time pass in frames of so many milliseconds, the last one shorter if need be. */
  pass(ms: number, frame = 20): void {
    for (let left = ms; left > 0; left -= frame) {
      now += Math.min(left, frame)
      frameLoop.step()
    }
  }
}
