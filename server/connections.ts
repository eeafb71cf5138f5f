import type { Server } from 'node:http'
import { WebSocketServer } from 'ws'

/** The largest message that a client may send. */
const MOST_BYTES = 1 << 20

/** The client's two connections, by path: to the game, and to the fight that a match leads to. */
export const CONNECTIONS = ['/logic', '/fight'] as const

export interface Connections {
  stop(): void
}

/** Takes the client's connections on the port of an HTTP server. */
export function acceptConnections(http: Server): Connections {
  const ends = new Map(
    CONNECTIONS.map(path => [
      path as string,
      new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES }),
    ]),
  )
  http.on('upgrade', (request, socket, head) => {
    const end = ends.get(request.url?.split('?')[0] ?? '')
    // Other listeners may take other paths: live reload does.
    if (end) end.handleUpgrade(request, socket, head, client => end.emit('connection', client, request))
    else if (http.listenerCount('upgrade') === 1) socket.end('HTTP/1.1 404 Not Found\r\n\r\n')
  })
  // A client that breaks the rules of the connection is cut off; that is no error of the server's.
  for (const end of ends.values())
    end.on('connection', client => client.on('error', () => client.terminate()))
  return {
    stop: () => {
      for (const end of ends.values()) for (const client of end.clients) client.terminate()
    },
  }
}
