import { AbsVibrate } from './AbsVibrate'

/** By turns to the left, right, up and down. */
const DIRECTIONS = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const

/** Swings in another direction with every tick. */
export class VibrateClockWise extends AbsVibrate {
  /** Steps taken. */
  private index = 0

  refresh(delta: number): void {
    this.timepassed += delta
    if (this.timepassed < this.delayTime) return
    this.index++
    const passed = this.timepassed - this.delayTime
    const { scales, xMove, yMove, time } = this._voVibrate
    const swing = scales ** (passed / this.intervalCordinate)
    const [x, y] = DIRECTIONS[this.index % 4]
    this.moveTo(x * xMove * swing, y * yMove * swing)
    if (passed < time) return
    this.shakeCount--
    if (this.shakeCount > 0) this.timepassed = 0
    else this.complete()
  }
}
