import { clock } from '@/engine/clock'
import { playerOf, type Role } from './roles'
import { after, logged, pieceByPiece } from './time'

/** So long a list that was just told stays as it is. */
const REST_MS = 2000
/** And a millisecond longer for so many bytes: else whoever changes a long list all the time would fill a phone's line. */
export const BYTES_A_MS = 20

/** So long all others wait for such lists. */
const PIECE_MS = 10
/** Those that have changed while they rested: hundreds at once would keep the server from its battles. */
const waiting = new Set<() => void>()
let isPausing = false

function tellWaiting(): void {
  isPausing = waiting.size > 0
  if (isPausing) pieceByPiece('Lists that have changed', tellSome, tellWaiting)
}

function tellSome(): void {
  const end = clock.now() + PIECE_MS
  for (const tellOne of waiting) {
    waiting.delete(tellOne)
    tellOne()
    if (clock.now() > end) return
  }
}

const toldTo = (role: Role): number => playerOf(role)?.told ?? 0

/**
 * For a list that others can change, and that is told as a whole: a crowd that changes it all the time would fill a phone's
 * line. It is told at once, and again after a rest if it has changed since then.
 */
export function toldWithRests(tellList: (role: Role) => void): (role: Role) => void {
  /** Whose list was just told, and whether it has changed since then. */
  const resting = new Map<Role, boolean>()
  return role => {
    if (resting.has(role)) resting.set(role, true)
    else tellNow(role)
  }

  function tellNow(role: Role): void {
    resting.set(role, false)
    const before = toldTo(role)
    logged('A list that others change', () => tellList(role))
    after(REST_MS + (toldTo(role) - before) / BYTES_A_MS, () => {
      const hasChanged = resting.get(role)
      if (hasChanged) waiting.add(() => tellNow(role))
      else resting.delete(role)
      if (!isPausing) tellWaiting()
    })
  }
}
