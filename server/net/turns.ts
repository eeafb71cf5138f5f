import type { Socket } from 'node:net'
import { type Caller, callerOf, type Stage } from './callers'

/** In so many milliseconds, half of what somebody has cost is forgotten: long enough to tell who asks all the time. */
const HALF_LIFE_MS = 60_000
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

const costs = new WeakMap<Caller, Cost>()

function costOf(caller: Caller): Cost {
  const cost = costs.get(caller) ?? new Cost()
  costs.set(caller, cost)
  return cost
}

/**
 * What askers can want. Each kind has a line of its own, and all lines get as much time: so a crowd that asks for rank lists
 * keeps nobody from playing, or from logging in.
 */
export type Kind = Stage | 'file' | `/${string}`

/** One who asks the server for things of one kind, and waits with them for their turn. */
export class Asker {
  readonly works: (() => void)[] = []
  readonly own = new Cost(FIRST_MS)
  /** Of all who ask from the same address. */
  readonly ofAddress: Cost
  readonly line: Line

  constructor(caller: Caller, kind: Kind) {
    this.ofAddress = costOf(caller)
    this.line = lines.get(kind) ?? new Line()
    lines.set(kind, this.line)
  }
}

class Line {
  /** Who waits longest stands first. */
  readonly waiting = new Set<Asker>()
  /** So long its turns have taken. While nobody waits there, a line saves up no time for later. */
  spentMs = 0
  /** Whether the last turn was that of whoever had waited longest. */
  private wasLongest = false

  next(): Asker {
    this.wasLongest = !this.wasLongest
    return this.wasLongest ? this.waiting.values().next().value! : cheapest(this.waiting)
  }
}

const lines = new Map<Kind, Line>()
/** Of the line that had the last turn, before that. */
let spentMs = 0

/** By connection. */
const askers = new WeakMap<Socket, Map<Kind, Asker>>()

export function askerOf(socket: Socket, kind: Kind): Asker {
  const known = askers.get(socket) ?? new Map<Kind, Asker>()
  askers.set(socket, known)
  const asker = known.get(kind) ?? new Asker(callerOf(socket), kind)
  known.set(kind, asker)
  return asker
}

let isTurnDue = false
/** What the server does until then, it does mostly for those who wait: it reads what they say, and sends them files. */
let dueSince = 0

const busyLines = (): Line[] => [...lines.values()].filter(({ waiting }) => waiting.size)

export const isAnybodyWaiting = (): boolean => busyLines().length > 0

/**
 * Has something done soon. In each line, every other turn is for whoever has cost the least: first of all addresses, then
 * there. So nobody who asks for little waits for others who ask all the time, however many those are. The turns between are
 * for whoever waits longest. So nobody is forgotten who has just cost much, as every login does.
 */
export function inTurn(asker: Asker, work: () => void): void {
  const { line } = asker
  if (!line.waiting.size) line.spentMs = Math.max(line.spentMs, spentMs)
  line.waiting.add(asker)
  asker.works.push(work)
  callNext()
}

function callNext(): void {
  if (isTurnDue || !isAnybodyWaiting()) return
  isTurnDue = true
  dueSince = performance.now()
  setImmediate(giveTurn)
}

function giveTurn(): void {
  isTurnDue = false
  const begun = dueSince
  const line = busyLines().reduce((least, each) => (each.spentMs < least.spentMs ? each : least))
  spentMs = line.spentMs
  const next = line.next()
  const work = next.works.shift()!
  line.waiting.delete(next)
  if (next.works.length) line.waiting.add(next)
  try {
    work()
  } finally {
    const ended = performance.now()
    line.spentMs += ended - begun
    for (const cost of [next.own, next.ofAddress]) cost.add(begun, ended)
    callNext()
  }
}

function cheapest(waiting: Iterable<Asker>): Asker {
  const time = performance.now()
  const isBefore = (one: Asker, other: Asker): boolean => {
    const [by, than] =
      one.ofAddress === other.ofAddress ? [one.own, other.own] : [one.ofAddress, other.ofAddress]
    return by.at(time) < than.at(time)
  }
  return [...waiting].reduce((next, asker) => (isBefore(asker, next) ? asker : next))
}
