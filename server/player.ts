import type { WebSocket } from 'ws'
import { Frames, REPLACED } from '@/common/net/Frames'
import type { Codec, Given, Message } from '@/common/net/Message'
import type { Account, Accounts } from './accounts'
import { Misuse } from './answering'
import { onItsDay } from './days'
import { tellFeatures } from './features'
import { robotMatchOf } from './matches/robotBattles'
import { renewPages } from './openPages'
import { playerOf, type Role, worldOf } from './roles'
import { after } from './time'

/** So long a player's connection may be broken before they have to log in again. */
const ABSENCE_MS = 5 * 60_000
/**
 * The same in a battle against a robot: it stands still on a phone that is put away, and a login after so long would find it
 * lost.
 */
const PAUSE_MS = 30 * 60_000
/**
 * How a connection ends that nobody takes up again: by its client's wish, or with the page, which a browser tells by 1001.
 */
const isMeant = (code: number): boolean => [1000, 1001, 1005].includes(code)
/** The largest message of a client: a battle's scene has up to 8000. */
export const MOST_BYTES = 128 << 10

/** Who plays on this server. */
export interface Game {
  readonly accounts: Accounts
  /** By their sessions; who is away for a moment still belongs to them. */
  readonly players: Map<string, Player>
  /** Whether new roles that are no veterans begin with the tutorial. */
  hasTutorial: boolean
}

/** One who plays: on one connection, though that may break and be taken up again. */
export class Player {
  /** Set by the login. */
  account: Account | undefined
  zone = 0
  /** Set when the player has chosen it. */
  chosen: Role | undefined
  /** Their client has the role's data. Until then it couldn't read what changes in them, and needn't. */
  knowsRole = false
  /** The sessions whose place this one has taken. Their clients may not have heard of it. */
  private replaced: readonly string[] = []

  readonly frames: Frames
  private socket: WebSocket | undefined
  private endAbsence: (() => void) | undefined
  private index = 0
  /** What happens once the present reply is sent. */
  sequel: (() => void) | undefined

  constructor(
    readonly game: Game,
    readonly session: string,
    /** Which of the two connections it is. */
    readonly path: string,
    /** The name and port by which the client has reached the server. */
    readonly host = 'localhost',
  ) {
    this.frames = new Frames(() => ++this.index)
    this.frames.mostBytes = MOST_BYTES
  }

  /** Who plays. Asking before a role is chosen refuses the message. */
  get role(): Role {
    if (!this.chosen) throw new Misuse('No role is chosen yet.')
    this.game.accounts.changed()
    return this.chosen
  }

  /** They have chosen their role, and hear of every change to it. */
  get isPresent(): boolean {
    return !!this.chosen && playerOf(this.chosen) === this
  }

  /** Their client can hear at this moment. */
  get isConnected(): boolean {
    return !!this.socket
  }

  /** Tells the player something, as soon as they are there. */
  send<R>(message: Message & { reply: Codec<R> }, content: Given<R>): void {
    this.say(this.frames.put(message.id, message.reply.encode(content as R)))
  }

  /** The client hears that a message has no answer. */
  refuse(id: number): void {
    this.say(this.frames.refuse(id))
  }

  /** While the line is broken, the frames keep it. */
  private say(bytes: Uint8Array): void {
    this.socket?.send(bytes)
  }

  /** For an answer: what happens once its reply is sent. */
  afterReply(sequel: () => void): void {
    this.sequel = sequel
  }

  /** The client has said who plays. Another one that the same player left behind is sent away. */
  enter(account: Account, zone = 0): void {
    const { name, token } = account
    for (const other of this.game.players.values()) {
      // One without a role is a new record at each login.
      const isSame = other.account?.name === name && other.account.token === token
      if (other === this || !isSame || other.path !== this.path) continue
      this.replaced = [...other.replaced, other.session]
      other.leave(REPLACED)
    }
    this.account = account
    this.zone = zone
  }

  hasReplaced(session: string): boolean {
    return this.replaced.includes(session)
  }

  leave(code = 1000): void {
    this.endAbsence?.()
    this.game.players.delete(this.session)
    this.socket?.close(code)
    this.socket = undefined
    if (!this.isPresent) return
    worldOf(this.role).present.delete(this.role)
    tellFeatures('farewell', this.role)
    renewPages(this.role)
  }

  /** A client takes part: a new one, or one whose connection broke and that lacks some frames. */
  join(socket: WebSocket, missing: readonly Uint8Array[]): void {
    this.endAbsence?.()
    this.socket?.terminate()
    this.socket = socket
    this.game.players.set(this.session, this)
    socket.send(this.frames.greet(this.session))
    for (const bytes of missing) socket.send(bytes)
    if (this.isPresent) this.onOwnDay(() => tellFeatures('returned', this.role))
  }

  /** The connection has ended; unless that was meant, the client may soon be back. */
  part(socket: WebSocket, code: number): void {
    if (socket !== this.socket) return
    this.socket = undefined
    if (!this.account || isMeant(code)) this.leave()
    else {
      const isPausing = this.chosen && robotMatchOf(this.chosen)
      this.endAbsence = after(isPausing ? PAUSE_MS : ABSENCE_MS, () => this.leave())
    }
  }

  /** A video or a payment may hold up the player's new day. */
  onOwnDay<T>(work: () => T): T {
    return this.isPresent ? onItsDay(this.role, work) : work()
  }
}
