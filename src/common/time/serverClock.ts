import { DAY_SECONDS } from '@/utils/localDay'
import { ServerTimeControl } from './ServerTimeControl'

// The server's time in UTC seconds, as its messages and the tables' rows have it.

export const serverSeconds = (): number => ServerTimeControl.getInstance().serverUtcTime / 1000

/** Whole seconds until a time; 0 only once it has come. */
export const secondsUntil = (time: number): number => ServerTimeControl.getInstance().getLeftSecondByUTC(time)

/** The calendar day as one number: 20240229. */
export const serverDay = (): number => ServerTimeControl.getInstance().getDay()

/** Whole seconds until the server's next midnight. */
export const untilMidnight = (): number => ServerTimeControl.getInstance().getNextTimePassSec(0, 0)

/** How many days follow this one until a midnight. */
export const daysToCome = (end: number): number => Math.ceil(secondsUntil(end) / DAY_SECONDS) - 1
