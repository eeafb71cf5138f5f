import type { WebSocket } from 'ws'
import { type Frame, Frames, REPLACED } from '@/common/net/Frames'
import type { Codec, Given, Message } from '@/common/net/Message'
import { fight } from '@/modules/protocol/fight'
import { login } from '@/modules/protocol/login'
import { role } from '@/modules/protocol/role'
import type { Account, Accounts } from './accounts'
import { allowing } from './allowance'
import { type Answering, SILENCE } from './answering'
import { catchUp, onItsDay } from './days'
import { tellFeatures } from './features'
import { claims } from './lasting'
import { robotMatchOf } from './matches/robotBattles'
import { answerings } from './messages'
import { noteReply, renewPages } from './openPages'
import { playerOf, type Role, worldOf } from './roles'
import { after, logged, present } from './time'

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
export const isMeant = (code: number): boolean => [1000, 1001, 1005].includes(code)
/** What a client may ask before it has said who it is. */
const ENTRANCES: readonly number[] = [login.Login_Validate.id, fight.Fight_Role_Login.id]
const ofFight = new Set(Object.values(fight).map(({ id }) => id))
/** The largest message of somebody who has not yet said who they play, and of others: a battle's scene may have 40,000. */
export const MOST_BYTES = { before: 8 << 10, after: 128 << 10 }
/** Only battles have much to tell. A long list of anything else would keep the server from all others for too long. */
const MOST_BYTES_AT_HOME = 16 << 10
const ofBattle = new Set([...ofFight, role.Role_UpLoadRobotFightScene.id])
/**
 * So much a role may ask for, whatever it is: each request may be heard by others, too. Who taps as fast as they can doesn't
 * come near it, nor a client that says at once what its broken line has held back.
 */
const mayRequest = allowing<Role>(20, 1000)
/** Whoever asks and never listens would fill the server's memory with replies. A login has a twentieth of it. */
const MOST_UNHEARD = 4 << 20
/** So many clients of a player that were sent away are remembered. */
const MOST_REPLACED = 20

/** Who plays on this server. */
export interface Game {
  readonly accounts: Accounts
  /** By their sessions; who is away for a moment still belongs to them. */
  readonly players: Map<string, Player>
  /** Whether new roles that are no veterans begin with the tutorial. */
  hasTutorial: boolean
}

/** A client does what it may not. That is no fault of the server's, and takes a line in its log. */
class Misuse extends Error {}

/** In an hour: else whoever goes on and on would fill the disk, and nothing could be saved any more. */
const MOST_LINES = 1000
const noted = { hour: 0, lines: 0 }

function note(id: number, { message }: Misuse): void {
  const hour = Math.floor(present() / 3600)
  if (noted.hour !== hour) Object.assign(noted, { hour, lines: 0 })
  if (noted.lines++ < MOST_LINES) console.warn(`Message ${id}: ${message}`)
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
  /** It is past midnight, and their new day begins in a moment. Until then they go on with the old one. */
  isDayDue = false
  /** Of the checks in all frames that follow the next reply. */
  key = 0
  /** The sessions whose place this one has taken. Their clients may not have heard of it. */
  private replaced: readonly string[] = []

  readonly frames: Frames
  private socket: WebSocket | undefined
  private endAbsence: (() => void) | undefined
  private index = 0
  private sequel: (() => void) | undefined
  /** Keeps the pages of all players true, once the reply is sent. */
  private told: (() => void) | undefined

  constructor(
    readonly game: Game,
    readonly session: string,
    /** Which of the two connections it is. */
    readonly path: string,
    /** The name and port by which the client has reached the server. */
    readonly host = 'localhost',
    /** Where the client's calls come from. */
    readonly address = '',
  ) {
    this.frames = new Frames(() => ++this.index)
    this.frames.mostBytes = MOST_BYTES.before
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
    this.sendWritten(message.id, message.reply.encode(content as R))
  }

  /** What many hear is written only once. */
  sendWritten(id: number, content: Uint8Array): void {
    this.say(this.frames.put(id, content))
  }

  private say(bytes: Uint8Array): void {
    this.socket?.send(bytes)
    if (this.socket && this.socket.bufferedAmount > MOST_UNHEARD) this.socket.terminate()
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
      this.replaced = [...other.replaced, other.session].slice(-MOST_REPLACED)
      other.leave(REPLACED)
    }
    this.account = account
    this.zone = zone
    if (this.path === '/fight') this.frames.mostBytes = MOST_BYTES.after
  }

  /** Anybody can log in with thousands of names, but not make as many roles. */
  choose(role: Role): void {
    this.chosen = role
    this.frames.mostBytes = MOST_BYTES.after
  }

  /** Battles have much to tell. Until somebody plays, they have little to say. */
  get maySayMuch(): boolean {
    return this.frames.mostBytes === MOST_BYTES.after
  }

  /** Their login is over. What that costs doesn't count against them. */
  get isPlaying(): boolean {
    return this.knowsRole || (this.path === '/fight' && !!this.account)
  }

  /** Whether one request more is no flood. Of what a fight tells, that looks after itself. */
  mayAskMore(): boolean {
    return !this.chosen || mayRequest(this.chosen)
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

  /** A battle's connection takes nothing else: so nobody plays a role on two. */
  private mayAsk(id: number): boolean {
    return (this.path !== '/fight' || ofFight.has(id)) && (!!this.account || ENTRANCES.includes(id))
  }

  /** A video or a payment may hold up the player's new day. */
  private onOwnDay<T>(work: () => T): T {
    return this.isPresent ? onItsDay(this.role, work) : work()
  }

  /** Gives nothing if the message is refused. */
  private answer(known: Answering, content: Uint8Array): unknown {
    const { message } = known
    try {
      if (content.length > MOST_BYTES_AT_HOME && !ofBattle.has(message.id))
        throw new Misuse('It is too long.')
      const asked = read(message, content)
      const reply = known.answer(asked, this)
      if (reply && reply !== SILENCE) this.told = () => noteReply(this, known, asked, reply)
      return reply
    } catch (error) {
      if (error instanceof Misuse) note(message.id, error)
      else console.error(`Message ${message.id}:`, error)
      return undefined
    }
  }

  /** Answers a message. The client hears of one that has no answer, so that nobody waits for it. */
  receive({ id, body }: Frame): void {
    // A player who was sent away may still have messages under way.
    if (!this.socket) return
    const known = this.mayAsk(id) ? answerings.get(id) : undefined
    const isClaim = known && claims(this, known.message)
    // A message may come between midnight and the server's next look at its clock.
    if (this.isPresent && !isClaim && !this.isDayDue) logged('A new day', () => catchUp(this.role))
    const reply = known && this.onOwnDay(() => this.answer(known, body.subarray(4)))
    if (known && reply && reply !== SILENCE) this.send(known.message as Message & { reply: Codec }, reply)
    else if (!reply && (!known || known.message.reply)) this.say(this.frames.refuse(id))
    if (this.key !== this.frames.key) this.frames.key = this.key
    const { sequel } = this
    this.sequel = undefined
    if (reply && sequel) logged(`Message ${id}`, () => this.onOwnDay(sequel))
    const { told } = this
    this.told = undefined
    if (told && this.isPresent) logged(`After message ${id}`, told)
  }
}

function read({ request }: Message, content: Uint8Array): unknown {
  try {
    return request!.decode(content)
  } catch (error) {
    throw new Misuse(`It cannot be read. ${(error as Error).message}`)
  }
}
