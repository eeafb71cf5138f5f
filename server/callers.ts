import { isIPv6, type Socket } from 'node:net'

// Nobody fills the server with connections that say nothing. Behind one address there may be a family, or a school.

/** Of one address. A page takes six while it loads, a player two. */
const MOST = 1000

/** Where a call comes from. By IPv6 each household has a whole net of addresses: their first half names it. */
export function callerOf({ remoteAddress = '' }: Pick<Socket, 'remoteAddress'>): string {
  if (!isIPv6(remoteAddress) || remoteAddress.includes('.')) return remoteAddress
  const [first, last] = remoteAddress.split('::').map(part => part.split(':'))
  const left = last ? Array(Math.max(0, 8 - first.length - last.length)).fill('0') : []
  return [...first, ...left, ...(last ?? [])].slice(0, 4).join(':')
}

/** How far somebody has come on their connection: what they may say follows from it, and who gives way to whom. */
export type Stage = 'entrance' | 'login' | 'play'

const byAddress = new Map<string, Set<Socket>>()
const stages = new WeakMap<Socket, Stage>()

export const noteStage = (socket: Socket, stage: Stage): void => void stages.set(socket, stage)

/**
 * Takes a call. Where an address has too many connections, one on which nobody plays gives way: the oldest on which nobody
 * has logged in, or else the oldest without a role. Anybody can log in a thousand times, and would keep all others there out.
 */
export function takeCall(socket: Socket): void {
  const caller = callerOf(socket)
  const all = byAddress.get(caller) ?? new Set()
  byAddress.set(caller, all.add(socket))
  noteStage(socket, 'entrance')
  socket.once('close', () => {
    all.delete(socket)
    if (!all.size) byAddress.delete(caller)
  })
  if (all.size <= MOST) return
  const oldest = (stage: Stage) => [...all].find(each => each !== socket && stages.get(each) === stage)
  ;(oldest('entrance') ?? oldest('login') ?? socket).destroy()
}
