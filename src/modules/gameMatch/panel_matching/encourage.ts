import { secondsUntil } from '@/common/time/serverClock'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { setting } from '@/modules/utils/setting'
import { today } from '../cooperation/coopDay'

/** A video or a ticket would add a bonus to the next win. */
export function canEncourage(): boolean {
  const { encourageNum, encourageDayNum, encourageTime } = today()
  const restEnds = encourageTime + setting('information_encourage_cd_time')
  return (
    !encourageNum &&
    encourageDayNum < setting('information_encourage_day_max_num') &&
    secondsUntil(restEnds) <= 0 &&
    VideoAdControl.getInstance().canReward
  )
}
