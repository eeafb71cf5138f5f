import { secondsUntil, untilMidnight } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { isAllDay } from '@/modules/playassemble/hours'
import { KingsLeagueSeasonLevelTableData, type KingsLeagueTableData } from '@/staticdata/leagues'
import { HOUR_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'

const NUMERALS = ['', 'I', 'II', 'III', 'IV', 'V']

/** A level without a row is shown as the first. */
export const levelRow = (level: number): KingsLeagueSeasonLevelTableData =>
  KingsLeagueSeasonLevelTableData.getData(level) ?? KingsLeagueSeasonLevelTableData.getData(1)!

export function danName(level: number): string {
  const { danNameStr, danNameNum } = levelRow(level)
  return `${word(danNameStr)} ${NUMERALS[danNameNum]}`.trim()
}

export const datesOf = ({ beginTime, endTime }: KingsLeagueTableData): string =>
  word('kings_league_txt_league_time', TimeUtils.formater14(beginTime), TimeUtils.formater14(endTime))

export const isLastDay = ({ endTime }: KingsLeagueTableData): boolean =>
  untilMidnight() >= secondsUntil(endTime)

/** On the last day matches end earlier, since the league is settled that night. */
const lastHours = ({ endTime, endHour, settleHour }: KingsLeagueTableData): string =>
  secondsUntil(endTime - settleHour * HOUR_SECONDS)
    ? word('kings_league_last_hours', endHour - settleHour)
    : word('kings_league_played')

export function hoursOf(row: KingsLeagueTableData): string {
  if (isLastDay(row)) return lastHours(row)
  const { beginHour, endHour } = row
  if (isAllDay(beginHour, endHour)) return word('UI_describe_146')
  return word('kings_league_txt_battle_time', `${beginHour}:00`, `${endHour}:00`)
}

/** The same where there is little room. */
export function shortHoursOf(row: KingsLeagueTableData): string {
  const { beginHour, endHour } = row
  return isLastDay(row) || isAllDay(beginHour, endHour)
    ? hoursOf(row)
    : word('kings_league_txt_time_date', beginHour, endHour)
}
