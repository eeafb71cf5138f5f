import { Dispatcher } from '@/engine/Dispatcher'
import { Round } from '@/engine/Round'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { single } from '@/utils/single'
import { VOCDTime } from './VOCDTime'

const SECOND = 1000

/**
 * Countdowns by name, in whole seconds. Listen to a countdown's name with `on`: the handler gets the record at
 * every change, down to and including 0. Subscribing delivers nothing: read `getVOCDTime` for the present value.
 */
export class GameCDControl extends Dispatcher implements ITween {
  static readonly getInstance = single(() => new GameCDControl())

  private readonly _cdDic = new Map<string, VOCDTime>()
  private readonly _pauseDic = new Set<string>()
  /** Those that have seconds left. */
  private readonly running = new Round<VOCDTime>()
  /** Milliseconds that have passed, but are not yet taken off the running ones. */
  private waited = 0
  /** So many must pass before any of them loses a second. A player has a hundred of them, and most ticks look at none. */
  private patience = 0

  /** Sets a countdown and tells its listeners. `interval` is the time until its first step. */
  update(key: string, seconds: number, interval = SECOND): void {
    const time = this.getVOCDTime(key)
    this.passTime()
    time.leftSecond = Math.max(0, seconds || 0)
    time.interval = interval
    if (time.leftSecond) this.running.join(time)
    else this.running.leave(time)
    this.event(key, time)
  }

  updateMillisecond(key: string, milliseconds: number): void {
    this.update(key, Math.floor(milliseconds / SECOND), milliseconds % SECOND)
  }

  getVOCDTime(key: string): VOCDTime {
    let time = this._cdDic.get(key)
    if (!time) {
      time = new VOCDTime(key)
      this._cdDic.set(key, time)
    }
    return time
  }

  getLeftSecond(key: string): number {
    return Math.floor(this.getVOCDTime(key).leftSecond)
  }

  /** `updateMillisecond` with this value brings back the same state. */
  getLeftMillisecond(key: string): number {
    this.passTime()
    const { leftSecond, interval } = this.getVOCDTime(key)
    return leftSecond * SECOND + interval
  }

  /** Ends all of them, and tells nobody: they belonged to a player who has left. */
  forget(): void {
    for (const time of this.running.list) {
      time.leftSecond = 0
      this.running.leave(time)
    }
  }

  pauseCd(key: string): void {
    this.passTime()
    this._pauseDic.add(key)
  }

  resumeCd(key: string): void {
    this.passTime()
    this._pauseDic.delete(key)
  }

  /** All take their time before anybody is told: a countdown that a listener starts has not run yet. */
  refresh(delta: number): void {
    this.waited += delta
    if (this.waited < this.patience) return
    this.passTime()
    for (const time of this.running.list) if (!this.isPaused(time)) this.tellSeconds(time)
    this.patience = SECOND
    for (const time of this.running.list)
      if (!this.isPaused(time)) this.patience = Math.min(this.patience, time.interval)
  }

  /** Brings the running ones up to now. The next tick looks at them again. */
  private passTime(): void {
    for (const time of this.running.list) if (!this.isPaused(time)) time.interval -= this.waited
    this.waited = this.patience = 0
  }

  private isPaused({ cdType }: VOCDTime): boolean {
    return this._pauseDic.has(cdType)
  }

  /** Every second that is gone is told, also after a long gap. 0 is told once: listeners act on it. */
  private tellSeconds(time: VOCDTime): void {
    // After a night's sleep there are thousands, for each of hundreds of countdowns: those that nobody hears go by at once.
    if (time.interval <= -SECOND && !this.hasListener(time.cdType)) {
      const unheard = Math.min(Math.floor(-time.interval / SECOND), Math.ceil(time.leftSecond) - 1)
      time.leftSecond -= unheard
      time.interval += unheard * SECOND
    }
    while (time.interval <= 0 && time.leftSecond > 0) {
      time.leftSecond = Math.max(0, time.leftSecond - 1)
      time.interval = time.leftSecond ? time.interval + SECOND : 0
      if (!time.leftSecond) this.running.leave(time)
      this.event(time.cdType, time)
    }
  }
}
