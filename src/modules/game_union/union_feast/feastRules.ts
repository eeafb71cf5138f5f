import type { SociatyDinnerCommonTableData, SociatyDinnerTimeTableData } from '@/staticdata/guild'
import { dateAt, onDay, startOfDay } from '@/utils/localDay'

// What client and server reckon alike.

/** The row of the feast's rules among those of activities. */
export const FEAST_RULES = 99990

export const TableState = { assembling: 0, dining: 1, over: 2 } as const

export const FeastRefusal = { cannotOpen: 13, allTaken: 15, full: 21, mustStay: 23 } as const

/** So many of the strongest guests add to a table. */
export const ADDING_GUESTS = 2

/** What a guest adds, as a fraction. */
export const getAdditionValue = (fightValue: number): number =>
  (2 + (90 * (fightValue - 600)) / (fightValue + 2_000_000)) / 100

/** A fraction; `base` is in ten-thousandths. */
export const additionOf = (base: number, fightValues: readonly number[]): number =>
  fightValues
    .toSorted((a, b) => b - a)
    .slice(0, ADDING_GUESTS)
    .reduce((sum, value) => sum + getAdditionValue(value), base / 10_000)

export const getFeastValue = (fightValue: number, addition: number): number =>
  Math.floor(fightValue * (1 + addition))

/**
 * Today's feast in UTC seconds; nothing on a day without one. It never lasts beyond midnight, and from `late` on no
 * table is opened, since its dinner would not end in time.
 */
export function feastHours(
  rules: SociatyDinnerCommonTableData,
  { hour, minute }: SociatyDinnerTimeTableData,
  now: number,
) {
  if (!rules.openWeekDay.includes(dateAt(now * 1000).getDay() || 7)) return undefined
  const begin = onDay(now * 1000, 0, hour, minute) / 1000
  const end = Math.min(begin + rules.lastTime, startOfDay(now * 1000, 1) / 1000)
  return { begin, late: end - rules.createEndTime, end }
}
