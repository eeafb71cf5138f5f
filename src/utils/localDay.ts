export const DAY_SECONDS = 24 * 60 * 60

const HOUR_MS = 60 * 60 * 1000
const DAY_MS = 24 * HOUR_MS
/** No country's clock is further behind UTC, and so none is further ahead than 14 hours. */
const MOST_BEHIND = -10 * HOUR_MS

/** What the server's calendar is ahead of the device's, in milliseconds: 0 where both stand in one time zone. */
let ahead = 0

/**
 * From now on days begin when the server's do. `midnight` is the beginning of its day, in UTC milliseconds, which also tells
 * its time zone. Gives whether that has moved them.
 */
export function followCalendar(midnight: number): boolean {
  const was = ahead
  const behind = -(midnight % DAY_MS)
  const day = new Date(midnight + (behind < MOST_BEHIND ? behind + DAY_MS : behind))
  ahead = new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()).getTime() - midnight
  return ahead !== was
}

/** A moment as the calendar shows it. Only its year, month, day, weekday and time of day may be asked for. */
export const dateAt = (time: number): Date => new Date(time + ahead)

/**
 * When the calendar's clock shows this time, on the day so many days after that of `time`, in UTC milliseconds.
 * It asks the calendar, since days can have 23 or 25 hours.
 */
export function onDay(time: number, daysOn: number, hour: number, minute = 0): number {
  const date = dateAt(time)
  return (
    new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysOn, hour, minute).getTime() - ahead
  )
}

export const startOfDay = (time: number, daysOn = 0): number => onDay(time, daysOn, 0)
