import { clock } from '@/engine/clock'
import { playerOf, type Role } from './roles'
import { after, logged, pieceByPiece } from './time'

// What others can change, and what is told as a whole: a crowd that changes it all the time would fill a phone's line.

/** So long a list that was just told stays as it is. Nobody can tap one that changes all the time, either. */
const REST_MS = 1000
/** And a millisecond longer for so many bytes. */
const BYTES_A_MS = 20

/** So long all others wait for such lists. */
const PIECE_MS = 10
/** Those whose turn comes next: hundreds at once would keep the server from its battles. */
const waiting = new Set<() => void>()
let isPausing = false

export function lineUp(tellOne: () => void): void {
  waiting.add(tellOne)
  if (!isPausing) tellWaiting()
}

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
 * What it gives tells the list at once, or with `lineUp` when its turn comes, and again after a rest if it has changed since
 * then.
 */
export function toldWithRests(
  tellList: (role: Role) => void,
  begin = (tellOne: () => void) => tellOne(),
): (role: Role) => void {
  /** Whose list waits or was just told, and whether it has changed since it was told. */
  const resting = new Map<Role, boolean>()
  return role => {
    const isFirst = !resting.has(role)
    resting.set(role, true)
    if (isFirst) begin(() => tellNow(role))
  }

  function tellNow(role: Role): void {
    resting.set(role, false)
    const before = toldTo(role)
    logged('A list that others change', () => tellList(role))
    const told = toldTo(role) - before
    after(told && REST_MS + told / BYTES_A_MS, () => {
      if (resting.get(role)) lineUp(() => tellNow(role))
      else resting.delete(role)
    })
  }
}
