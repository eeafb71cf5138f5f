import { Turns } from '@/modules/redpoint/Turns'

/** In the middle of home, around the line-up, one thing calls at a time. */
export const homeTurns = new Turns()

/** What one may leave lying for a while comes last: else the others would wait for it. */
export const HomeTurn = { entrances: 0, counters: 1, drifting: 2 } as const
