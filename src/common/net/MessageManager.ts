import { Dispatcher } from '@/engine/Dispatcher'
import { guarded } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { Message } from './Message'
import { NetCommon } from './NetCommon'
import { SILENCE_MS, SocketClient, SocketType } from './SocketClient'

type Handler = (content: any) => void

/** The module of the fight server's messages: their ids divided by a million. */
const FIGHT = 10

/** Sends messages and hands on those that come. */
export class MessageManager {
  static readonly getInstance = single(() => new MessageManager())
  static readonly EVENT_GIVEN_UP = 'given up'

  /** Shows that the player has to wait for a reply. The wait overlay plugs itself in. */
  overlay = { show(): void {}, hide(): void {} }

  /** Fires the id of each message whose reply came or was refused, and `EVENT_GIVEN_UP` when none comes any more. */
  readonly settled = new Dispatcher()

  private readonly registered = new Map<number, { message: Message; handler: Handler }>()
  private readonly clients = [new SocketClient(SocketType.logic), new SocketClient(SocketType.fight)] as const
  /** Ids of the messages that the player waits for. They are the game server's to give. */
  private readonly awaited = new Set<number>()
  /** Ids of all messages whose replies have yet to come. */
  private readonly unanswered = new Set<number>()

  constructor() {
    for (const client of this.clients) client.on('EVENT_REFUSED', this, this.onRefused)
    this.clients[SocketType.logic].on('EVENT_CLOSED', this, this.stopWaiting)
  }

  registerMsg(message: Message, handler: Handler): void {
    this.registered.set(message.id, { message, handler })
  }

  /** Sends a message on the connection that carries it. */
  loadMsg(content: unknown, message: Message): void {
    if (NetCommon.noServer) return
    const client = this.clientOf(message)
    if (!client.send(message.id, message.request!.encode(content))) {
      LogUtils.warn(`Message ${message.id} is not sent: there is no connection`)
      return
    }
    // What the fight server gets is for the other player.
    if (message.reply && client.type === SocketType.logic) {
      client.expectWord()
      this.unanswered.add(message.id)
    }
    if (message.awaited) this.await(message)
  }

  /**
   * The player waits for a message, be it a reply or something that the server tells by itself. A double tap asks once: its
   * second half doesn't reach the button, so nobody notes that something is on its way which was never sent.
   */
  await({ id }: Message): void {
    this.awaited.add(id)
    stage.pointer.waitBegan()
    this.overlay.show()
    timer.once(SILENCE_MS, this, this.onSilence)
  }

  /** Hands a message to whoever registered for it. One that cannot be read is logged, and the next one follows. */
  recieveByteArray(bytes: Uint8Array): void {
    const id = new DataView(bytes.buffer, bytes.byteOffset).getUint32(0)
    this.settle(id)
    const known = this.registered.get(id)
    try {
      if (!known) throw new Error('It is unknown')
      const content = known.message.reply!.decode(bytes.subarray(4))
      guarded(`message ${id}`, known.handler, undefined, [content])
    } catch (error) {
      LogUtils.error(`Message ${id} cannot be read:`, error)
    }
  }

  connectSocket(host: string, port: string, type: SocketType): void {
    this.clients[type].connect(host, port)
  }

  /** Closes the connections, as every way out of the game does. */
  closeSocket(): void {
    for (const client of this.clients) client.close()
  }

  getSocketByType(type: SocketType): SocketClient {
    return this.clients[type]
  }

  /** Takes all connections up anew: they seem dead, though nobody has closed them. */
  doubtConnections(): void {
    for (const client of this.clients) if (!client.isBroken) client.renew()
  }

  /** Calls once the reply has come or was refused, or when none comes any more. */
  onceSettled({ id }: Message, caller: unknown, then: () => void): void {
    for (const type of [String(id), MessageManager.EVENT_GIVEN_UP]) this.settled.once(type, caller, then)
  }

  /** The server has been asked, and has not answered yet. */
  isUnanswered({ id }: Message): boolean {
    return this.unanswered.has(id)
  }

  /** Some of what the client knows may still be on its way. */
  get isAnythingUnanswered(): boolean {
    return this.unanswered.size > 0
  }

  /** The player goes on, whether the replies still come or not. */
  stopWaiting(): void {
    this.awaited.clear()
    this.unanswered.clear()
    this.goOn()
    this.settled.event(MessageManager.EVENT_GIVEN_UP)
  }

  /** The fight's messages go to the fight server; battles that have none tell the game server. */
  private clientOf({ id, toLogic }: Message): SocketClient {
    const [logic, fight] = this.clients
    return Math.floor(id / 1e6) === FIGHT && !toLogic && fight.isOpen ? fight : logic
  }

  private settle(id: number): void {
    this.unanswered.delete(id)
    if (this.awaited.delete(id) && !this.awaited.size) this.goOn()
    this.settled.event(String(id))
  }

  private goOn(): void {
    timer.clear(this, this.onSilence)
    this.overlay.hide()
  }

  private onSilence(): void {
    const logic = this.clients[SocketType.logic]
    if (!logic.isBroken) logic.renew()
  }

  private onRefused(id: number): void {
    LogUtils.warn(`Message ${id} has no answer`)
    this.settle(id)
  }
}
