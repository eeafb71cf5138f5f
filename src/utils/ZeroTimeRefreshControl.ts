import { startOfDay } from './localDay'
import { RollOver } from './RollOver'
import { single } from './single'

/** Tells when a new day has begun: daily counts begin again, daily data is asked for anew. */
export class ZeroTimeRefreshControl extends RollOver {
  static readonly getInstance = single(() => new ZeroTimeRefreshControl())
  static readonly ZERO_TIME_REFRESH = 'ZERO_TIME_REFRESH'

  constructor() {
    super(ZeroTimeRefreshControl.ZERO_TIME_REFRESH, '零点')
  }

  protected nextAfter(now: number): number {
    return startOfDay(now, 1)
  }
}
