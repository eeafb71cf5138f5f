/** In so many milliseconds, half of what somebody has cost is forgotten. */
const HALF_LIFE_MS = 10_000
/** So much a new asker counts as having cost: who plays as people do comes before all who log in again and again. */
const FIRST_MS = 50
/** No turn costs less: whoever says nothing, thousands of times, keeps the server busy all the same. */
const LEAST_MS = 1

/** How long somebody has lately kept the server from all others. */
class Cost {
  private spentAt = performance.now()

  constructor(private spentMs = 0) {}

  at(time: number): number {
    return this.spentMs * 0.5 ** ((time - this.spentAt) / HALF_LIFE_MS)
  }

  add(begun: number, time: number): void {
    this.spentMs = this.at(time) + Math.max(LEAST_MS, time - begun)
    this.spentAt = time
  }
}

/** Of all who ask from one address. */
const costs = new Map<string, Cost>()
const MOST_ADDRESSES = 10_000

function costOf(address: string): Cost {
  if (costs.size > MOST_ADDRESSES) costs.clear()
  const cost = costs.get(address) ?? new Cost()
  costs.set(address, cost)
  return cost
}

/** One who asks the server for things, and waits with them for their turn. */
export class Asker {
  readonly works: (() => void)[] = []
  readonly own = new Cost(FIRST_MS)
  readonly ofAddress: Cost

  constructor(address = '') {
    this.ofAddress = costOf(address)
  }
}

const waiting = new Set<Asker>()
let isTurnDue = false
/** What the server does until then, it does mostly for those who wait: it reads what they say, and sends them files. */
let dueSince = 0

export const isAnybodyWaiting = (): boolean => waiting.size > 0

/**
 * Has something done soon. The address that has cost the least comes first, and there the one who has. So nobody waits for
 * others who ask all the time, however many those are.
 */
export function inTurn(asker: Asker, work: () => void): void {
  waiting.add(asker)
  asker.works.push(work)
  callNext()
}

function callNext(): void {
  if (isTurnDue || !waiting.size) return
  isTurnDue = true
  dueSince = performance.now()
  setImmediate(giveTurn)
}

function giveTurn(): void {
  isTurnDue = false
  const begun = dueSince
  const time = performance.now()
  let next: Asker | undefined
  for (const asker of waiting) if (!next || isBefore(asker, next, time)) next = asker
  const work = next!.works.shift()!
  if (!next!.works.length) waiting.delete(next!)
  try {
    work()
  } finally {
    for (const cost of [next!.own, next!.ofAddress]) cost.add(begun, performance.now())
    callNext()
  }
}

function isBefore(one: Asker, other: Asker, time: number): boolean {
  const [by, than] =
    one.ofAddress === other.ofAddress ? [one.own, other.own] : [one.ofAddress, other.ofAddress]
  return by.at(time) < than.at(time)
}
