import type { IVibrate, Vibratable } from './IVibrate'
import type { IVibrateCompleteHandler } from './IVibrateCompleteHandler'
import type { VOVibrate } from './VOVibrate'

/** A shake: cycles that each wait for a moment, then swing less and less. */
export abstract class AbsVibrate implements IVibrate {
  vibrateCompleteHandler: IVibrateCompleteHandler | undefined
  vibratable!: Vibratable
  /** Milliseconds to wait at the start of every cycle. */
  delayTime = 0

  /** Where the target stood. */
  protected orgX = 0
  protected orgY = 0
  protected _voVibrate!: VOVibrate
  /** Milliseconds in which the swing shrinks to its `scales`-th part. */
  protected intervalCordinate = 0
  protected shakeCount = 0
  /** In the current cycle, in milliseconds. */
  protected timepassed = 0

  set target(target: Vibratable) {
    this.vibratable = target
    this.orgX = target.vibrateX
    this.orgY = target.vibrateY
  }

  set voVibrate(voVibrate: VOVibrate) {
    this._voVibrate = voVibrate
    this.intervalCordinate = 4 * voVibrate.interval
    this.shakeCount = voVibrate.count
  }

  abstract refresh(delta: number): void

  complete(): void {
    this.moveTo(0, 0)
    this.vibrateCompleteHandler?.onVibrateComplete(this)
  }

  /** Moves the target away from where it stood. */
  protected moveTo(x: number, y: number): void {
    this.vibratable.vibrateX = this.orgX + x
    this.vibratable.vibrateY = this.orgY + y
  }
}
