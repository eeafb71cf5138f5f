import { secondsUntil } from '@/common/time/serverClock'
import { setting } from '@/modules/utils/setting'
import { today } from '../cooperation/coopDay'

/** A video would add a bonus to the next win. */
export function isEncouragementLeft(): boolean {
  const { encourageNum, encourageDayNum, encourageTime } = today()
  const restEnds = encourageTime + setting('information_encourage_cd_time')
  return (
    !encourageNum &&
    encourageDayNum < setting('information_encourage_day_max_num') &&
    secondsUntil(restEnds) <= 0
  )
}
