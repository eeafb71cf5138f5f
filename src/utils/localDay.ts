export const DAY_SECONDS = 24 * 60 * 60

/** Milliseconds of the midnight that begins the day of a time, or the day so many days on. Days can have 23 or 25 hours. */
export function startOfDay(time: number, daysOn = 0): number {
  const date = new Date(time)
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysOn).getTime()
}
