import { randomBytes } from 'node:crypto'
import type { IncomingHttpHeaders, IncomingMessage, Server } from 'node:http'
import { isIP } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import { Frames, REPLACED } from '@/common/net/Frames'
import { clock } from '@/engine/clock'
import type { Accounts } from './accounts'
import { admit, callerOf } from './callers'
import { catchUp } from './days'
import { holdsDay } from './lasting'
import { type Game, isMeant, MOST_BYTES, Player } from './player'
import { after, dayOf, logged, runTimers } from './time'
import { askerOf, inTurn } from './turns'

/** The smallest message that a client may send is one frame without content. */
const LEAST_BYTES = 20
/** So much anybody can say in all who plays no role yet. */
const MOST_BYTES_BEFORE = 64 << 10
/** So much of what it has said may wait for an answer. */
const MOST_WAITING = 2 * MOST_BYTES.after
/**
 * Until somebody has logged in, whatever they begin to say must be said within this time. Nor may anybody be behind for
 * longer.
 */
const PATIENCE_MS = 10_000
/** A page calls the server while it still loads. Whoever hasn't logged in after so long has other things in mind. */
const LOGIN_MS = 2 * 60_000
/** So many players of one address may be away for a moment. Each has up to a megabyte that they may not have heard. */
const MOST_AWAY = 300
/** So long a client is answered before the others have their turn. */
const TURN_MS = 20
/** How often the server looks at its clock. */
const TICK_MS = 50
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
      new WebSocketServer({ noServer: true, maxPayload: MOST_BYTES.after }),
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
    end.on('connection', (client, request) => serve(client, game, path, request))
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

/** Hundreds of new days at once would stop all battles for seconds. After each there is a pause, so many times as long. */
const DAY_PAUSES = 4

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
    const begun = clock.now()
    if (next) {
      waiting = waiting.filter(player => player !== next)
      next.isDayDue = false
      logged('A new day', () => catchUp(next.role))
    }
    cancel = after(Math.max(TICK_MS, DAY_PAUSES * (clock.now() - begun)), look)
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

function serve(client: WebSocket, game: Game, path: string, { headers, socket }: IncomingMessage): void {
  const reached = URL.canParse(`http://${headers.host}`) ? headers.host : undefined
  const fresh = new Player(game, randomBytes(16).toString('hex'), path, reached, callerOf(socket))
  /** Known once the client has greeted. */
  let player: Player | undefined
  /** What it has said waits for its turn. */
  let isBehind = false
  /** It has gone for good, and what it has said before is still to be answered. */
  let farewell: number | undefined
  let endWait: (() => void) | undefined
  const waitForMore = (isExpected: boolean): void => {
    if (isExpected) endWait ??= after(PATIENCE_MS, () => client.terminate())
    else endWait = endWait?.() as undefined
  }
  const endStay = after(LOGIN_MS, () => player?.account || client.terminate())
  // A client that breaks the rules of the connection is cut off; that is no error of the server's.
  client.on('error', () => client.terminate())
  client.on('close', code => {
    endStay()
    waitForMore(false)
    if (isBehind && isMeant(code)) farewell = code
    else part(code)
  })
  // Reading takes time, too, and nobody waits their turn for it.
  socket.on('data', () => {
    if (socket.bytesRead > MOST_BYTES_BEFORE && !(player ?? fresh).maySayMuch) client.terminate()
  })
  client.on('message', (data: Buffer) => {
    const { frames } = player ?? fresh
    // Thousands of tiny messages would keep the server from all others.
    const isSound = data.length >= LEAST_BYTES && frames.waiting < MOST_WAITING
    if (isSound) frames.add(data)
    if (!isSound) client.terminate()
    else if (isBehind) client.pause()
    else answerSoon()
  })

  function answerSoon(): void {
    isBehind = true
    waitForMore(true)
    inTurn(askerOf(socket, player?.isPlaying ? 'play' : player?.account ? 'login' : 'entrance'), answer)
  }

  function answer(): void {
    isBehind = false
    client.resume()
    // What is left of a broken connection is answered when that is taken up again. One that is just closing may have brought
    // its client's last word with it.
    if (client.readyState === client.CLOSED && farewell === undefined) return
    const { frames } = player ?? fresh
    const turnEnds = performance.now() + TURN_MS
    let isLate = false
    try {
      for (let frame = frames.take(); frame; frame = isLate ? undefined : frames.take()) {
        const greeting = Frames.greeting(frame)
        // The client's first word is its greeting, and the only one that is no message.
        if (!player && greeting) player = welcome(client, fresh, greeting)
        else if (player?.mayAskMore() && !frame.isControl) player.receive(frame)
        else throw new Error('A client speaks out of turn, or without end')
        isLate = frames.waiting > 0 && performance.now() > turnEnds
      }
      if (isLate) answerSoon()
      else waitForMore(!player?.account && frames.waiting > 0)
    } catch {
      client.terminate()
    }
    if (player?.account) admit(socket)
    if (farewell !== undefined && !isBehind) part(farewell)
  }

  function part(code: number): void {
    player?.part(client, code)
    const { players } = game
    const away = [...players.values()].filter(each => !each.isConnected && each.address === fresh.address)
    if (away.length > MOST_AWAY) away[0].leave()
  }
}

/**
 * Gives the client the place that it had before its connection broke, or the new one. None, if another client of the same
 * player has taken it: this one's line was dead by then, and it would send the other away in turn.
 */
function welcome(
  client: WebSocket,
  fresh: Player,
  { session, received }: { session: string; received: number },
): Player | undefined {
  const { players } = fresh.game
  if ([...players.values()].some(other => other.hasReplaced(session))) {
    client.close(REPLACED)
    return undefined
  }
  const known = players.get(session)
  const missing = known?.path === fresh.path ? known.frames.after(received) : undefined
  const player = known && missing ? known : fresh
  player.join(client, missing ?? [])
  return player
}
