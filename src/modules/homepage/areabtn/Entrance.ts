import type { Changes } from '@/modules/home/changes'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { VOButtonArea } from '../vos/VOButtonArea'

/** What a feature says of its entrance on the home page. Place, picture, hosts and unlocking stand in the tables. */
export interface Entrance {
  open(record: VOButtonArea): void
  /** Whether it is there, asked whenever the page refreshes. Undefined: only `showOrHideButtonArea` shows it. */
  readonly wanted: (() => boolean) | undefined
  /** What can be claimed behind it. It has a red point for that, and whoever is short of it is led there. */
  prizes?(): readonly Drop[]
  /** What else it has a red point for. */
  redPoint?(record: VOButtonArea): boolean
  /** Whether it shines just now, whatever its row says. */
  effect?(record: VOButtonArea): boolean
  /** It stands there already, but only says what is missing. */
  isLocked?(): boolean
  /** For rows with a bar. */
  progress?(): { readonly value: number; readonly max: number }
  /** It shows the time left, and goes at 0. Seconds given to `showOrHideButtonArea` count down without this. */
  readonly countdown?: {
    key(): string
    /** "hh:mm:ss" unless given. */
    format?(seconds: number): string
    over?(): void
  }
  readonly changes?: Changes
}
