export const DAY_SECONDS = 24 * 60 * 60

/**
 * When the device's clock shows this time, on the day so many days after that of `time`, in UTC milliseconds.
 * It asks the calendar, since days can have 23 or 25 hours.
 */
export function onDay(time: number, daysOn: number, hour: number, minute = 0): number {
  const date = new Date(time)
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysOn, hour, minute).getTime()
}

export const startOfDay = (time: number, daysOn = 0): number => onDay(time, daysOn, 0)
