/** In so many milliseconds, half of what somebody has cost is forgotten. */
const HALF_LIFE_MS = 10_000
/** So much a new asker counts as having cost: who plays as people do comes before all who log in again and again. */
const FIRST_MS = 50

/** One who asks the server for things, and waits with them for their turn. */
export class Asker {
  readonly works: (() => void)[] = []
  private spentMs = FIRST_MS
  private spentAt = performance.now()

  /** How long it has lately kept the server from all others. */
  costAt(time: number): number {
    return this.spentMs * 0.5 ** ((time - this.spentAt) / HALF_LIFE_MS)
  }

  charge(begun: number, time: number): void {
    this.spentMs = this.costAt(time) + time - begun
    this.spentAt = time
  }
}

const waiting = new Set<Asker>()
let isTurnDue = false

export const isAnybodyWaiting = (): boolean => waiting.size > 0

/**
 * Has something done soon. The one who has cost the least comes first, so nobody waits for others who ask all the time,
 * however many those are.
 */
export function inTurn(asker: Asker, work: () => void): void {
  waiting.add(asker)
  asker.works.push(work)
  callNext()
}

function callNext(): void {
  if (isTurnDue || !waiting.size) return
  isTurnDue = true
  setImmediate(giveTurn)
}

function giveTurn(): void {
  isTurnDue = false
  const begun = performance.now()
  let next: Asker | undefined
  let least = Number.POSITIVE_INFINITY
  for (const asker of waiting) {
    const cost = asker.costAt(begun)
    if (cost >= least) continue
    next = asker
    least = cost
  }
  const work = next!.works.shift()!
  if (!next!.works.length) waiting.delete(next!)
  try {
    work()
  } finally {
    next!.charge(begun, performance.now())
    callNext()
  }
}
