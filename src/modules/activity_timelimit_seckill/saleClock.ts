import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import { TimeUtils } from '@/utils/TimeUtils'

/** Sets a named countdown, and gives its name. */
export function countdownTo(name: string, utc: number): string {
  GameCDControl.getInstance().update(name, secondsUntil(utc))
  return name
}

/** Offers count down in hours, minutes and seconds. */
export const asClock = (seconds: number): string => TimeUtils.formater2(seconds)
