import { Bytes } from '@/engine/Bytes'
import { CRC } from '@/utils/CRC'

/** Length of the body, number of the frame, and the check of these two: 32 bits each. */
const HEAD = 12
/** Behind the body: the check of all that stands before it. */
const TAIL = 4
/** The message id, with which a body begins. */
const ID = 4

/** The server closes a connection by this code when the same player has come by another one. */
export const REPLACED = 4001

/** What each of them takes beside its bytes. Thousands of small ones would take many times as much as they say. */
const FRAME_BYTES = 400

export interface Frame {
  id: number
  /** The id as 32 bits, then what the message carries. Good until more bytes are added. */
  body: Uint8Array
  /** Not a message but a word between the two ends. */
  isControl: boolean
}

/**
 * One end of a connection: puts messages into frames and takes them out again. All numbers are big-endian.
 *
 * The checks are made with the connection's key, and every frame has a higher number than the one before, so frames
 * that are damaged, come again or belong elsewhere are noticed. Control frames have number 0 and key 0.
 *
 * Sent frames are kept for a while: when a connection breaks, a new one goes on behind the last frame that came.
 */
export class Frames {
  private static readonly GREETING = 0

  /** No body that comes has more bytes. */
  mostBytes = 4 << 20
  /** So many bytes of sent frames are kept for a connection that may break. */
  mostKept = 1 << 20

  private readonly input = new Bytes()
  private keys = [0]
  /** The number of the last frame that came. */
  received = 0
  private sent: { index: number; bytes: Uint8Array<ArrayBuffer> }[] = []
  private sentBytes = 0
  /** The number of the last frame that is no longer kept. */
  private gone = 0

  /** `nextIndex` gives each frame a higher number than the one before. */
  constructor(private readonly nextIndex: () => number) {
    this.input.endian = 'bigEndian'
  }

  get key(): number {
    return this.keys[0]
  }

  /** The other end may use the old key until it has heard of the new one. */
  set key(key: number) {
    this.keys = [key >>> 0, this.keys[0]]
  }

  /** A message, ready to be sent. */
  put(id: number, content: Uint8Array): Uint8Array<ArrayBuffer> {
    const index = this.nextIndex()
    const bytes = frame(this.key, index, id, content)
    this.sent.push({ index, bytes })
    this.sentBytes += FRAME_BYTES + bytes.length
    while (this.sentBytes > this.mostKept) {
      const oldest = this.sent.shift()!
      this.gone = oldest.index
      this.sentBytes -= FRAME_BYTES + oldest.bytes.length
    }
    return bytes
  }

  /** A word about a message: it has no answer. */
  refuse(id: number): Uint8Array<ArrayBuffer> {
    return frame(0, 0, id, new Uint8Array(0))
  }

  /** The first word on every new connection, from either end: which session it belongs to, and what came so far. */
  greet(session: string): Uint8Array<ArrayBuffer> {
    return frame(0, 0, Frames.GREETING, encoder.encode(`${this.received} ${session}`))
  }

  /** What a greeting says. */
  static greeting({ id, isControl, body }: Frame): { session: string; received: number } | undefined {
    if (!isControl || id !== Frames.GREETING) return undefined
    const [received, session] = decoder.decode(body.subarray(ID)).split(' ')
    return { session, received: Number(received) }
  }

  /** What was sent behind the frame of that number; undefined: a part of it is gone. */
  after(index: number): Uint8Array<ArrayBuffer>[] | undefined {
    if (!(index >= this.gone)) return undefined
    return this.sent.filter(one => one.index > index).map(one => one.bytes)
  }

  /** So many bytes have come and aren't taken: the beginning of a frame, or whole ones. */
  get waiting(): number {
    return this.input.bytesAvailable
  }

  /** Bytes that came. */
  add(bytes: Uint8Array): void {
    const { input } = this
    // What was read makes room once it is more than what waits.
    if (input.pos > input.bytesAvailable) {
      const waiting = input.readBytes(input.bytesAvailable)
      input.clear()
      input.writeBuffer(waiting)
      input.pos = 0
    }
    const reading = input.pos
    input.pos = input.length
    input.writeBuffer(bytes)
    input.pos = reading
  }

  /** Forgets the beginning of a frame whose end is lost. */
  drop(): void {
    this.input.clear()
  }

  /** The next frame, once all of it is there. Throws at a damaged or foreign one; nothing can be read behind it. */
  take(): Frame | undefined {
    const { input } = this
    while (input.bytesAvailable >= HEAD) {
      const start = input.pos
      const head = input.peek(HEAD)
      const length = input.readUnsignedInt()
      const index = input.readUnsignedInt()
      const check = input.readUnsignedInt()
      const key = index ? this.keys.find(each => headCheck(each, head) === check) : 0
      if (key === undefined || headCheck(key, head) !== check || length < ID || length > this.mostBytes)
        throw new Error('A frame is damaged')
      if (input.bytesAvailable < length + TAIL) {
        input.pos = start
        return undefined
      }
      const body = input.peek(length)
      const id = input.readUnsignedInt()
      input.pos += length - ID
      crc.update(body, 0, length)
      if (crc.getValue() >>> 0 !== input.readUnsignedInt()) throw new Error(`Message ${id} is damaged`)
      if (index && index <= this.received) continue
      if (index) this.received = index
      if (index && key === this.key) this.keys = [key]
      return { id, body, isControl: !index }
    }
    return undefined
  }
}

const encoder = new TextEncoder()
const decoder = new TextDecoder()

function frame(key: number, index: number, id: number, content: Uint8Array): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(HEAD + ID + content.length + TAIL)
  const view = new DataView(bytes.buffer)
  const end = bytes.length - TAIL
  view.setUint32(0, ID + content.length)
  view.setUint32(4, index)
  view.setUint32(8, headCheck(key, bytes))
  view.setUint32(HEAD, id)
  bytes.set(content, HEAD + ID)
  crc.update(bytes, HEAD, end)
  view.setUint32(end, crc.getValue())
  return bytes
}

const crc = new CRC()
const keyBytes = new Uint8Array(4)

/** The check of a frame's head. The check of its body goes on from there. */
function headCheck(key: number, head: Uint8Array): number {
  new DataView(keyBytes.buffer).setUint32(0, key)
  crc.reset()
  crc.update(keyBytes, 0, 4)
  crc.update(head, 0, HEAD - 4)
  return crc.getValue() >>> 0
}
