/*
 * Passes test time over the countdowns, counts, roll-overs, alarms and server clock, and compares
 * what they tell, and in which order, through the list `told`. The controls are single instances
 * that live through all tests. So listeners are dropped before each test, countdowns get names of
 * their own, and tests that depend on the calendar set the server's time first.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { Aging } from './Aging'
import { GameTimeControl } from './GameTimeControl'
import { ServerTimeControl } from './ServerTimeControl'
import { TimeDoClockControl } from './TimeDoClockControl'

// A zone with summer time, for the days of 23 and 25 hours below. `at` reads its texts as local
// time, so it depends on this too.
process.env.TZ = 'Europe/Berlin'
const at = (text: string): number => new Date(text).getTime()

const time = new TestTime()
const server = ServerTimeControl.getInstance()
const countdowns = GameCDControl.getInstance()
const counts = GameTimeControl.getInstance()
const day = ZeroTimeRefreshControl.getInstance()
const week = WeeklyTimeRefreshControl.getInstance()
const alarms = TimeDoClockControl.getInstance()

beforeAll(() => {
  // The roll-overs are ticked before the server's clock, as in a game where a screen asked for them first.
  for (const ticked of [countdowns, server, counts]) TweenControl.getInstance().addTweenSpecal(ticked)
})

let told: string[]
beforeEach(() => {
  told = []
  for (const control of [countdowns, counts, day, week, alarms]) control.offAll()
  day.on('ZERO_TIME_REFRESH', told, () => told.push('day'))
  week.on('WEEKLY_TIME_REFRESH', told, () => told.push('week'))
})

/**
 * The server's time comes first, since the day and the week are then worked out anew against it.
 */
function serverTime(text: string): void {
  server.updateLocalTime(at(text))
  day.caculateAndUpdateTime()
  week.caculateAndUpdateTime()
}

/** Tells every second of a countdown or a count. */
function listen(control: GameCDControl | GameTimeControl, key: string): void {
  // A countdown's record has `leftSecond`, a count's has `continueSecond`. With `||` in place of
  // `??` the final 0 of a countdown would be lost.
  control.on(key, told, ({ leftSecond, continueSecond }) => told.push(String(leftSecond ?? continueSecond)))
}

// 10 March 2024 is a Sunday. The countdown starts two seconds before midnight and ends one second
// after it.
test('a countdown runs over the midnight that ends the week', () => {
  serverTime('2024-03-10T23:59:58')
  listen(countdowns, 'CD_X')
  countdowns.update('CD_X', 3)
  time.pass(5000)
  // Seconds have one character and roll-overs more, so the two are checked apart; how they
  // interleave is left open.
  expect(told.filter(one => one.length === 1)).toEqual(['3', '2', '1', '0'])
  expect(told.filter(one => one.length > 1)).toEqual(['day', 'week'])
  expect(day.getLeftTime()).toBe(at('2024-03-12T00:00:00') - server.serverUtcTime)
  expect(week.getLeftTime()).toBe(at('2024-03-18T00:00:00') - server.serverUtcTime)
})

test('after a long gap a countdown tells every second once, and its end once', () => {
  listen(countdowns, 'CD_Y')
  countdowns.update('CD_Y', 3)
  // The ten seconds come as one tick, which has to tell 2, 1 and 0; the two seconds after it must
  // add nothing.
  time.pass(10_000, 10_000)
  time.pass(2000)
  expect(told).toEqual(['3', '2', '1', '0'])
  expect(countdowns.getLeftMillisecond('CD_Y')).toBe(0)
})

test('a paused countdown stands still, and its rest is carried over exactly', () => {
  listen(countdowns, 'CD_Z')
  countdowns.updateMillisecond('CD_Z', 5500)
  countdowns.pauseCd('CD_Z')
  time.pass(3000)
  // Whole seconds are told, so 5500 ms shows as 5. The pause costs nothing, and 600 ms after it
  // 4900 ms shows as 4.
  expect([told, countdowns.getLeftMillisecond('CD_Z')]).toEqual([['5'], 5500])
  countdowns.resumeCd('CD_Z')
  time.pass(600, 600)
  expect([told, countdowns.getLeftMillisecond('CD_Z')]).toEqual([['5', '4'], 4900])
  expect(countdowns.getLeftSecond('CD_NOBODY')).toBe(0)
})

test('a listener that starts its countdown again at the end gets the new one whole', () => {
  countdowns.on('CD_AGAIN', told, ({ leftSecond }) => {
    told.push(leftSecond)
    // The length lets it start again just once: at the first 0 `told` holds two entries, at the
    // second one five.
    if (!leftSecond && told.length < 4) countdowns.update('CD_AGAIN', 2)
  })
  countdowns.update('CD_AGAIN', 1)
  time.pass(5000)
  expect(told).toEqual([1, 0, 2, 1, 0])
})

