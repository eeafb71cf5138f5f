import type { Socket } from 'node:net'
import { singleFor } from '@/utils/single'
import { logged } from '../time'
import { type Caller, callerOf, hasBeenCalled, type Stage } from './callers'

// The server does one thing at a time, and this says whose. What askers want is of a few kinds, and each kind has a line of
// its own. All lines get as much time: so a crowd that asks for rank lists keeps nobody from playing, or from logging in.
//
// In a line, every other turn is for whoever has cost the least: first of all addresses, then there. So nobody who asks for
// little waits for others who ask all the time, however many those are. The turns between are for whoever waits longest. So
// nobody is forgotten who has just cost much, as every login does.

export type Kind = Stage | 'file' | `/${string}`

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

class Line {
  /** Who waits longest stands first. */
  readonly waiting = new Set<Asker>()
  /** So long its turns have taken. While nobody waits there, a line saves up no time for later. */
  spentMs = 0
  /** Whether the last turn was that of whoever had waited longest. */
  private wasLongest = false

  next(): Asker {
    this.wasLongest = !this.wasLongest
    const [longest] = this.waiting
    if (this.wasLongest) return longest
    const time = performance.now()
    const compare = (one: Asker, other: Asker): number =>
      one.ofAddress === other.ofAddress
        ? one.own.at(time) - other.own.at(time)
        : one.ofAddress.at(time) - other.ofAddress.at(time)
    return [...this.waiting].reduce((least, each) => (compare(each, least) < 0 ? each : least))
  }
}

const lines = new Map<Kind, Line>()
const costOf = singleFor((_: Caller) => new Cost())

/** One who asks for things of one kind, and waits with them for their turn. */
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

const askersOf = singleFor((_: Socket) => new Map<Kind, Asker>())

export function askerOf(socket: Socket, kind: Kind): Asker {
  const askers = askersOf(socket)
  const asker = askers.get(kind) ?? new Asker(callerOf(socket), kind)
  askers.set(kind, asker)
  return asker
}

const busyLines = (): Line[] => [...lines.values()].filter(({ waiting }) => waiting.size)

export const isAnybodyWaiting = (): boolean => busyLines().length > 0

/** What the line that had the last turn had spent before it. */
let spentMs = 0
let isTurnDue = false
/** What the server does until then, it does mostly for those who wait: it reads what they say, and sends them files. */
let dueSince = 0
/** The process takes one new call at a time. So after each turn it has as long for those that come. */
let callsUntil = 0

/**
 * Has something done soon, unless what it gives is called before. To be called for who has gone: else thousands who call and
 * go at once would make the line so long that nobody else gets in.
 */
export function inTurn(asker: Asker, work: () => void): () => void {
  const { line, works } = asker
  if (!line.waiting.size) line.spentMs = Math.max(line.spentMs, spentMs)
  line.waiting.add(asker)
  works.push(work)
  callNext()
  return () => {
    const at = works.indexOf(work)
    if (at < 0) return
    works.splice(at, 1)
    if (!works.length) line.waiting.delete(asker)
  }
}

function callNext(): void {
  if (isTurnDue || !isAnybodyWaiting()) return
  isTurnDue = true
  dueSince = performance.now()
  setImmediate(giveTurn)
}

function giveTurn(): void {
  isTurnDue = false
  // All may have gone since then.
  if (!isAnybodyWaiting()) return
  if (hasBeenCalled() && performance.now() < callsUntil) {
    callNext()
    return
  }
  const begun = dueSince
  const line = busyLines().reduce((least, each) => (each.spentMs < least.spentMs ? each : least))
  spentMs = line.spentMs
  const next = line.next()
  const work = next.works.shift()!
  line.waiting.delete(next)
  if (next.works.length) line.waiting.add(next)
  logged('A turn', work)
  const ended = performance.now()
  callsUntil = ended + (ended - begun)
  line.spentMs += ended - begun
  for (const cost of [next.own, next.ofAddress]) cost.add(begun, ended)
  callNext()
}
