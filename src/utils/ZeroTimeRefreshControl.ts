import { startOfDay } from './localDay'
import { RollOver } from './RollOver'
import { single } from './single'

/** Tells when a new day has begun: daily counts begin again, daily data is asked for anew. */
export class ZeroTimeRefreshControl extends RollOver<'ZERO_TIME_REFRESH'> {
  static readonly getInstance = single(() => new ZeroTimeRefreshControl())

  constructor() {
    super('ZERO_TIME_REFRESH', '零点')
  }

  protected nextAfter(now: number): number {
    return startOfDay(now, 1)
  }
}
