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

const byAddress = new Map<string, Set<Socket>>()
/** On which somebody has logged in, and whether they play a role by now. */
const players = new WeakMap<Socket, { readonly isPlaying: boolean }>()

export const admit = (socket: Socket, isPlaying: boolean): void => void players.set(socket, { isPlaying })

/**
 * Takes a call. Where an address has too many connections, one on which nobody plays gives way: the oldest on which nobody
 * has logged in, or else the oldest without a role. Anybody can log in a thousand times, and would keep all others there out.
 */
export function takeCall(socket: Socket): void {
  const caller = callerOf(socket)
  const all = byAddress.get(caller) ?? new Set()
  byAddress.set(caller, all.add(socket))
  socket.once('close', () => {
    all.delete(socket)
    if (!all.size) byAddress.delete(caller)
  })
  if (all.size <= MOST) return
  const others = [...all].filter(each => each !== socket)
  const idle = others.find(each => !players.has(each)) ?? others.find(each => !players.get(each)!.isPlaying)
  ;(idle ?? socket).destroy()
}
