import { clock } from '@/engine/clock'
import { Round } from '@/engine/Round'
import { report } from '@/engine/report'
import { timer } from '@/engine/Timer'
import type { ITween } from './ITween'

const TICK = 33

/**
 * The frame tick. Every 33 ms it hands the time that has really passed to three sets of objects, each in order
 * of joining: the special set always gets it as it is; the no-stop set gets it scaled by the speed; the
 * stoppable set too, but not while the game is paused. After a long gap, as when the page was hidden, one tick
 * brings the whole gap, and the objects catch up from it.
 */
export class TweenControl {
  private static instance: TweenControl | undefined

  private readonly _tweenSpecialDic = new Round<ITween>()
  private readonly _tweenNoStopDic = new Round<ITween>()
  private readonly _tweenDic = new Round<ITween>()
  private _isStop = false
  private _speed = 1
  private _lastEnterFrameTime = clock.date()

  static getInstance(): TweenControl {
    TweenControl.instance ??= new TweenControl()
    return TweenControl.instance
  }

  constructor() {
    timer.loop(TICK, this, this.onFrameHandler)
  }

  addTweenSpecal(tween: ITween | null | undefined): void {
    if (tween) this._tweenSpecialDic.join(tween)
  }

  removeTweenSpecail(tween: ITween | null | undefined): void {
    if (tween) this._tweenSpecialDic.leave(tween)
  }

  addNoStopTween(tween: ITween | null | undefined): void {
    if (tween) this._tweenNoStopDic.join(tween)
  }

  removeNoStopTween(tween: ITween | null | undefined): void {
    if (tween) this._tweenNoStopDic.leave(tween)
  }

  addTween(tween: ITween | null | undefined): void {
    if (tween) this._tweenDic.join(tween)
  }

  removeTween(tween: ITween | null | undefined): void {
    if (tween) this._tweenDic.leave(tween)
  }

  get isStop(): boolean {
    return this._isStop
  }

  stop(): void {
    this._isStop = true
  }

  resume(): void {
    this._isStop = false
  }

  get speed(): number {
    return this._speed
  }

  speedChange(factor: number): void {
    this._speed = factor
  }

  private onFrameHandler(): void {
    // The device's clock goes on while the device sleeps, but its owner may also set it back.
    const now = clock.date()
    const passed = now - this._lastEnterFrameTime
    this._lastEnterFrameTime = now
    const delta = passed > 0 ? passed : timer.delta

    refreshAll(this._tweenSpecialDic, delta)
    const gameTime = delta * this._speed
    refreshAll(this._tweenNoStopDic, gameTime)
    if (!this._isStop) refreshAll(this._tweenDic, gameTime)
  }
}

/** Those that leave meanwhile are passed over; those that join take part from the next tick on. */
function refreshAll(set: Round<ITween>, delta: number): void {
  const { list } = set
  for (let at = 0; at < list.length; at++) {
    const tween = list[at]
    if (!set.has(tween)) continue
    try {
      tween.refresh(delta)
    } catch (error) {
      report.error('tick', error)
    }
  }
}
