import type { IncomingHttpHeaders, Server } from 'node:http'
import { isIP } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Accounts } from './accounts'
import { Conversation } from './conversation'
import { catchUp } from './days'
import { holdsDay } from './lasting'
import { type Game, MOST_BYTES, type Player } from './player'
import { after, dayOf, pieceByPiece, runTimers, TICK_MS } from './time'
import { askerOf, inTurn } from './turns'

/**
 * How often a client is asked whether its line still holds. Browsers answer by themselves, also for a page that is hidden.
 */
const ASK_MS = 30_000

/** The client's two connections, by path: to the game, and to the fight that a match leads to. */
const CONNECTIONS = ['/logic', '/fight'] as const

export interface Connections {
  readonly game: Game
  stop(): void
}

/** Takes the client's connections on the port of an HTTP server. `isLocal`: it serves only its own machine. */
export function acceptConnections(http: Server, accounts: Accounts, isLocal: boolean): Connections {
  const game: Game = { accounts, players: new Map(), hasTutorial: true }
  const ends = new Map(
    CONNECTIONS.map(path => [
      path as string,
      new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES }),
    ]),
  )
  http.on('upgrade', (request, socket, head) => {
    // A connection that is reset has an error, and one that nobody listens to would end the server.
    socket.on('error', () => socket.destroy())
    const end = ends.get(request.url?.split('?')[0] ?? '')
    if (end && isForeign(request.headers, isLocal)) socket.end('HTTP/1.1 403 Forbidden\r\n\r\n')
    else if (end)
      inTurn(askerOf(request.socket, 'entrance'), () =>
        end.handleUpgrade(request, socket, head, client => end.emit('connection', client, request)),
      )
    else socket.end('HTTP/1.1 404 Not Found\r\n\r\n')
  })
  for (const [path, end] of ends)
    end.on('connection', (client, request) => new Conversation(client, game, path, request))
  const ticking = setInterval(runTimers, TICK_MS).unref()
  const stopWatching = watchMidnight(game)
  const stopAsking = endDeadLines([...ends.values()])
  return {
    game,
    stop: () => {
      clearInterval(ticking)
      stopWatching()
      stopAsking()
      for (const end of ends.values()) for (const client of end.clients) client.terminate()
      for (const player of game.players.values()) player.leave()
    },
  }
}

/**
 * A browser names the site whose page asks. Only the game's own may, or any site could play for its visitors. Any site can
 * have its name point at this machine, too: so no name but its own is believed where only this machine is served.
 */
function isForeign({ origin, host }: IncomingHttpHeaders, isLocal: boolean): boolean {
  if (origin === undefined) return false
  if (!URL.canParse(origin)) return true
  const page = new URL(origin)
  return page.host !== host || (isLocal && page.hostname !== 'localhost' && !isAddress(page.hostname))
}

const isAddress = (hostname: string): boolean => isIP(hostname.replace(/^\[|\]$/g, '')) > 0

/**
 * At midnight, begins the new day of all who are playing, or after what they have begun before it. Gives the function that
 * stops this.
 */
function watchMidnight({ players }: Game): () => void {
  let day = dayOf()
  let waiting: Player[] = []
  let cancel = after(0, function look() {
    if (day !== dayOf()) {
      waiting = [...players.values()].filter(({ isPresent }) => isPresent)
      for (const player of waiting) player.isDayDue = !holdsDay(player)
    }
    day = dayOf()
    waiting = waiting.filter(({ isPresent }) => isPresent)
    const next = waiting.find(player => !holdsDay(player))
    waiting = waiting.filter(player => player !== next)
    const begin = () => {
      if (!next) return
      next.isDayDue = false
      catchUp(next.role)
    }
    cancel = pieceByPiece('A new day', begin, look)
  })
  return () => cancel()
}

/**
 * A phone that loses its network or its power ends no connection: without this, its player would count as there until the
 * server has something to tell them. Gives the function that stops this.
 */
function endDeadLines(ends: readonly WebSocketServer[]): () => void {
  const asked = new WeakSet<WebSocket>()
  let cancel = after(ASK_MS, function ask() {
    cancel = after(ASK_MS, ask)
    for (const client of ends.flatMap(({ clients }) => [...clients]))
      if (asked.has(client)) client.terminate()
      else {
        asked.add(client)
        client.once('pong', () => asked.delete(client))
        client.ping()
      }
  })
  return () => cancel()
}
