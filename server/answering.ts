import type { Codec, Given, Message } from '@/common/net/Message'
import { Refusal } from '@/modules/protocol/Refusal'
import type { Player } from './player'

export type Messages = Readonly<Record<string, Message>>
type Reply<M> = M extends { reply: Codec<infer T> } ? Given<T> | undefined : undefined

/** What the server does when the client sends a message: gives the reply, or nothing. */
export type Answers<M extends Messages> = {
  readonly [K in keyof M & string as M[K] extends { request: Codec } ? `__cs__p_${Lowercase<K>}` : never]?: (
    asked: M[K] extends { request: Codec<infer T> } ? T : never,
    player: Player,
  ) => Reply<M[K]>
}

export interface Answering {
  message: Message
  answer: (asked: any, player: Player) => unknown
}

/** Ties a feature's answers to its messages. */
export function answering<M extends Messages>(messages: M, answers: NoInfer<Answers<M>>): Answering[] {
  const byName = new Map(
    Object.entries(messages).map(([name, each]) => [`__cs__p_${name.toLowerCase()}`, each]),
  )
  return Object.entries(answers as Record<string, Answering['answer']>).map(([name, answer]) => {
    const message = byName.get(name)
    if (!message?.request) throw new Error(`${name} answers no request.`)
    return { message, answer }
  })
}

export const DONE = { errorcode: 0 }
export const REFUSED = { errorcode: 1 }
/** The request names something that doesn't exist, or makes no sense. */
export const INVALID = { errorcode: Refusal.invalid }
/** In place of a reply: the message is taken, and nothing is said to it. */
export const SILENCE = {}

/** A client does what it may not. That is no fault of the server's, and takes a line in its log. */
export class Misuse extends Error {}
