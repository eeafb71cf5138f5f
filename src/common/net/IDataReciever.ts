import type { SocketClient } from './SocketClient'

/** How a connection ended. */
export interface Closing {
  readonly code: number
  readonly reason: string
  readonly wasClean: boolean
}

/**
 * Who owns a connection. One that breaks and is taken up again never closed as far as its owner is concerned.
 */
export interface IDataReciever {
  onConnect(client: SocketClient): void
  /** It could not be opened; that it closed follows. */
  onIOError(client: SocketClient, event: unknown): void
  onClose(client: SocketClient, event: Closing): void
  onSecurityError(client: SocketClient): void
  recieveString(text: string): void
  /** A message has come: its id as 32 bits, then what it carries. */
  recieveByteArray(bytes: Uint8Array): void
}
