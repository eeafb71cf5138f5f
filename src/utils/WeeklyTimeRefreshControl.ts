/*
 * Supplies `RollOver` with the next Monday midnight, counted from the server time it passes in.
 */
import { dateAt, startOfDay } from './localDay'
import { RollOver } from './RollOver'
import { single } from './single'

/** Tells when a new week has begun, at Monday's midnight. */
export class WeeklyTimeRefreshControl extends RollOver<'WEEKLY_TIME_REFRESH'> {
  static readonly getInstance = single(() => new WeeklyTimeRefreshControl())

  constructor() {
    super('WEEKLY_TIME_REFRESH', '周')
  }

  protected nextAfter(now: number): number {
    // `getDay` gives 0 for Sunday; the shift makes Monday 0 and Sunday 6. Sunday thus looks 1 day
    // ahead and Monday 7, never 0.
    const daysSinceMonday = (dateAt(now).getDay() + 6) % 7
    return startOfDay(now, 7 - daysSinceMonday)
  }
}
