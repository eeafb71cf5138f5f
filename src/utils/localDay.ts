export const HOUR_SECONDS = 60 * 60
export const DAY_SECONDS = 24 * HOUR_SECONDS

const HOUR_MS = 1000 * HOUR_SECONDS
const DAY_MS = 24 * HOUR_MS
/** No country's clock is further behind UTC, and so none is further ahead than 14 hours. */
const MOST_BEHIND = -10 * HOUR_MS

/**
 * What the server's calendar is ahead of UTC, in milliseconds; undefined where device and server stand in one time zone.
 * Only there the device's summer time is the server's, too.
 */
let ahead: number | undefined

/**
 * From now on days begin when the server's do. `midnight` is the beginning of its day, in UTC milliseconds, which also tells
 * its time zone. Gives whether that has moved them.
 */
export function followCalendar(midnight: number): boolean {
  const was = ahead
  const behind = -(midnight % DAY_MS)
  const zone = behind < MOST_BEHIND ? behind + DAY_MS : behind
  const day = new Date(midnight + zone)
  const own = new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
  ahead = own.getTime() === midnight ? undefined : zone
  return ahead !== was
}

/** A moment as the calendar shows it. Only its year, month, day, weekday and time of day may be asked for. */
export function dateAt(time: number): Date {
  if (ahead === undefined) return new Date(time)
  const date = new Date(time + ahead)
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
    date.getUTCSeconds(),
  )
}

/** What clocks in the game are ahead of the device's, in whole minutes; 0 in the server's time zone. */
export const minutesAhead = (time: number): number => Math.round((dateAt(time).getTime() - time) / 60_000)

/**
 * When the calendar's clock shows this time, on the day so many days after that of `time`, in UTC milliseconds.
 * It asks the calendar, since days can have 23 or 25 hours.
 */
export function onDay(time: number, daysOn: number, hour: number, minute = 0): number {
  const date = dateAt(time)
  const then = [date.getFullYear(), date.getMonth(), date.getDate() + daysOn, hour, minute] as const
  return ahead === undefined ? new Date(...then).getTime() : Date.UTC(...then) - ahead
}

export const startOfDay = (time: number, daysOn = 0): number => onDay(time, daysOn, 0)
