import { Dispatcher } from '@/engine/Dispatcher'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ServerTimeControl } from './ServerTimeControl'

const SECOND = 1000

/**
 * Alarms by the server's clock, every day at the same time. After `addClockDo(8, 30, 0)` the event
 * `getKey(8, 30, 0)` comes at half past eight. `updateNowAndStart` sets the clock going.
 */
export class TimeDoClockControl extends Dispatcher implements ITween {
  static readonly getInstance = single(() => new TimeDoClockControl())
  static readonly CLOCK = 'CLOCK'

  /** Seconds of the day. */
  private readonly m_clockVec = new Set<number>()
  private m_time = 0
  private m_interval = 0
  private m_start = false

  constructor() {
    super()
    TweenControl.getInstance().addTweenSpecal(this)
  }

  addClockDo(hour: number, minute: number, second: number): void {
    this.m_clockVec.add(TimeUtils.getSecond(hour, minute, second))
  }

  getKey(hour: number, minute: number, second: number): string {
    return TimeDoClockControl.CLOCK + TimeUtils.getSecond(hour, minute, second)
  }

  updateNowAndStart(): void {
    const server = ServerTimeControl.getInstance()
    this.m_time = TimeUtils.getSecond(server.getHours(), server.getMinute(), server.getSecond())
    // What had gathered while the page slept is in that already.
    this.m_interval = 0
    this.m_start = true
  }

  /** One second a tick at most: after a long gap the alarms that were missed follow each other. */
  refresh(delta: number): void {
    if (!this.m_start) return
    this.m_interval += delta
    if (this.m_interval <= SECOND) return
    this.m_interval -= SECOND
    this.m_time = (this.m_time + 1) % DAY_SECONDS
    if (this.m_clockVec.has(this.m_time)) this.event(TimeDoClockControl.CLOCK + this.m_time, this.m_time)
  }
}
