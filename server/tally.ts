import { dayOf, now, weekOf } from './time'

/** How often something was bought, and when last. */
export interface Tally {
  readonly total: number
  readonly day: number
  readonly week: number
  readonly month: number
  /** UTC seconds. */
  readonly last: number
}

function monthOf(time = now()): number {
  const date = new Date(time * 1000)
  return date.getFullYear() * 12 + date.getMonth()
}

/** As it stands today: periods that are over count nothing. */
export function current(tally: Tally | undefined): Tally {
  const { total = 0, day = 0, week = 0, month = 0, last = 0 } = tally ?? {}
  const within = (periodOf: (time?: number) => number, count: number) =>
    periodOf(last) === periodOf() ? count : 0
  return { total, day: within(dayOf, day), week: within(weekOf, week), month: within(monthOf, month), last }
}

export function counted(tally: Tally | undefined, more: number): Tally {
  const { total, day, week, month } = current(tally)
  return { total: total + more, day: day + more, week: week + more, month: month + more, last: now() }
}

/** Whether so many more stay within the limits; 0 is no limit. */
export function allows(
  tally: Tally | undefined,
  more: number,
  limits: Partial<Omit<Tally, 'last'>>,
): boolean {
  const after = counted(tally, more)
  return (
    more >= 1 &&
    Object.entries(limits).every(([period, most]) => !most || after[period as keyof Tally] <= most)
  )
}
