import type { KingsLeagueTableData } from '@/staticdata/leagues'
import { DAY_SECONDS, onDay } from '@/utils/localDay'

/** UTC seconds. */
export type BattleWindow = readonly [begin: number, end: number]

/** When a league's matches are played: once on each of its days, by the local calendar. The server asks this too. */
export function battleWindows(row: KingsLeagueTableData): BattleWindow[] {
  const { beginTime, endTime, limitDay, limitHour } = row
  const first = limitDay ? endTime - row.beginDay * DAY_SECONDS : beginTime
  const last = limitDay ? endTime - row.endDay * DAY_SECONDS : endTime
  const at = (day: number, hour: number): number => onDay(first * 1000, day, hour) / 1000
  const windows: BattleWindow[] = []
  for (let day = 0; at(day, 0) <= last; day++)
    windows.push([at(day, limitHour ? row.beginHour : 0), at(day, limitHour ? row.endHour : 24)])
  return windows
}

export const isWithin = (windows: readonly BattleWindow[], time: number): boolean =>
  windows.some(([begin, end]) => begin <= time && time < end)
