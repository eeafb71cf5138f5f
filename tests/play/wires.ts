import { subscribe } from 'node:diagnostics_channel'
import type { Socket } from 'node:net'

/**
 * Client and server of a test talk over real connections, which take real time: more of it on a busy machine. Game
 * time must not pass meanwhile, or the client would give up a reply that is only late. Both ends are in this process,
 * so it can be counted what one has written and the other has not read.
 */
interface Wire {
  client?: Socket
  server?: Socket
}

const calling = new Set<Socket>()
/** By the ports of both ends. */
const wires = new Map<string, Wire>()

function join(end: keyof Wire, socket: Socket): void {
  const { localPort, remotePort } = socket
  const ports = end === 'client' ? `${localPort} ${remotePort}` : `${remotePort} ${localPort}`
  wires.set(ports, { ...wires.get(ports), [end]: socket })
}

subscribe('net.server.socket', told => join('server', (told as { socket: Socket }).socket))
subscribe('net.client.socket', told => {
  const { socket } = told as { socket: Socket }
  calling.add(socket)
  socket.once('connect', () => calling.delete(socket) && join('client', socket))
  socket.once('close', () => calling.delete(socket))
})

/** Bytes, or the news that the other end has gone. An end that doesn't listen is not waited for. */
const isComing = (from: Socket, to: Socket): boolean =>
  !to.destroyed &&
  !!to.readableFlowing &&
  (from.destroyed || (from.writableEnded && !to.readableEnded) || to.bytesRead < from.bytesWritten)

function isAnythingOnTheWires(): boolean {
  for (const [ports, { client, server }] of wires) {
    if ((client?.destroyed ?? true) && (server?.destroyed ?? true)) wires.delete(ports)
    else if (!server || (client && (isComing(client, server) || isComing(server, client)))) return true
  }
  return calling.size > 0
}

/** Lets everything in this process have its turn, until all that was sent has come and nothing else `isBusy`. */
export async function settle(isBusy = (): unknown => false): Promise<void> {
  for (let quiet = 0; quiet < 2; quiet++) {
    await new Promise(done => setImmediate(done))
    if (isBusy() || isAnythingOnTheWires()) quiet = -1
  }
}
