import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { DateUtils } from '@/utils/DateUtils'
import { DAY_SECONDS } from '@/utils/localDay'
import { type Hours, isWithin } from './hours'
import { hoursOf } from './modes'

const PERMANENT_GROUP = 1

const twoDigits = (hours: Hours): string[] => hours.map(hour => String(hour).padStart(2, '0'))

export const isOpenNow = (activity: VOActivityInfo): boolean =>
  isWithin(hoursOf(activity), ServerTimeControl.getInstance().getHours())

/** If it isn't, the player is told the hours. */
export function checkOpenNow(activity: VOActivityInfo): boolean {
  if (isOpenNow(activity)) return true
  hint('random_arena_not_open_time', ...twoDigits(hoursOf(activity)!))
  return false
}

export function hoursText(activity: VOActivityInfo): string {
  const hours = hoursOf(activity)
  return hours ? word('activity_preview_item_time_text1', ...twoDigits(hours)) : word('UI_describe_146')
}

export const dateText = (seconds: number): string =>
  DateUtils.formater(
    seconds * 1000,
    PageGlobals.isForeignGame() ? DateUtils.DATE_FORMAT_9 : DateUtils.DATE_FORMAT_8,
  )

/** An end is the midnight after its last day. */
export function datesBetween(begin: number, end: number): string {
  const [first, last] = [dateText(begin), dateText(end - 1)]
  return first === last ? first : `${first} - ${last}`
}

export function datesText({ m_activityTableData, m_beginTime, m_lastTime, endTime }: VOActivityInfo): string {
  if (m_activityTableData.group === PERMANENT_GROUP) return word('random_arena_activity_forever')
  const dates = m_lastTime < DAY_SECONDS ? dateText(m_beginTime) : datesBetween(m_beginTime, endTime)
  return word('random_arena_time_activity', dates)
}
