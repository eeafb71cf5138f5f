/** How the content of a message becomes bytes and back. */
export interface Codec<T = any> {
  encode(value: T): Uint8Array<ArrayBuffer>
  /** Throws when the bytes are not exactly one such content. */
  decode(bytes: Uint8Array): T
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
