import { Dispatcher } from '@/engine/Dispatcher'
import { Socket } from '@/engine/Socket'
import { timer } from '@/engine/Timer'
import { LogUtils } from '@/utils/LogUtils'
import { type Frame, Frames } from './Frames'
import type { Closing, IDataReciever } from './IDataReciever'
import { NetCommon } from './NetCommon'

/** Before the first try to take up a broken connection, and between the others. */
const BREATH_MS = 200
const PAUSE_MS = 2000
/** After that long, a try counts as failed. */
const PATIENCE_MS = 8000

/** An answer that takes so long may never come: the connection can be dead without either end knowing. */
export const SILENCE_MS = 5000

/**
 * Closes a socket that another one will follow. Without it the server would take the player for gone. Higher codes are the
 * server's.
 */
const BACK_SOON = 4000

/** How a connection ends that the client closes itself. */
export const WISHED: Closing = { code: 1000, reason: '', wasClean: true }
const broken = (reason: string): Closing => ({ code: 1006, reason, wasClean: false })

/** The logic connection, and the fight connection of a network battle. */
export const SocketType = { logic: 0, fight: 1 } as const
export type SocketType = (typeof SocketType)[keyof typeof SocketType]

/** Where the server takes each of them. */
const PATHS = ['logic', 'fight'] as const

type SocketEvent =
  | 'EVENT_BROKEN'
  | 'EVENT_HEALED'
  /** The server has no answer to a message; tells its id. */
  | 'EVENT_REFUSED'
  /** It ended, whoever wanted that. */
  | 'EVENT_CLOSED'
  /** The server had answered, and it ended without the client's wish; tells how. */
  | 'EVENT_LOST'

/**
 * One of the client's two connections. When it breaks, it is taken up again by itself: what was sent meanwhile, or
 * got lost on the way, follows in its order, and nothing comes twice.
 */
export class SocketClient extends Dispatcher<SocketEvent> {
  /** Scheme of all connections: "wss" where the page or its host is secure. */
  static contentHeader = 'ws'

  reciever: IDataReciever | undefined
  /** Off: a break is the end. */
  healing = true

  private readonly socket = new Socket()
  private frames = new Frames(nextIndex)
  private url = ''
  /** What the server calls this connection, however often it is taken up. */
  private session = ''
  private state: 'closed' | 'opening' | 'open' | 'broken' = 'closed'
  /** Nothing has come since an answer was due. */
  private isOwed = false

  constructor(readonly type: SocketType) {
    super()
    this.socket.disableInput = true
    this.socket.on('open', this, this.onOpen)
    this.socket.on('message', this, this.onMessage)
    this.socket.on('error', this, this.onError)
    this.socket.on('close', this, this.onClosed)
  }

  /** Goes into the checks of all frames. */
  get serverKey(): number {
    return this.frames.key
  }

  set serverKey(key: number) {
    this.frames.key = key
  }

  /** Takes messages, though they may have to wait until it is taken up again. */
  get isOpen(): boolean {
    return this.state === 'open' || this.state === 'broken'
  }

  get isBroken(): boolean {
    return this.state === 'broken'
  }

  /** Calls the server before anybody has something to say: `connect` then goes on with this connection. */
  callAhead(host: string, port: string): void {
    if (this.state !== 'closed') return
    this.url = this.urlOf(host, port)
    this.socket.connectByUrl(this.url)
  }

  /** An earlier connection is dropped without a word to its owner. */
  connect(host: string, port: string): void {
    const isDropped = this.isOpen
    const url = this.urlOf(host, port)
    const isCalled = this.state === 'closed' && this.url === url && this.socket.isUnderWay
    this.reset('opening')
    this.healing = true
    this.url = url
    if (!isCalled) this.socket.connectByUrl(url)
    else if (this.socket.connected) timer.once(1, this, this.onOpen)
    timer.once(PATIENCE_MS, this, this.giveUp)
    if (isDropped) this.event('EVENT_CLOSED')
  }

  /** Tells whether the message goes out, now or as soon as the connection is taken up. */
  send(id: number, content: Uint8Array): boolean {
    if (!this.isOpen) return false
    const bytes = this.frames.put(id, content)
    if (!this.isBroken) this.socket.send(bytes)
    return true
  }

