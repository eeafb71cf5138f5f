import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import { DAY_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'

/** Sets a named countdown, and gives its name. */
export function countdownTo(name: string, utc: number): string {
  GameCDControl.getInstance().update(name, secondsUntil(utc))
  return name
}

/** Offers count down in hours, minutes and seconds; what lasts for days does it in words. */
export const asClock = (seconds: number): string =>
  seconds > 2 * DAY_SECONDS ? TimeUtils.formater6(seconds) : TimeUtils.formater2(seconds)
