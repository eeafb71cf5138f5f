import { Dispatcher } from '@/engine/Dispatcher'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { single } from '@/utils/single'
import { VOTime } from './VOTime'

const SECOND = 1000

/** Counts seconds upwards, by name. Listen to a name with `on`: the handler gets the record at every second. */
export class GameTimeControl extends Dispatcher implements ITween {
  static readonly getInstance = single(() => new GameTimeControl())

  private readonly _timeDic = new Map<string, VOTime>()

  /** Sets a count, tells its listeners, and lets it go on from there. */
  update(key: string, seconds: number): void {
    const time = this.getVOTime(key)
    time.continueSecond = seconds
    this.event(key, time)
  }

  getVOTime(key: string): VOTime {
    let time = this._timeDic.get(key)
    if (!time) {
      time = new VOTime(key)
      this._timeDic.set(key, time)
    }
    return time
  }

  /** -1 for a name that nobody counts. */
  getContinueSecond(key: string): number {
    return this._timeDic.get(key)?.continueSecond ?? -1
  }

  refresh(delta: number): void {
    for (const time of this._timeDic.values()) {
      time.interval += delta
      while (time.interval > SECOND) {
        time.interval -= SECOND
        time.continueSecond++
        this.event(time.timeType, time)
      }
    }
  }
}
