import { expect, test } from 'vitest'
import { dateAt, followCalendar, minutesAhead, startOfDay } from './localDay'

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

test.each([
  ['America/New_York', '2026-10-25T16:00Z', '2026-11-08T16:00Z', 12 * 60],
  ['Europe/Berlin', '2026-03-22T16:00Z', '2026-04-05T16:00Z', 7 * 60],
  ['Asia/Kolkata', '2026-03-22T16:00Z', '2026-04-05T16:00Z', 150],
])("in %s the device's summer time moves no midnight of a server in Shanghai", (zone, now, later, ahead) => {
  process.env.TZ = zone
  const [begin, end] = [now, later].map(time => new Date(time).getTime())
  followCalendar(begin)
  expect([startOfDay(begin, 14), dateAt(end).getHours(), minutesAhead(begin)]).toEqual([end, 0, ahead])
})

test("in the server's time zone the device's summer time counts", () => {
  process.env.TZ = 'Europe/Berlin'
  const begin = new Date(2026, 2, 22).getTime()
  followCalendar(begin)
  const later = new Date(2026, 3, 5).getTime()
  expect([startOfDay(begin, 14), dateAt(later).getHours(), minutesAhead(later)]).toEqual([later, 0, 0])
})
