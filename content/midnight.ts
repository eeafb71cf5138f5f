/**
 * A day's beginning in UTC seconds, by the calendar of whoever builds: tables name moments, and a league turns at the
 * players' midnight. Days may exceed the month.
 */
export const midnight = (year: number, month: number, day: number): number =>
  new Date(year, month - 1, day).getTime() / 1000
