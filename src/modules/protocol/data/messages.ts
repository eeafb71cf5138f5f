import type { Codec, Given, Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { guarded } from '@/engine/report'
import { LogUtils } from '@/utils/LogUtils'
import { Backlog } from './Backlog'
import type { Structure } from './struct'

/**
 * What the messages of a feature are declared with. Each one is named as its functions are: from `Login_Ping`
 * follow the sender `__cs__p_login_ping` and the handler `__sc__p_login_ping`.
 */

type Messages = Readonly<Record<string, Message>>
type Sent<M> = M extends { request: Codec<infer T> } ? T : never
type Told<M> = M extends { reply: Codec<infer T> } ? T : never

/** The functions that send what the client has to say. What has its first value may be left out. */
export type Sender<M extends Messages> = {
  readonly [K in keyof M & string as M[K] extends { request: Codec } ? `__cs__p_${Lowercase<K>}` : never]: (
    content: Given<Sent<M[K]>>,
  ) => void
}

/** Functions that take what the server says. */
export type Handlers<M extends Messages> = {
  [K in keyof M & string as M[K] extends { reply: Codec } ? `__sc__p_${Lowercase<K>}` : never]?: (
    content: Told<M[K]>,
  ) => void
}

/** The client asks; with a second structure the server replies. The player goes on meanwhile. */
export function request<Q>(id: number, asks: Structure<Q>): { id: number; request: Structure<Q> }
export function request<Q, R>(
  id: number,
  asks: Structure<Q>,
  says: Structure<R>,
): { id: number; request: Structure<Q>; reply: Structure<R> }
export function request(id: number, asks: Structure, says?: Structure): Message {
  return { id, request: asks, reply: says }
}

/** Something the player does: they wait for what the server says to it. */
export const action = <Q, R>(id: number, asks: Structure<Q>, says: Structure<R>) => ({
  id,
  request: asks,
  reply: says,
  awaited: true,
})

/** The server tells something unasked. */
export const push = <R>(id: number, says: Structure<R>) => ({ id, reply: says })

/** The functions that send these messages. */
export function sender<M extends Messages>(messages: M): Sender<M> {
  const functions: Record<string, (content: unknown) => void> = {}
  for (const [name, message] of Object.entries(messages))
    if (message.request)
      functions[`__cs__p_${name.toLowerCase()}`] = content =>
        MessageManager.getInstance().loadMsg(content, message)
  return functions as Sender<M>
}

export const receivers: Receiver<Messages>[] = []

/** Takes these messages from the server and hands them to the features. */
export class Receiver<M extends Messages> {
  private readonly handlers = new Map<string, ((content: any) => void)[]>()

  constructor(private readonly messages: M) {
    receivers.push(this as unknown as Receiver<Messages>)
  }

  /** A feature's handlers. Several features may handle a message; they are called in the order in which they came. */
  handle(handlers: Handlers<M>): void {
    for (const [name, handler] of Object.entries(handlers))
      this.handlersOf(name).push(handler as (content: any) => void)
  }

  /** Tells the message manager what to do with each of them. */
  register(): void {
    for (const [name, message] of Object.entries(this.messages))
      if (message.reply) {
        const handler = `__sc__p_${name.toLowerCase()}`
        MessageManager.getInstance().registerMsg(message, content => this.receive(handler, content))
      }
  }

  /** Names of the replies and pushes that no feature takes. */
  get unhandled(): string[] {
    return Object.keys(this.messages).filter(
      name => this.messages[name].reply && !this.handlersOf(`__sc__p_${name.toLowerCase()}`).length,
    )
  }

  private receive(name: string, content: unknown): void {
    const handlers = this.handlersOf(name)
    if (Backlog.current) Backlog.current.keep(name, handlers, content)
    else if (!handlers.length) LogUtils.warn(`${name}: no feature handles this message`, content)
    for (const handler of [...handlers]) guarded(name, handler, undefined, [content])
  }

  private handlersOf(name: string): ((content: any) => void)[] {
    if (!this.handlers.has(name)) this.handlers.set(name, [])
    return this.handlers.get(name)!
  }
}

export const receiver = <M extends Messages>(messages: M): Receiver<M> => new Receiver(messages)
