import type { Socket } from 'node:net'
import { singleFor } from '@/utils/single'
import { logged } from '../time'
import { type Caller, callerOf, hasBeenCalled, type Stage } from './callers'

// The server does one thing at a time, and this says whose. First come the addresses that have cost the least in the last
// moment. So each gets as much time as any other: nobody waits for a crowd elsewhere, and a whole school has its share beside
// whoever floods the server. At an address, each kind of what is asked for has its part: who wants rank lists keeps no
// neighbour from playing or logging in.
//
// Neighbours who want the same stand in a line. Half of its time is for whoever has cost the least: so nobody who asks for
// little waits for others who ask all the time. The rest is for whoever waits longest: so nobody is forgotten who has just
// cost much, as every login does.

export type Kind = Stage | 'file' | 'question'
/** Who plays has as much as all others at their address together. */
const PARTS: Readonly<Record<Kind, number>> = { play: 4, login: 1, entrance: 1, file: 1, question: 1 }

/** How long somebody has lately kept the server from all others. */
class Cost {
  private spentAt = performance.now()

  /** `halfLifeMs`: after so long, half of it is forgotten. */
  constructor(
    private readonly halfLifeMs: number,
    private spentMs = 0,
  ) {}

  at(time: number): number {
    return this.spentMs * 0.5 ** ((time - this.spentAt) / this.halfLifeMs)
  }

  add(ms: number, time: number): void {
    this.spentMs = this.at(time) + ms
    this.spentAt = time
  }
}

function cheapest<One extends { readonly cost: Cost }>(all: Iterable<One>): One {
  const time = performance.now()
  return [...all].reduce((least, each) => (each.cost.at(time) < least.cost.at(time) ? each : least))
}

/**
 * Long enough to share the time evenly. With a longer one, who has just logged in would wait in the evening until all others
 * have, too.
 */
const MOMENT_MS = 50
/** Long enough to tell who asks all the time, and short enough that hundreds who begin at once are soon like all others. */
const WHILE_MS = 15_000
/** So much a new asker counts as having cost: who plays as people do comes before all who log in again and again. */
const FIRST_MS = 10

/** All who ask from one address. */
class Address {
  readonly cost = new Cost(MOMENT_MS)
  /** Where somebody waits. */
  readonly busy = new Set<Line>()
  private readonly lines = new Map<Kind, Line>()

  line(kind: Kind): Line {
    const line = this.lines.get(kind) ?? new Line(this, PARTS[kind])
    this.lines.set(kind, line)
    return line
  }
}

const addressOf = singleFor((_: Caller) => new Address())
const busyAddresses = new Set<Address>()

/** Neighbours who want things of one kind. */
class Line {
  readonly cost = new Cost(MOMENT_MS)
  /** Who waits longest stands first. */
  private readonly waiting = new Set<Asker>()
  /** So much more of its time has gone to those who had waited longest. */
  private aheadMs = 0
  private isForLongest = false

  constructor(
    readonly address: Address,
    private readonly parts: number,
  ) {}

  join(asker: Asker): void {
    this.waiting.add(asker)
    this.address.busy.add(this)
    busyAddresses.add(this.address)
  }

  leave(asker: Asker): void {
    const { waiting, address } = this
    waiting.delete(asker)
    if (!waiting.size) address.busy.delete(this)
    if (!address.busy.size) busyAddresses.delete(address)
  }

  next(): Asker {
    this.isForLongest = this.aheadMs <= 0
    const [longest] = this.waiting
    return this.isForLongest ? longest : cheapest(this.waiting)
  }

  spend(ms: number, time: number): void {
    this.aheadMs += this.isForLongest ? ms : -ms
    this.cost.add(ms / this.parts, time)
    this.address.cost.add(ms, time)
  }
}

/** One who asks for things of one kind, and waits with their neighbours for their turn. */
export class Asker {
  readonly works: (() => void)[] = []
  readonly cost = new Cost(WHILE_MS, FIRST_MS)
  readonly line: Line

  constructor(caller: Caller, kind: Kind) {
    this.line = addressOf(caller).line(kind)
  }
}

const askersOf = singleFor((_: Socket) => new Map<Kind, Asker>())

export function askerOf(socket: Socket, kind: Kind): Asker {
  const askers = askersOf(socket)
  const asker = askers.get(kind) ?? new Asker(callerOf(socket), kind)
  askers.set(kind, asker)
  return asker
}

export const isAnybodyWaiting = (): boolean => busyAddresses.size > 0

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
  works.push(work)
  line.join(asker)
  callNext()
  return () => {
    const at = works.indexOf(work)
    if (at < 0) return
    works.splice(at, 1)
    if (!works.length) line.leave(asker)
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
  const next = cheapest(cheapest(busyAddresses).busy).next()
  const work = next.works.shift()!
  next.line.leave(next)
  if (next.works.length) next.line.join(next)
  logged('A turn', work)
  const ended = performance.now()
  callsUntil = ended + (ended - begun)
  next.cost.add(ended - begun, ended)
  next.line.spend(ended - begun, ended)
  callNext()
}
