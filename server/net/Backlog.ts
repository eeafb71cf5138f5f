import type { WebSocket } from 'ws'

/** Whoever asks and never listens would fill the server's memory with replies. A login has a twentieth of it. */
const MOST_OF_ONE = 4 << 20
/** Of all at one address. Those who come again and again would leave a full line each time. */
const MOST = 64 << 20
/** Each message takes so much more while it waits, however short it is. */
const BYTES_A_MESSAGE = 500
/** A line that brings what it is told has less to bring. */
const SLOW_LINE = 64 << 10

/** What players at one address have been told that is not yet on its way. */
export class Backlog {
  bytes = 0
  /** So many bytes of each line. Whose player has heard nothing for the longest time comes first. */
  private readonly lines = new Map<WebSocket, number>()

  tell(line: WebSocket, message: Uint8Array): void {
    if (line.readyState !== line.OPEN) return
    const size = message.length + BYTES_A_MESSAGE
    this.change(line, size)
    line.send(message, () => this.noteHeard(line, size))
    if (this.of(line) > MOST_OF_ONE) this.cut(line)
    for (const [oldest] of this.lines) {
      if (this.bytes <= MOST) break
      this.cut(oldest)
    }
  }

  /** Closing would wait half a minute for somebody who doesn't listen, with all that they were told. */
  hangUp(line: WebSocket, code: number): void {
    if (this.of(line) > SLOW_LINE) this.cut(line)
    else line.close(code)
  }

  private of(line: WebSocket): number {
    return this.lines.get(line) ?? 0
  }

  private change(line: WebSocket, bytes: number): void {
    this.bytes += bytes
    this.lines.set(line, this.of(line) + bytes)
  }

  private noteHeard(line: WebSocket, size: number): void {
    // It may have been cut.
    if (!this.lines.has(line)) return
    this.change(line, -size)
    const left = this.of(line)
    this.lines.delete(line)
    if (left) this.lines.set(line, left)
  }

  private cut(line: WebSocket): void {
    this.change(line, -this.of(line))
    this.lines.delete(line)
    line.terminate()
  }
}
