import type { Message } from '@/common/net/Message'
import { match } from '@/modules/protocol/match'
import type { Player } from './player'
import { dayOf, present, startOf } from './time'

// A video or a payment may run over midnight, or over the end of an event. What it brings belongs to the day on which the
// player began it, so their new day waits for it (`days.ts`).

/** One whose end nobody tells holds the new day up no longer than this. */
const LONGEST_SECONDS = 10 * 60
/** The request for what it brings follows at once. */
const CLAIM_SECONDS = 3
/** Whoever wishes for a battle goes on, though no answer is awaited. */
const wishes = new Set(Object.values(match).map(({ id }) => id))

const underWay = new WeakMap<Player, { until: number; isDone: boolean }>()

/** One that is begun while a new day waits holds that up no longer: else it would never come. */
export function holdDay(player: Player): void {
  const midnight = startOf(dayOf() + 1)
  underWay.set(player, { until: Math.min(present(), midnight) + LONGEST_SECONDS, isDone: false })
}

/** It is over, and what it brings can still be claimed. */
export function allowClaim(player: Player): void {
  const begun = underWay.get(player)
  if (begun) Object.assign(begun, { isDone: true, until: Math.min(begun.until, present() + CLAIM_SECONDS) })
}

export const releaseDay = (player: Player): void => void underWay.delete(player)

export const holdsDay = (player: Player): boolean => present() <= (underWay.get(player)?.until ?? 0)

/** To be asked for each message: whoever does something else has ended it. Tells whether this claims what it has brought. */
export function isLateClaim(player: Player, { id, awaited = false }: Message): boolean {
  const isDone = holdsDay(player) && underWay.get(player)!.isDone
  if (awaited || wishes.has(id)) releaseDay(player)
  return awaited && isDone
}
