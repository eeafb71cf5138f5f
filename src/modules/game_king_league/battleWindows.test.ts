import { expect, test } from 'vitest'
import { KingsLeagueTableData } from '@/staticdata/leagues'
import { battleWindows } from './battleWindows'

const may = (day: number, hour: number): number => new Date(2026, 4, day, hour).getTime() / 1000

test.each([
  { limits: { limitDay: 1, limitHour: 1 }, days: [7, 8, 9], hours: [10, 22] },
  { limits: { limitDay: 1 }, days: [7, 8, 9], hours: [0, 24] },
  { limits: { limitHour: 1 }, days: [5, 6, 7, 8, 9, 10], hours: [10, 22] },
])('a league with $limits is played on $days', ({ limits, days, hours }) => {
  const times = {
    beginTime: may(5, 12),
    endTime: may(10, 12),
    beginDay: 3,
    endDay: 1,
    beginHour: 10,
    endHour: 22,
  }
  const row = Object.assign(new KingsLeagueTableData(), times, limits)
  expect(battleWindows(row)).toEqual(days.map(day => hours.map(hour => may(day, hour))))
})
