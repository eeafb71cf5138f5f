import type { Socket } from 'node:net'

// Nobody fills the server with connections that say nothing. Behind one address there may be a family, or a school.

/** Of one address. A page takes six while it loads, a player two. */
const MOST = 1000

const byAddress = new Map<string, Set<Socket>>()
const players = new WeakSet<Socket>()

/** A player has logged in on this connection. */
export const admit = (socket: Socket): void => void players.add(socket)

/** Takes a call. Where an address has too many connections, the oldest one that is no player's gives way. */
export function takeCall(socket: Socket): void {
  const { remoteAddress = '' } = socket
  const all = byAddress.get(remoteAddress) ?? new Set()
  byAddress.set(remoteAddress, all.add(socket))
  socket.once('close', () => {
    all.delete(socket)
    if (!all.size) byAddress.delete(remoteAddress)
  })
  if (all.size > MOST) ([...all].find(each => !players.has(each)) ?? socket).destroy()
}
