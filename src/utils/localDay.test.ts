import { expect, test } from 'vitest'
import { dateAt, followCalendar, startOfDay } from './localDay'

test.each([
  ['Europe/Berlin', '2026-12-27T23:00Z'],
  ['America/Los_Angeles', '2026-12-27T16:00Z'],
  ['Pacific/Auckland', '2026-12-28T08:00Z'],
  ['Asia/Shanghai', '2026-12-28T10:00Z'],
  ['Pacific/Honolulu', '2026-12-27T10:30Z'],
])('in %s the day that begins for the server at %s is the 28th', (zone, midnight) => {
  process.env.TZ = zone
  const begin = new Date(midnight).getTime()
  followCalendar(begin)
  const [date, last] = [dateAt(begin), dateAt(begin - 1)]
  expect([date.getMonth() + 1, date.getDate(), date.getHours(), last.getDate()]).toEqual([12, 28, 0, 27])
  expect(startOfDay(begin + 3_600_000)).toBe(begin)
})
