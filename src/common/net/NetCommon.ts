/** What the client knows of the server and of its own traffic. */
export class NetCommon {
  /** The server's clock in seconds. */
  static serverUTCTime = 0
  /** A developer looks at the game without a server, until the next login. */
  static noServer = false
  static serverOpenUtcTime = 0
  static registerUtcTime = 0
  static protocalInit = false
  static serverState = 0

  private static lastIndex = 0

  /** The next number of a message that is sent, on whatever connection: 1 at first, never the same again. */
  static get protocolIndex(): number {
    return ++NetCommon.lastIndex
  }
}
