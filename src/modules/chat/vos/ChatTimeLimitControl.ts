import { serverSeconds } from '@/common/time/serverClock'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { intervalSetting } from '../chatKinds'

/** Keeps two lines of a channel some seconds apart. */
export class ChatTimeLimitControl {
  static readonly getInstance = single(() => new ChatTimeLimitControl())

  private readonly lastTimes = new Map<number, number>()

  intervalOf(channel: number): number {
    return setting(intervalSetting(channel))
  }

  /** Whether it is too early. If not, the next line waits from now on. */
  checkIsTimeLimit(channel: number): boolean {
    const now = serverSeconds()
    if (now - (this.lastTimes.get(channel) ?? 0) < this.intervalOf(channel)) return true
    this.lastTimes.set(channel, now)
    return false
  }
}
