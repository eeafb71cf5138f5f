import { isIPv6, type Socket } from 'node:net'
import { Backlog } from './Backlog'

// Nobody fills the server with connections that say nothing, or keeps all others at their address out.

/** All who call from one address: a family, or a school. What they may do together is counted by this. */
export interface Caller {
  readonly net: string
  readonly sockets: Set<Socket>
  readonly backlog: Backlog
}

const callers = new Map<string, Caller>()
/** Beyond so many, those who have gone are forgotten. */
const MOST_REMEMBERED = 10_000

export function callerAt(address: string): Caller {
  const net = netOf(address)
  const caller = callers.get(net) ?? { net, sockets: new Set(), backlog: new Backlog() }
  if (callers.size > MOST_REMEMBERED)
    for (const [each, { sockets }] of callers) if (!sockets.size) callers.delete(each)
  callers.set(net, caller)
  return caller
}

export const callerOf = ({ remoteAddress = '' }: Socket): Caller => callerAt(remoteAddress)

/**
 * By IPv6 most households have 256 nets of addresses, whose first 56 bits are the same; some have 65,536, whose first 48 are.
 * So after two households with the same 48 bits, all others there count as one.
 */
const MOST_NEIGHBOURS = 2

function netOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address
  const [first, last] = address.split('::').map(part => part.split(':'))
  const left = last ? Array(Math.max(0, 8 - first.length - last.length)).fill('0') : []
  const [a, b, c, d = ''] = [...first, ...left, ...(last ?? [])]
  const region = `${a}:${b}:${c}`
  const household = `${region}:${d.padStart(4, '0').slice(0, 2)}`
  if (callers.has(household)) return household
  const neighbours = [...callers.keys()].filter(net => net.startsWith(`${region}:`))
  return neighbours.length < MOST_NEIGHBOURS ? household : region
}

/** How far somebody has come on their connection: what they may say follows from it, and who gives way to whom. */
export type Stage = 'entrance' | 'login' | 'play'

const stages = new WeakMap<Socket, () => Stage>()

export const noteStage = (socket: Socket, stageOf: () => Stage): void => void stages.set(socket, stageOf)

/** Connections of one address. A page takes six while it loads, a player two: so three hundred may come together. */
export const MOST_SOCKETS = 2000
/** Of all addresses together: each takes some 50 KB of memory, though it may say nothing. */
export const MOST_IN_ALL = 10_000
let inAll = 0

let isCalled = false

/** Tells whether somebody has called since this was last asked. */
export function hasBeenCalled(): boolean {
  const has = isCalled
  isCalled = false
  return has
}

/** Takes a call. Where there are too many, at its address or in all, one gives way: then at the address that has most. */
export function takeCall(socket: Socket): void {
  isCalled = true
  inAll++
  const caller = callerOf(socket)
  caller.sockets.add(socket)
  noteStage(socket, () => 'entrance')
  socket.once('close', () => {
    inAll--
    caller.sockets.delete(socket)
  })
  if (caller.sockets.size > MOST_SOCKETS) endOneOf(caller, socket)
  else if (inAll > MOST_IN_ALL) endOneOf(mostCrowded(), socket)
}

const mostCrowded = (): Caller =>
  [...callers.values()].reduce((most, each) => (each.sockets.size > most.sockets.size ? each : most))

/**
 * One on which nobody plays gives way. Anybody can call or log in a thousand times, and would keep all others there out: so it
 * is the oldest of those who have logged in, or of those who haven't, whichever are more.
 */
function endOneOf(caller: Caller, socket: Socket): void {
  const othersAt = (stage: Stage) =>
    [...caller.sockets].filter(each => each !== socket && stages.get(each)?.() === stage)
  const [entering, loggingIn] = [othersAt('entrance'), othersAt('login')]
  const [oldest = socket] = entering.length > loggingIn.length ? entering : loggingIn
  oldest.destroy()
}
