import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { outside } from '../seams/outside'

/**
 * The battle's ticker: it hands the time of the frame tick on, at the battle's speed and not during a pause.
 * `BattleLoop` is one of its members; the others only show things.
 */
export class PveTweenControl implements ITick {
  static readonly getInstance = single(() => new PveTweenControl())

  private _isStop = false
  private _speed = 1
  private readonly _tweenDic = new Set<ITick>()
  private readonly _tweenNoStopDic = new Set<ITick>()

  get isStop(): boolean {
    return this._isStop
  }

  get speed(): number {
    return this._speed
  }

  reset(): void {
    this.clear()
    outside.joinFrameTick(this)
  }

  addTween(member: ITick | undefined): void {
    if (member) this._tweenDic.add(member)
  }

  removeTween(member: ITick | undefined): void {
    if (member) this._tweenDic.delete(member)
  }

  /** For what goes on during a pause, at the frame tick's own speed. */
  addNoStopTween(member: ITick | undefined): void {
    if (member) this._tweenNoStopDic.add(member)
  }

  removeNoStopTween(member: ITick | undefined): void {
    if (member) this._tweenNoStopDic.delete(member)
  }

  pause(): void {
    this._isStop = true
  }

  resume(): void {
    this._isStop = false
  }

  speedChange(speed: number): void {
    this._speed = speed
  }

  refresh(elapsedMs: number): void {
    for (const member of this._tweenNoStopDic) member.refresh(elapsedMs)
    if (this._isStop) return
    for (const member of this._tweenDic) member.refresh(elapsedMs * this._speed)
  }

  destroy(): void {
    this.clear()
    outside.leaveFrameTick(this)
  }

  private clear(): void {
    this._tweenDic.clear()
    this._tweenNoStopDic.clear()
    this._isStop = false
  }
}
