import type { WordKey } from '@/globals/words'

/** The gold league, as the season road and its info panel tell of it. */
export interface SeasonLeague {
  /** The trophies at which it opens; nothing while it has no activity. */
  openingScore(): number | undefined
  checkEnterBtnOpen(): boolean
  /** What comes next (it opens, closes or ends), and in how many seconds. */
  next(): { readonly word: WordKey; readonly seconds: number }
  /** Outside its hours: when they begin and end. */
  closedBetween(): readonly [from: number, to: number] | undefined
  open(): void
}

/** The leagues put themselves here. */
export const seasonHooks = {
  goldLeague: undefined as SeasonLeague | undefined,
}
