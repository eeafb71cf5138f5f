import { Bytes } from './Bytes'
import { browser } from './browser'
import { Dispatcher } from './Dispatcher'
import { report } from './report'

const OPEN = 1
const CLOSING = 2

/**
 * A connection that carries messages both ways. Fires "open", "message" with the data, "close" with the
 * browser's event (`code`, `reason`, `wasClean`) and "error". Connecting again drops the earlier
 * connection, which reports nothing any more.
 */
export class Socket extends Dispatcher {
  /** Opens connections. Node puts its own here. */
  static open = (url: string, protocols: string[]): WebSocket => new WebSocket(url, protocols)

  /** Received data that nobody has read yet is kept; what comes is appended behind it. */
  readonly _input: Bytes
  readonly _output: Bytes
  _addInputPosition = 0
  /** On: received data is only passed on, not kept in the input. */
  disableInput = false
  protocols: string[] = []

  private connection: WebSocket | undefined

  /** With a host and a port it connects at once. */
  constructor(host?: string, port = 0, byteClass: new () => Bytes = Bytes, protocols: string[] = []) {
    super()
    this._input = new byteClass()
    this._output = new byteClass()
    this._input.endian = this._output.endian = 'bigEndian'
    this.protocols = protocols
    if (host && port > 0 && port < 65535) this.connect(host, port)
  }

  get connected(): boolean {
    return this.connection?.readyState === OPEN
  }

  /** It is open, or will be soon. */
  get isUnderWay(): boolean {
    return (this.connection?.readyState ?? CLOSING) < CLOSING
  }

  connect(host: string, port: number): void {
    this.connectByUrl(`${browser.protocol === 'https:' ? 'wss' : 'ws'}://${host}:${port}`)
  }

  connectByUrl(url: string): void {
    this.close()
    this.connection = undefined
    this._input.clear()
    this._output.clear()
    this._addInputPosition = 0
    let connection: WebSocket
    try {
      connection = Socket.open(url, this.protocols)
    } catch (error) {
      // An address that no connection can have: told like one that fails, after this call.
      queueMicrotask(() => this.connection || this.event('error', error))
      return
    }
    this.connection = connection
    connection.binaryType = 'arraybuffer'
    connection.onopen = event => this.report(connection, 'open', event)
    connection.onerror = event => this.report(connection, 'error', event)
    connection.onclose = event => this.report(connection, 'close', event)
    connection.onmessage = event => {
      if (connection === this.connection && this.connected) this.receive(event.data)
    }
  }

  /** Tells whether the data went out; without an open connection it doesn't. */
  send(data: string | ArrayBuffer | Uint8Array<ArrayBuffer>): boolean {
    if (!this.connected) {
      report.note('socket: nothing is sent without an open connection')
      return false
    }
    this.connection?.send(data)
    return true
  }

  /** A code from 4000 on tells the other end why. */
  close(code?: number): void {
    try {
      this.connection?.close(code)
    } catch {
      // It is closed already.
    }
  }

  private report(connection: WebSocket, type: string, event: Event): void {
    if (connection === this.connection) this.event(type, event)
  }

  private receive(data: string | ArrayBuffer | undefined): void {
    if (!data) return
    if (!this.disableInput) this.keep(data)
    this.event('message', data)
  }

  private keep(data: string | ArrayBuffer): void {
    const input = this._input
    if (input.length && !input.bytesAvailable) {
      input.clear()
      this._addInputPosition = 0
    }
    const reading = input.pos
    input.pos = this._addInputPosition
    if (typeof data === 'string') input.writeUTFBytes(data)
    else input.writeBuffer(data)
    this._addInputPosition = input.pos
    input.pos = reading
  }
}
