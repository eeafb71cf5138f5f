import { NetCommon } from '@/common/net/NetCommon'
import { followCalendar } from '@/utils/localDay'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { ServerTimeControl } from './ServerTimeControl'
import { TimeDoClockControl } from './TimeDoClockControl'

/** The server has told its time, in UTC seconds: all that goes by its clock starts from there. */
export function setServerTime(seconds: number): void {
  NetCommon.serverUTCTime = seconds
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

/** The same for a player who is in the game: a midnight that the correction jumps over is still told. */
export function correctServerTime(seconds: number): void {
  if (Math.abs(ServerTimeControl.getInstance().serverUtcTime / 1000 - seconds) < TOLERANCE) return
  ServerTimeControl.getInstance().updateLocalTime(seconds * 1000)
  ZeroTimeRefreshControl.getInstance().tellIfOver()
  WeeklyTimeRefreshControl.getInstance().tellIfOver()
  setServerTime(seconds)
}
