import { clock } from '@/engine/clock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'

/** Whoever looks away for less finds things as they were. */
const AWAY_MS = 120_000
/** A phone that wakes up needs a moment to find its network. */
const WAKING_MS = 1000
/** At midnight not all players ask in the same second. */
const SPREAD_MS = 20_000

/**
 * Tells when the server's answers may be old: the player comes back after minutes, or a new day has begun.
 * CLOCK_ENDED tells that a countdown ran out before the player's eyes.
 */
export class Aging extends Dispatcher<'OLD' | 'CLOCK_ENDED'> implements ITween {
  static readonly getInstance = single(() => new Aging())

  constructor() {
    super()
    ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', this, () =>
      this.tellIn(clock.random() * SPREAD_MS),
    )
    TweenControl.getInstance().addTweenSpecal(this)
  }

  /** No frame runs while the page is hidden. Midnight was told before, and who comes back after it needn't wait. */
  refresh(passed: number): void {
    if (passed >= AWAY_MS) this.tellIn(WAKING_MS)
  }

  private tellIn(ms: number): void {
    timer.once(ms, this, this.event, ['OLD'])
  }
}