test('a countdown that begins when another one ends keeps its whole time, however late the tick', () => {
  countdowns.on('CD_FIRST', told, ({ leftSecond }) => {
    if (!leftSecond) for (const next of ['CD_NEW', 'CD_KNOWN']) countdowns.update(next, 60)
  })
  for (const key of ['CD_FIRST', 'CD_KNOWN']) countdowns.update(key, 1)
  // One tick ends the first countdown 99 seconds late, and none of that may be taken from those it
  // starts. CD_NEW is unknown until then, while CD_KNOWN is already running in the same tick.
  time.pass(100_000, 100_000)
  expect(['CD_NEW', 'CD_KNOWN'].map(key => countdowns.getLeftSecond(key))).toEqual([60, 60])
})

// Both Sundays change the clock: 31 March has 23 hours and 27 October 25, less the half hour gone.
// From Monday 21 October the week holds that longer Sunday, hence the added 1.
test.each([
  ['2024-03-31T00:30:00', 22.5, 22.5],
  ['2024-10-27T00:30:00', 24.5, 24.5],
  ['2024-10-21T10:00:00', 14, 6 * 24 + 14 + 1],
  ['2024-02-29T12:00:00', 12, 3 * 24 + 12],
])('at %s the day has %d hours left, the week %d', (now, ofDay, ofWeek) => {
  serverTime(now)
  expect([day.getLeftTime() / 3600_000, week.getLeftTime() / 3600_000]).toEqual([ofDay, ofWeek])
})

test('counts go up by seconds that are really over', () => {
  expect(counts.getContinueSecond('TIME_X')).toBe(-1)
  listen(counts, 'TIME_X')
  counts.update('TIME_X', 7)
  // Exactly 1000 ms isn't over a second yet. With 1001 more, 2001 are gathered, which gives two
  // seconds and leaves 1.
  counts.refresh(1000)
  expect(told).toEqual(['7'])
  counts.refresh(1001)
  expect([told, counts.getContinueSecond('TIME_X')]).toEqual([['7', '8', '9'], 9])
})

test('an alarm rings every day', () => {
  alarms.addClockDo(0, 0, 1)
  alarms.on(alarms.getKey(0, 0, 1), told, second => told.push(`alarm ${second}`))
  serverTime('2024-05-01T23:59:59')
  alarms.updateNowAndStart()
  // The alarm's clock starts at 86399, wraps to 0 at midnight and rings at 1. Each step needs a
  // little more than 1000 ms, so four seconds leave room.
  time.pass(4000)
  expect(told).toEqual(['day', 'alarm 1'])
})

test('the server clock answers by the calendar', () => {
  serverTime('2024-03-31T12:00:00')
  expect([server.getYear(), server.getMonth(), server.getData(), server.getHours()]).toEqual([
    2024, 3, 31, 12,
  ])
  // Midnights count, not hours: one minute before midnight is already a day ago, while today's own
  // midnight is none.
  expect(server.getPassDaysByZero(at('2024-03-30T23:59:00') / 1000)).toBe(1)
  expect(server.getPassDaysByZero(at('2024-03-31T00:00:00') / 1000)).toBe(0)
  expect([server.compareDayIsAdd('20240330'), server.compareDayIsAdd('20240331')]).toEqual([true, false])
  // A time of day that is just now counts as past, so 12:00 means tomorrow's.
  expect([server.getNextTimePassSec(12, 1), server.getNextTimePassSec(12, 0)]).toEqual([60, 24 * 3600])
  const now = server.serverUtcTime / 1000
  // A begun second counts whole, so 0.2 gives 1, and times gone by stay at 0.
  expect([now + 0.2, now, now - 5].map(time => server.getLeftSecondByUTC(time))).toEqual([1, 0, 0])
})

test("the server's time goes on when the device's clock is set back", () => {
  serverTime('2024-05-01T12:00:00')
  // One tick lets the server clock note the device's time, against which it then sees the jump
  // back.
  time.pass(33, 33)
  // Kept before the spy replaces it, or the replacement would call itself.
  const device = clock.date
  const back = vi.spyOn(clock, 'date').mockImplementation(() => device() - 3600_000)
  time.pass(66, 33)
  // The first tick after the jump only makes up for it, so the clock stands at 33 ms there and
  // moves on with the second.
  expect(server.serverUtcTime - at('2024-05-01T12:00:00')).toBeGreaterThanOrEqual(33)
  back.mockRestore()
})

test("the server's answers are old after minutes away or a midnight, and once after both", () => {
  time.pass(100)
  // First made here, after `beforeEach`: its own listener for midnight would otherwise have gone
  // with `offAll`. The listener that notes 'day' is older, so 'day' comes before 'old'.
  Aging.getInstance().on('OLD', told, () => told.push('old'))
  for (const [now, awayMs, news] of [
    ['2024-03-12T22:00:00', 60_000, []],
    ['2024-03-12T22:00:00', 600_000, ['old']],
    ['2024-03-12T23:59:59', 16, ['day', 'old']],
    ['2024-03-12T23:00:00', 7_200_000, ['day', 'old']],
  ] as const) {
    serverTime(now)
    told.length = 0
    time.pass(awayMs, awayMs)
    // Longer than the 20 seconds over which the news of midnight is spread, so whatever is due has
    // been told. In the last case both reasons apply, and still one 'old' is expected.
    time.pass(30_000)
    expect(told).toEqual(news)
  }
})
