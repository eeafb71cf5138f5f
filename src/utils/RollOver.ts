import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { LogUtils } from './LogUtils'

const SECOND = 1000

/**
 * Tells when a stretch of the calendar is over, by the server's clock; in between it tells "TICK" with the milliseconds
 * left, about once a second. `setServerTime` starts it.
 */
export abstract class RollOver<Over extends string> extends Dispatcher<Over | 'TICK'> implements ITween {
  private m_start = false
  /** When it next rolls over, in UTC milliseconds. */
  private next = 0
  /** Milliseconds since the last "TICK". */
  private m_temp = 0

  constructor(
    private readonly rolledOver: Over,
    private readonly title: string,
  ) {
    super()
    TweenControl.getInstance().addTweenSpecal(this)
  }

  /** The moment after `now` at which the next stretch begins. */
  protected abstract nextAfter(now: number): number

  caculateAndUpdateTime(): void {
    this.next = this.nextAfter(ServerTimeControl.getInstance().serverUtcTime)
    this.m_start = true
    LogUtils.info(`${this.title}刷新设置时间caculateAndUpdateTime`, this.getLeftTime())
  }

  /** Milliseconds until it rolls over. */
  getLeftTime(): number {
    return this.m_start ? this.next - ServerTimeControl.getInstance().serverUtcTime : 0
  }

  refresh(delta: number): void {
    if (!this.m_start) return
    this.m_temp += delta
    if (this.m_temp < SECOND) return
    this.m_temp = 0
    this.tellIfOver()
    this.event('TICK', this.getLeftTime())
  }

  tellIfOver(): void {
    if (!this.m_start || this.getLeftTime() > 0) return
    LogUtils.info(`倒计时为0派发事件${this.rolledOver}`, this.getLeftTime())
    this.caculateAndUpdateTime()
    this.event(this.rolledOver)
  }
}
