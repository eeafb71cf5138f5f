import { NetCommon } from '@/common/net/NetCommon'
import { clock } from '@/engine/clock'
import { followCalendar } from '@/utils/localDay'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { ServerTimeControl } from './ServerTimeControl'
import { TimeDoClockControl } from './TimeDoClockControl'

/**
 * Stays the same until the device's clock is set, or the device sleeps: some count only the time in which they are awake.
 */
const clockSetting = (): number => clock.date() - clock.now()
let knownSetting = 0

/** The server has told its time, in UTC seconds: all that goes by its clock starts from there. */
export function setServerTime(seconds: number): void {
  NetCommon.serverUTCTime = seconds
  knownSetting = clockSetting()
  ServerTimeControl.getInstance().updateLocalTime(seconds * 1000)
  ZeroTimeRefreshControl.getInstance().caculateAndUpdateTime()
  WeeklyTimeRefreshControl.getInstance().caculateAndUpdateTime()
  TimeDoClockControl.getInstance().updateNowAndStart()
}

/** The server has told when its day has begun, in UTC seconds: ours begin with it. */
export function followServerDay(midnight: number): void {
  if (followCalendar(midnight * 1000)) setServerTime(ServerTimeControl.getInstance().serverUtcTime / 1000)
}

/** A message takes its time, and tells whole seconds. */
const TOLERANCE = 5
/** Countdowns may be wrong by so many seconds. */
const MOST_WRONG = 60

/**
 * The same for a player who is in the game: a midnight that the correction jumps over is still told. Gives whether the
 * device's clock was to blame: somebody has set it, countdowns have run with it, and many may have ended before their time.
 */
export function correctServerTime(seconds: number): boolean {
  const ahead = ServerTimeControl.getInstance().serverUtcTime / 1000 - seconds
  const setAhead = (clockSetting() - knownSetting) / 1000
  if (Math.abs(ahead) < TOLERANCE) return false
  ServerTimeControl.getInstance().updateLocalTime(seconds * 1000)
  ZeroTimeRefreshControl.getInstance().tellIfOver()
  WeeklyTimeRefreshControl.getInstance().tellIfOver()
  setServerTime(seconds)
  return Math.min(ahead, setAhead) > MOST_WRONG || Math.max(ahead, setAhead) < -MOST_WRONG
}
