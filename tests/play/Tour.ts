import type { PageGame } from './startPage'

/** Waits for a thing if one is named, lets movements end, and keeps a picture. `settleMs` 0 catches a moment. */
export type Station = (name: string, thing?: string, settleMs?: number) => Promise<void>

/**
 * The default export of `tests/tour/<feature>.ts`: walks a feature's screens by taps, once in each language. It begins
 * at home as a veteran; in a file that exports `fromTheStart = true`, at the loading screen. One that
 * exports `host = 'weChat'` is walked in that simulated host.
 */
export type Tour = (game: PageGame, station: Station) => Promise<void>
