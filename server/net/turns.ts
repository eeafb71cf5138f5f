import type { Socket } from 'node:net'
import { singleFor } from '@/utils/single'
import { logged } from '../time'
import { type Caller, callerOf, hasBeenCalled, type Stage } from './callers'

// The server does one thing at a time, and this says whose. Each address from which somebody asks gets as much time as any
// other: so nobody waits for a crowd elsewhere, and a whole school has its share beside whoever floods the server. At an
// address, each kind of what is asked for has its part: who wants rank lists keeps no neighbour from playing or logging in.
//
// Neighbours who want the same stand in a line. Half of its time is for whoever has cost the least: so nobody who asks for
// little waits for others who ask all the time. The rest is for whoever waits longest: so nobody is forgotten who has just
// cost much, as every login does.

export type Kind = Stage | 'file' | 'question'
/** Who plays has as much as all others at their address together. */
const PARTS: Readonly<Record<Kind, number>> = { play: 4, login: 1, entrance: 1, file: 1, question: 1 }

/**
 * In so many milliseconds, half of what somebody has cost is forgotten: long enough to tell who asks all the time, and short
 * enough that hundreds who begin at once are soon told from those who have played for a while.
 */
const HALF_LIFE_MS = 15_000
/** So much a new asker counts as having cost: who plays as people do comes before all who log in again and again. */
const FIRST_MS = 10

/** One who asks for things of one kind, and waits with their neighbours for their turn. */
export class Asker {
  readonly works: (() => void)[] = []
  readonly address: Address
  readonly line: Line
  private spentMs = FIRST_MS
  private spentAt = performance.now()

  constructor(caller: Caller, kind: Kind) {
    this.address = addressOf(caller)
    this.line = this.address.line(kind)
  }

  joinLine(): void {
    this.line.waiting.add(this)
    this.address.lines.wake(this.line)
    addresses.wake(this.address)
  }

  leaveLine(): void {
    const { line, address } = this
    line.waiting.delete(this)
    if (!line.waiting.size) address.lines.busy.delete(line)
    if (!address.lines.busy.size) addresses.busy.delete(address)
  }

  /** So long they have lately kept the server from all others. */
  costAt(time: number): number {
    return this.spentMs * 0.5 ** ((time - this.spentAt) / HALF_LIFE_MS)
  }

  spend(ms: number, time: number): void {
    this.spentMs = this.costAt(time) + ms
    this.spentAt = time
  }
}

/** Those who get the same time: addresses, or the lines of one. */
class Sharing<Part extends { spentMs: number }> {
  /** Where somebody waits. */
  readonly busy = new Set<Part>()
  private servedMs = 0

  /** While nobody waited there, it has saved up no time for later. */
  wake(part: Part): void {
    if (!this.busy.has(part)) part.spentMs = Math.max(part.spentMs, this.servedMs)
    this.busy.add(part)
  }

  next(): Part {
    const next = [...this.busy].reduce((least, each) => (each.spentMs < least.spentMs ? each : least))
    this.servedMs = next.spentMs
    return next
  }
}

class Line {
  spentMs = 0
  /** Who waits longest stands first. */
  readonly waiting = new Set<Asker>()
  /** So much more of its time has gone to those who had waited longest. */
  private aheadMs = 0
  private isForLongest = false

  constructor(private readonly parts: number) {}

  next(): Asker {
    this.isForLongest = this.aheadMs <= 0
    const [longest] = this.waiting
    if (this.isForLongest) return longest
    const time = performance.now()
    return [...this.waiting].reduce((least, each) => (each.costAt(time) < least.costAt(time) ? each : least))
  }

  spend(ms: number): void {
    this.spentMs += ms / this.parts
    this.aheadMs += this.isForLongest ? ms : -ms
  }
}

class Address {
  spentMs = 0
  readonly lines = new Sharing<Line>()
  private readonly byKind = new Map<Kind, Line>()

  line(kind: Kind): Line {
    const line = this.byKind.get(kind) ?? new Line(PARTS[kind])
    this.byKind.set(kind, line)
    return line
  }
}

const addresses = new Sharing<Address>()
const addressOf = singleFor((_: Caller) => new Address())

const askersOf = singleFor((_: Socket) => new Map<Kind, Asker>())

export function askerOf(socket: Socket, kind: Kind): Asker {
  const askers = askersOf(socket)
  const asker = askers.get(kind) ?? new Asker(callerOf(socket), kind)
  askers.set(kind, asker)
  return asker
}

export const isAnybodyWaiting = (): boolean => addresses.busy.size > 0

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
  const { works } = asker
  works.push(work)
  asker.joinLine()
  callNext()
  return () => {
    const at = works.indexOf(work)
    if (at < 0) return
    works.splice(at, 1)
    if (!works.length) asker.leaveLine()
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
  const next = addresses.next().lines.next().next()
  const work = next.works.shift()!
  next.leaveLine()
  if (next.works.length) next.joinLine()
  logged('A turn', work)
  const ended = performance.now()
  callsUntil = ended + (ended - begun)
  next.spend(ended - begun, ended)
  next.line.spend(ended - begun)
  next.address.spentMs += ended - begun
  callNext()
}
