import { clock } from '@/engine/clock'
import { DAY_SECONDS, startOfDay } from '@/utils/localDay'

// The server's one clock. It is the engine's, so in a test it stands still until the player waits.

let recalled: number | undefined

/** UTC seconds. It is the time of `asAt` within that. */
export const now = (): number => recalled ?? present()

export const present = (): number => Math.floor(clock.date() / 1000)

export const isRecalling = (): boolean => recalled !== undefined

/** Does something late, as if it were still that time. Mails come at the present time all the same. */
export function asAt<T>(time: number, work: () => T): T {
  const before = recalled
  recalled = time
  try {
    return work()
  } finally {
    recalled = before
  }
}

/** The number of the calendar day at a time in UTC seconds; the next day has the next number. */
export function dayOf(time = now()): number {
  const date = new Date(time * 1000)
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 1000 / DAY_SECONDS
}

/** Day 0 was a Thursday. */
const FIRST_MONDAY = -3

/** The number of the week, which begins on Monday. */
export const weekOf = (time = now()): number => Math.floor((dayOf(time) - FIRST_MONDAY) / 7)

/** When a day begins, in UTC seconds. */
export const startOf = (day: number): number => startOfDay(now() * 1000, day - dayOf()) / 1000

export const mondayOf = (week: number): number => FIRST_MONDAY + 7 * week

const timers = new Set<{ readonly due: number; readonly work: () => void }>()

/** Does something later, unless what it gives is called before. A timer doesn't outlast the server's process. */
export function after(ms: number, work: () => void): () => void {
  const timer = { due: clock.now() + ms, work }
  timers.add(timer)
  return () => void timers.delete(timer)
}

/** Runs the timers whose time has come, the earliest first. */
export function runTimers(): void {
  const time = clock.now()
  const due = [...timers].filter(timer => timer.due <= time).sort((a, b) => a.due - b.due)
  for (const timer of due) if (timers.delete(timer)) logged('A timer', timer.work)
}

/** A fault in one piece of work must not end the server. */
export function logged(what: string, work: () => void): void {
  try {
    work()
  } catch (error) {
    console.error(`${what}:`, error)
  }
}

/** How often the server looks at its clock. */
export const TICK_MS = 50
