import type { Bytes } from '@/engine/Bytes'
import type { SocketClient } from './SocketClient'

/**
 * Who owns a connection. One that breaks and is taken up again never closed as far as its owner is concerned.
 */
export interface IDataReciever {
  onConnect(client: SocketClient): void
  onIOError(client: SocketClient, event: unknown): void
  onClose(client: SocketClient, event: CloseEvent): void
  onSecurityError(client: SocketClient): void
  recieveString(text: string): void
  /** A message has come: its id and what it carries. */
  recieveByteArray(bytes: Bytes): void
}
