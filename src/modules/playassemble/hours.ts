import { Enum_ACTIVITY_TYPE as Kind } from '@/modules/protocol/data/enum/activity'
import type { ActivityTableData } from '@/staticdata/activities'
import type { CooprationActivityTableData } from '@/staticdata/matches'

/** From the first hour of the day up to, but without, the second. Where they are absent, a mode is open all day. */
export type Hours = readonly [opens: number, closes: number]

/** Each kind of activity keeps them in other columns. The server reads them here too. */
export function dailyHours(row: ActivityTableData): Hours | undefined {
  switch (row.type) {
    case Kind.ACTIVITY_TYPE_RANDOMARENA:
      return row.param8 ? [row.param6, row.param7] : undefined
    case Kind.ACTIVITY_TYPE_MIRRORARENA:
    case Kind.ACTIVITY_TYPE_LIMITCHALLENGE:
      return row.param4 ? [row.param2, row.param3] : undefined
    case Kind.ACTIVITY_TYPE_TOTAL_WIN:
    case Kind.ACTIVITY_TYPE_HUNTINGMATCH:
      return row.param3 ? [row.param1, row.param2] : undefined
    default:
      return undefined
  }
}

export const cooperationHours = (row: CooprationActivityTableData | undefined): Hours | undefined =>
  row?.isopen ? [row.startime, row.endtime] : undefined

export const isAllDay = (opens: number, closes: number): boolean => !opens && closes === 24

export const isWithin = (hours: Hours | undefined, hour: number): boolean =>
  !hours || (hour >= hours[0] && hour < hours[1])
