import type { Player } from './player'
import { asAt, dayOf, present, startOf } from './time'

// A video or a payment may run over midnight, or over the end of an event. What it brings belongs to the day on which the player
// began it, so for them that day lasts until then.

/** One whose end nobody tells holds the day no longer than this. */
const LONGEST_SECONDS = 10 * 60
/** The request for what it brings follows at once. */
const CLAIM_SECONDS = 3

interface Begun {
  /** The last second of the day on which it began. */
  readonly evening: number
  until: number
  /** It has come to its good end, and the next request is for what it brings. */
  isDone: boolean
}

const underWay = new WeakMap<Player, Begun>()

export function begin(player: Player): void {
  const evening = startOf(dayOf() + 1) - 1
  underWay.set(player, { evening, until: present() + LONGEST_SECONDS, isDone: false })
}

export function done(player: Player): void {
  const begun = underWay.get(player)
  if (begun) Object.assign(begun, { isDone: true, until: Math.min(begun.until, present() + CLAIM_SECONDS) })
}

export const end = (player: Player): void => void underWay.delete(player)

/** The evening on which the player still is. */
export function eveningOf(player: Player): number | undefined {
  const begun = underWay.get(player)
  return begun && begun.evening < present() && present() <= begun.until ? begun.evening : undefined
}

/** Answers the player by the day on which they are. */
export function onDayOf<T>(player: Player, work: () => T): T {
  const evening = eveningOf(player)
  return evening === undefined ? work() : asAt(evening, work)
}

/** The player acts: for what is done, or else they have broken it off. Gives what is to be done after the answer. */
export function act(player: Player): () => void {
  const isClaim = underWay.get(player)?.isDone
  if (!isClaim) end(player)
  return () => void (isClaim && end(player))
}
