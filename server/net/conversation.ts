import { randomBytes } from 'node:crypto'
import type { IncomingMessage } from 'node:http'
import type { Socket } from 'node:net'
import type { WebSocket } from 'ws'
import { type Frame, Frames, REPLACED } from '@/common/net/Frames'
import { allowing } from '../allowance'
import { type Game, isMeant, MOST_BYTES, Player } from '../player'
import { after } from '../time'
import { hostOf } from './addresses'
import { callerOf, noteStage, type Stage } from './callers'
import { isFlood, receive } from './requests'
import { askerOf, inTurn } from './turns'

/** The smallest message that a client may send is one frame without content. */
const LEAST_BYTES = 20
/** So much anybody can say in all who plays no role yet. */
const MOST_BYTES_BEFORE = 64 << 10
/** So much of what it has said may wait for an answer. */
const MOST_WAITING = 2 * MOST_BYTES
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
const TURN_MS = 5
/** Signs of life are read without a turn. A page gives one when it is asked, twice a minute. */
const mayGiveSign = allowing<WebSocket>({ aSecond: 1, atOnce: 10 })

/** What a client says on one connection, from its greeting to its last word: each message is answered in turn. */
export class Conversation {
  private readonly socket: Socket
  /** A new one, until the client's greeting tells that it has been here before. */
  private player: Player
  private hasGreeted = false
  /** What it has said waits for its turn. */
  private isBehind = false
  /** It has gone for good, and what it has said before is still to be answered. */
  private farewell: number | undefined
  private endWait: (() => void) | undefined
  private leaveLine: (() => void) | undefined

  constructor(
    private readonly client: WebSocket,
    game: Game,
    path: string,
    request: IncomingMessage,
  ) {
    const { socket } = request
    const session = randomBytes(16).toString('hex')
    this.socket = socket
    this.player = new Player(game, session, path, hostOf(request), callerOf(socket))
    noteStage(socket, () => this.stage)
    const endStay = after(LOGIN_MS, () => this.player.account || client.terminate())
    // A client that breaks the rules of the connection is cut off; that is no error of the server's.
    client.on('error', () => client.terminate())
    client.on('close', code => {
      endStay()
      this.waitForMore(false)
      if (this.isBehind && isMeant(code)) this.farewell = code
      else {
        this.leaveLine?.()
        this.part(code)
      }
    })
    // Reading takes time, too, and nobody waits their turn for it.
    socket.on('data', () => {
      if (socket.bytesRead > MOST_BYTES_BEFORE && this.player.stage !== 'play') client.terminate()
    })
    client.on('message', (data: Buffer) => this.hear(data))
    for (const sign of ['ping', 'pong']) client.on(sign, () => mayGiveSign(client) || client.terminate())
  }

  /** For whoever calls when there are too many. */
  private get stage(): Stage {
    const { client, player } = this
    // It is being closed, and its client may never say the last word.
    if (client.readyState !== client.OPEN) return 'entrance'
    // Anybody can log in with a thousand new names. A name that has a role is one of few, and no crowd drives it out.
    return player.account?.roles?.length ? 'play' : player.stage
  }

  private hear(data: Buffer): void {
    const { frames } = this.player
    // Thousands of tiny messages would keep the server from all others.
    if (data.length < LEAST_BYTES || frames.waiting >= MOST_WAITING) {
      this.client.terminate()
      return
    }
    frames.add(data)
    if (this.isBehind) this.client.pause()
    else this.answerSoon()
  }

  private waitForMore(isExpected: boolean): void {
    if (isExpected) {
      this.endWait ??= after(PATIENCE_MS, () => this.client.terminate())
      return
    }
    this.endWait?.()
    this.endWait = undefined
  }

  private answerSoon(): void {
    this.isBehind = true
    this.waitForMore(true)
    this.leaveLine = inTurn(askerOf(this.socket, this.player.stage), () => this.answer())
  }

  private answer(): void {
    const { client } = this
    this.isBehind = false
    client.resume()
    // What is left of a broken connection is answered when that is taken up again. One that is just closing may have brought
    // its client's last word with it.
    if (client.readyState === client.CLOSED && this.farewell === undefined) return
    try {
      this.answerForATurn()
    } catch {
      client.terminate()
    }
    if (this.farewell !== undefined && !this.isBehind) this.part(this.farewell)
  }

  private answerForATurn(): void {
    const { frames } = this.player
    const turnEnds = performance.now() + TURN_MS
    const isLate = () => frames.waiting > 0 && performance.now() > turnEnds
    for (let frame = frames.take(); frame; frame = isLate() ? undefined : frames.take()) this.take(frame)
    if (isLate()) this.answerSoon()
    else this.waitForMore(!this.player.account && frames.waiting > 0)
  }

  /** The client's first word is its greeting, and the only one that is no message. */
  private take(frame: Frame): void {
    const greeting = Frames.greeting(frame)
    if (!this.hasGreeted && greeting) this.welcome(greeting)
    else if (this.hasGreeted && !frame.isControl && !isFlood(this.player)) receive(this.player, frame)
    else throw new Error('A client speaks out of turn, or without end')
  }

  /**
   * Gives the client the place that it had before its connection broke, or a new one. None, if another client of the same
   * player has taken it: this one's line was dead by then, and it would send the other away in turn.
   */
  private welcome({ session, received }: { session: string; received: number }): void {
    const { client, player } = this
    const { players } = player.game
    if ([...players.values()].some(other => other.hasReplaced(session))) {
      client.close(REPLACED)
      return
    }
    const known = players.get(session)
    const missing = known?.path === player.path ? known.frames.after(received) : undefined
    if (known && missing) this.player = known
    this.hasGreeted = true
    this.player.join(client, missing ?? [])
  }

  private part(code: number): void {
    const { game, caller } = this.player
    this.player.part(this.client, code)
    // Who has gone for good takes no place. Thousands may go at once.
    if (!game.players.has(this.player.session)) return
    const away = [...game.players.values()].filter(each => !each.isConnected && each.caller === caller)
    // Anybody can log in with hundreds of names: they push out nobody who was just playing.
    if (away.length > MOST_AWAY) (away.find(({ stage }) => stage !== 'play') ?? away[0]).leave()
  }
}