  close(): void {
    this.socket.close()
    if (this.state !== 'closed') this.end(WISHED)
  }

  /** Takes the connection up anew, whatever became of the old one. */
  renew(): void {
    if (!this.isOpen) return
    if (!this.isBroken) this.breakOff()
    timer.once(PATIENCE_MS, this, this.renew)
    this.frames.drop()
    this.socket.close(BACK_SOON)
    this.socket.connectByUrl(this.url)
  }

  /** The server owes an answer. If it says nothing at all, the connection is taken up anew. */
  expectWord(): void {
    if (this.state !== 'open' || !this.session || this.isOwed) return
    this.isOwed = true
    timer.once(SILENCE_MS, this, this.renew)
  }

  /** The server has not said a word since the client called it. */
  private giveUp(): void {
    this.socket.close()
    this.end(broken('The server says nothing'))
  }

  private breakOff(): void {
    this.state = 'broken'
    this.isOwed = false
    timer.once(BREATH_MS, this, this.renew)
    this.event('EVENT_BROKEN')
  }

  private reset(state: 'closed' | 'opening'): void {
    timer.clearAll(this)
    this.state = state
    this.isOwed = false
    this.session = ''
    this.frames = new Frames(nextIndex)
  }

  private urlOf(host: string, port: string): string {
    return `${SocketClient.contentHeader}://${host}:${port}/${PATHS[this.type]}`
  }

  private onOpen(): void {
    // `callAhead` has opened it: `connect` goes on from here.
    if (this.state === 'closed') return
    this.socket.send(this.frames.greet(this.session))
    if (this.isBroken) return
    this.state = 'open'
    this.reciever?.onConnect(this)
  }

  private onMessage(data: string | ArrayBuffer): void {
    if (this.isOwed) timer.clear(this, this.renew)
    this.isOwed = false
    if (typeof data === 'string') {
      this.reciever?.recieveString(data)
      return
    }
    const { frames } = this
    try {
      frames.add(new Uint8Array(data))
      // A message may close the connection, or open another.
      while (frames === this.frames) {
        const frame = frames.take()
        if (!frame) return
        this.onFrame(frame)
      }
    } catch (error) {
      LogUtils.error(`The connection "${PATHS[this.type]}" breaks:`, error)
      this.socket.close(BACK_SOON)
      this.onClosed(broken('The server cannot be understood'))
    }
  }

  private onFrame(frame: Frame): void {
    const greeting = Frames.greeting(frame)
    if (greeting) this.onGreeting(greeting.session, greeting.received)
    else if (frame.isControl) this.event('EVENT_REFUSED', frame.id)
    else this.reciever?.recieveByteArray(frame.body)
  }

  private onGreeting(session: string, received: number): void {
    if (!this.isBroken) {
      timer.clear(this, this.giveUp)
      this.session = session
      return
    }
    const missing = session === this.session ? this.frames.after(received) : undefined
    if (!missing) {
      this.socket.close()
      this.end(broken('The server has given the session up'))
      return
    }
    timer.clear(this, this.renew)
    this.state = 'open'
    for (const bytes of missing) this.socket.send(bytes)
    this.event('EVENT_HEALED')
  }

  /** Sockets also fail when they are closed too early, or when a broken connection is not taken up at once. */
  private onError(event: unknown): void {
    if (this.state === 'opening') this.reciever?.onIOError(this, event)
  }

  private onClosed(event: Closing): void {
    if (this.state === 'closed') return
    if (this.isBroken && event.code <= BACK_SOON) timer.once(PAUSE_MS, this, this.renew)
    else if (this.healing && this.session && isBreak(event)) this.breakOff()
    else this.end(event)
  }

  private end(event: Closing): void {
    const isLost = this.session !== '' && event !== WISHED
    this.reset('closed')
    this.reciever?.onClose(this, event)
    this.event('EVENT_CLOSED')
    if (isLost) this.event('EVENT_LOST', event)
  }
}

const nextIndex = (): number => NetCommon.protocolIndex

/** Not by the wish of either end. */
const isBreak = ({ code, wasClean }: Closing): boolean =>
  !wasClean || (code > 1000 && code < 4000 && code !== 1005)
