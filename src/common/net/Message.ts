import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'

/** A structure as its sender writes it down: whatever has its first value may be left out. */
export type Given<T> =
  T extends HashMap<infer Key, infer Value>
    ? HashMap<Key, Given<Value>>
    : T extends Int64
      ? Int64
      : T extends object
        ? { readonly [Name in keyof T]?: Given<T[Name]> }
        : T

/** How the content of a message becomes bytes and back. */
export interface Codec<T = any> {
  encode(value: Given<T>): Uint8Array<ArrayBuffer>
  /** Throws when the bytes are not exactly one such content, or have more rows in their lists. */
  decode(bytes: Uint8Array, mostRows?: number): T
}

/** A message's number and what it carries either way. */
export interface Message<Request = any, Reply = any> {
  readonly id: number
  /** What the client sends. */
  readonly request?: Codec<Request>
  /** What the server sends: its reply, or something that it tells unasked. */
  readonly reply?: Codec<Reply>
  /** The player waits for the reply before going on. */
  readonly awaited?: boolean
  /** Of the fight's messages: this one goes to the game server. */
  readonly toLogic?: boolean
}
