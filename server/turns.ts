import type { Socket } from 'node:net'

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

/** By connection. */
const askers = new WeakMap<Socket, Asker>()

export function askerOf(socket: Socket): Asker {
  const asker = askers.get(socket) ?? new Asker(socket.remoteAddress)
  askers.set(socket, asker)
  return asker
}

/** Who waits longest stands first. */
const waiting = new Set<Asker>()
let isTurnDue = false
/** What the server does until then, it does mostly for those who wait: it reads what they say, and sends them files. */
let dueSince = 0
/** Whether the last turn was that of whoever had waited longest. */
let wasLongest = false

export const isAnybodyWaiting = (): boolean => waiting.size > 0

/**
 * Has something done soon. Every other turn is for whoever has cost the least: first of all addresses, then there. So nobody
 * who asks for little waits for others who ask all the time, however many those are. The turns between are for whoever waits
 * longest. So nobody is forgotten who has just cost much, as every login does.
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
  wasLongest = !wasLongest
  const next = wasLongest ? waiting.values().next().value! : cheapest()
  const work = next.works.shift()!
  waiting.delete(next)
  if (next.works.length) waiting.add(next)
  try {
    work()
  } finally {
    for (const cost of [next.own, next.ofAddress]) cost.add(begun, performance.now())
    callNext()
  }
}

function cheapest(): Asker {
  const time = performance.now()
  const isBefore = (one: Asker, other: Asker): boolean => {
    const [by, than] =
      one.ofAddress === other.ofAddress ? [one.own, other.own] : [one.ofAddress, other.ofAddress]
    return by.at(time) < than.at(time)
  }
  return [...waiting].reduce((next, asker) => (isBefore(asker, next) ? asker : next))
}
