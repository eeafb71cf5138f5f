import { randomBytes } from 'node:crypto'
import type { IncomingMessage, Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import { type Frame, Frames, REPLACED } from '@/common/net/Frames'
import type { Accounts } from '../accounts'
import { watchMidnight } from '../midnight'
import { type Game, MOST_BYTES, Player } from '../player'
import { after, runTimers, TICK_MS } from '../time'
import { hostOf, isForeign, pathOf } from './addresses'
import { receive } from './requests'

/**
 * How often a client is asked whether its line still holds. Browsers answer by themselves, also for a page that is hidden.
 */
const ASK_MS = 30_000

/** Of the client's two connections: to the game, and to the fight that a match leads to. */
const PATHS = ['/logic', '/fight']

export interface Connections {
  readonly game: Game
  stop(): void
}

/** Takes the client's connections on the port of an HTTP server. `isLocal`: it serves only its own machine. */
export function acceptConnections(http: Server, accounts: Accounts, isLocal: boolean): Connections {
  const game: Game = { accounts, players: new Map(), hasTutorial: true }
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES })
  http.on('upgrade', (request, socket, head) => {
    // A connection that is reset has an error, and one that nobody listens to would end the server.
    socket.on('error', () => socket.destroy())
    const path = pathOf(request)
    const refusal = !PATHS.includes(path) ? '404 Not Found' : isForeign(request, isLocal) && '403 Forbidden'
    if (refusal) socket.end(`HTTP/1.1 ${refusal}\r\n\r\n`, () => socket.destroy())
    else sockets.handleUpgrade(request, socket, head, client => converse(client, game, path, request))
  })
  const ticking = setInterval(runTimers, TICK_MS).unref()
  const stopWatching = watchMidnight(game)
  const stopAsking = endDeadLines(sockets)
  return {
    game,
    stop: () => {
      clearInterval(ticking)
      stopWatching()
      stopAsking()
      for (const client of sockets.clients) client.terminate()
      for (const player of game.players.values()) player.leave()
    },
  }
}

/** What a client says on one connection, from its greeting to its last word. */
function converse(client: WebSocket, game: Game, path: string, request: IncomingMessage): void {
  /** A new one, until the client's greeting tells that it has been here before. */
  let player = new Player(game, randomBytes(16).toString('hex'), path, hostOf(request))
  let hasGreeted = false

  function take(frame: Frame): void {
    // The client's first word is its greeting, and the only one that is no message.
    const greeting = hasGreeted ? undefined : Frames.greeting(frame)
    if (greeting) player = welcome(client, player, greeting)
    else if (hasGreeted && !frame.isControl) receive(player, frame)
    else throw new Error('A client speaks out of turn')
    hasGreeted = true
  }

  client.on('message', (data: Buffer) => {
    const { frames } = player
    try {
      frames.add(data)
      for (let frame = frames.take(); frame; frame = frames.take()) take(frame)
    } catch {
      client.terminate()
    }
  })
  // A client that breaks the rules of the connection is cut off; that is no error of the server's.
  client.on('error', () => client.terminate())
  client.on('close', code => player.part(client, code))
}

/**
 * Gives the client the place that it had before its connection broke, or the new one. None, if another client of the same
 * player has taken it: this one's line was dead by then, and it would send the other away in turn.
 */
function welcome(
  client: WebSocket,
  fresh: Player,
  { session, received }: { session: string; received: number },
): Player {
  const { players } = fresh.game
  if ([...players.values()].some(other => other.hasReplaced(session))) {
    client.close(REPLACED)
    return fresh
  }
  const known = players.get(session)
  const missing = known?.path === fresh.path ? known.frames.after(received) : undefined
  const player = known && missing ? known : fresh
  player.join(client, missing ?? [])
  return player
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
      if (asked.has(client)) client.terminate()
      else {
        asked.add(client)
        client.once('pong', () => asked.delete(client))
        client.ping()
      }
  })
  return () => cancel()
}
