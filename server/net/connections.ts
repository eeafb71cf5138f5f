import { randomBytes } from 'node:crypto'
import type { Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Accounts } from '../accounts'
import { watchMidnight } from '../midnight'
import { type Game, MOST_BYTES } from '../player'
import { after, runTimers, TICK_MS } from '../time'
import { isForeign, pathOf } from './addresses'
import { Conversation } from './conversation'
import { watchMemory } from './memory'
import { askerOf, inTurn } from './turns'

/**
 * How often a client is asked whether its line still holds. Browsers answer by themselves, also for a page that is hidden.
 */
const ASK_MS = 30_000
/** While the server was busy, an answer may have come that it hasn't read. */
const READS_MS = 1000

/** Of the client's two connections: to the game, and to the fight that a match leads to. */
const PATHS = ['/logic', '/fight']

/**
 * Of one message, as it is sent and as it comes: each piece takes hundreds of bytes, however little it holds. Browsers send a
 * message as one, and a slow line brings the longest in 250 pieces.
 */
const MOST_PIECES = { maxFragments: 50, maxBufferedChunks: 300 }

export interface Connections {
  readonly game: Game
  stop(): void
}

/** Takes the client's connections on the port of an HTTP server. `isLocal`: it serves only its own machine. */
export function acceptConnections(http: Server, accounts: Accounts, isLocal: boolean): Connections {
  const game: Game = { accounts, players: new Map(), hasTutorial: true }
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES, ...MOST_PIECES })
  http.on('upgrade', (request, socket, head) => {
    // A connection that is reset has an error, and one that nobody listens to would end the server.
    socket.on('error', () => socket.destroy())
    const path = pathOf(request)
    const refusal = !PATHS.includes(path) ? '404 Not Found' : isForeign(request, isLocal) && '403 Forbidden'
    // Else it would stay open until the client hangs up, too.
    if (refusal) socket.end(`HTTP/1.1 ${refusal}\r\n\r\n`, () => socket.destroy())
    else {
      const hangUp = () => socket.destroy()
      const leaveLine = inTurn(askerOf(request.socket, 'entrance'), () => {
        // Else each connection would keep all that its call has brought.
        socket.off('end', hangUp).off('close', leaveLine)
        sockets.handleUpgrade(request, socket, head, client => new Conversation(client, game, path, request))
      })
      socket.once('end', hangUp).once('close', leaveLine)
    }
  })
  const ticking = setInterval(runTimers, TICK_MS).unref()
  const stopWatching = watchMidnight(game)
  const stopAsking = endDeadLines(sockets)
  const stopWatchingMemory = watchMemory(game)
  return {
    game,
    stop: () => {
      clearInterval(ticking)
      stopWatching()
      stopAsking()
      stopWatchingMemory()
      for (const client of sockets.clients) client.terminate()
      for (const player of game.players.values()) player.leave()
    },
  }
}

/**
 * A phone that loses its network or its power ends no connection: without this, its player would count as there until the
 * server has something to tell them. Gives the function that stops this.
 */
function endDeadLines({ clients }: WebSocketServer): () => void {
  const asked = new WeakSet<WebSocket>()
  let cancel = after(ASK_MS, function ask() {
    cancel = after(ASK_MS, ask)
    for (const client of clients)
      if (asked.has(client)) after(READS_MS, () => asked.has(client) && client.terminate())
      else {
        // Who repeats it has heard it, and all that was said before. Others' unheard words would fill the memory.
        const word = randomBytes(8).toString('hex')
        asked.add(client)
        client.on('pong', function hear(answer) {
          if (String(answer) !== word) return
          asked.delete(client)
          client.off('pong', hear)
        })
        client.ping(word)
      }
  })
  return () => cancel()
}
