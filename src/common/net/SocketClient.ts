/** One of the client's connections. */
export class SocketClient {
  /** Scheme of all connections: "wss" where the page or its host asks for it. */
  static contentHeader = 'ws'
  serverKey = 0
}
