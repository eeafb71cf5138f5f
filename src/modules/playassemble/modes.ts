import type { Deadline } from '@/common/scene/Countdowns'
import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { type Changes, onChanges } from '@/modules/home/changes'
import { checkBelongServerType } from './entryGroups'
import { dailyHours, type Hours } from './hours'

/** What a mode's card says. Those of timed modes have name, picture, hours and dates by themselves. */
export interface ModeCard {
  readonly title?: string
  /** The address of a picture that `content/modeCards.ts` has drawn. */
  readonly picture?: string
  /** The two lines under the title. */
  readonly hours?: string
  readonly dates?: string
  /** When the dates change, in UTC seconds. The hub draws its cards again then. */
  readonly datesUntil?: number
  /** Counts down in place of the dates. */
  readonly clock?: { readonly deadline: Deadline; readonly word: WordKey }
  /** Up to three, side by side: wins, a score, a fee. */
  readonly facts?: readonly { readonly icon: string; readonly text: string }[]
  /** Why the player can't enter yet. A tap still asks `enter`, which says so too. */
  readonly lock?: string
  readonly redPoint?: unknown
}

interface Mode<Of extends unknown[]> {
  card(...of: Of): ModeCard
  /** A tap on the card, and the way back after a battle. It passes the mode's gates. */
  enter(...of: Of): void
  /** A timed mode that has none shows its activity's rules. */
  help?(...of: Of): void
  /** Asks for its data, whenever the hub opens. */
  sync?(...of: Of): void
  /** After these its card is drawn again. */
  readonly changes?: Changes
}

/** It has a card for each of its activities whose row has a `preview`. */
export interface TimedMode extends Mode<[activity: VOActivityInfo]> {
  /** If they don't stand in the activity's row. */
  hours?(activity: VOActivityInfo): Hours | undefined
  /** What the player still lacks to take part, besides the best score that the row may ask for. */
  lacks?(activity: VOActivityInfo): string | undefined
  /** During its hours the tab has its red point, as long as the player has a battle left. */
  hasBattle?(activity: VOActivityInfo): boolean
}

/** It has no activity. These stand first, by the numbers of their groups. */
export interface StandingMode extends Mode<[]> {
  isOpen(): unknown
}

export const timedModes = new Map<number, TimedMode>()
export const standingModes = new Map<number, StandingMode>()
export const modeNews = new Dispatcher<'MODE_NEWS'>()

const tellNews = (): void => void modeNews.event('MODE_NEWS')

export function addTimedMode(group: number, mode: TimedMode): void {
  timedModes.set(group, mode)
  onChanges(mode.changes, tellNews)
}

export function addStandingMode(group: number, mode: StandingMode): void {
  standingModes.set(group, mode)
  onChanges(mode.changes, tellNews)
}

export const modeOf = ({ clientType }: VOActivityInfo): TimedMode | undefined =>
  timedModes.get(checkBelongServerType(clientType))

export const hoursOf = (activity: VOActivityInfo): Hours | undefined =>
  modeOf(activity)?.hours?.(activity) ?? dailyHours(activity.m_activityTableData)
