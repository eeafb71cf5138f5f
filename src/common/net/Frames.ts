import type { Bytes } from '@/engine/Bytes'
import { report } from '@/engine/report'
import { CRC } from '@/utils/CRC'

/** Length of the content, message id, number of the frame, and the check of these three: 32 bits each. */
const HEAD = 16
/** Behind the content: the check of head and content. */
const TAIL = 4

/** No message has more bytes. */
export const MOST_BYTES = 4 << 20
/** So many bytes of sent frames are kept for a connection that may break. */
const KEPT_BYTES = 1 << 20

export interface Frame {
  id: number
  content: Uint8Array<ArrayBuffer>
}

/**
 * One end of a connection: puts messages into frames and takes them out again. All numbers are big-endian. The
 * checks are made with the connection's key, and every frame has a higher number than the one before, so frames
 * that are damaged, come again or belong elsewhere are noticed. Frames with number 0 serve the connection itself;
 * their key is 0.
 */
export class Frames {
  /** The number of the last frame that came. */
  received = 0

  private sent = 0
  private keys = [0]
  private kept: { index: number; bytes: Uint8Array<ArrayBuffer> }[] | undefined
  private keptBytes = 0
  /** The number of the last frame that can't be sent again. */
  private gone = 0

  constructor(private readonly nextIndex: () => number) {}

  get key(): number {
    return this.keys[0]
  }

  /** The other end may use the old key until it has heard of the new one. */
  set key(key: number) {
    this.keys = [key, this.keys[0]]
  }

  /** From now on frames are kept, so that a new connection can take over from a broken one. */
  keep(): void {
    this.kept ??= []
    this.gone = this.sent
  }

  /** A frame for the connection itself. */
  control(id: number, content?: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
    return frame(0, id, 0, content)
  }

  put(id: number, content: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
    this.sent = this.nextIndex()
    const bytes = frame(this.key, id, this.sent, content)
    this.kept?.push({ index: this.sent, bytes })
    this.keptBytes += this.kept ? bytes.length : 0
    while (this.keptBytes > KEPT_BYTES) {
      const oldest = this.kept!.shift()!
      this.gone = oldest.index
      this.keptBytes -= oldest.bytes.length
    }
    return bytes
  }

  /** What was sent behind the last frame that the other end has; nothing if a part of it is gone. */
  after(index: number): Uint8Array<ArrayBuffer>[] | undefined {
    if (index < this.gone) return undefined
    return this.kept?.filter(one => one.index > index).map(one => one.bytes)
  }

  /** The next frame, once all of it is there. Throws at one that is damaged or foreign; nothing can be read behind it. */
  take(input: Bytes): Frame | undefined {
    while (input.bytesAvailable >= HEAD) {
      const start = input.pos
      const head = input.readBytes(HEAD)
      input.pos = start
      const [length, id, index, check] = [0, 0, 0, 0].map(() => input.readUnsignedInt())
      const key = (index ? this.keys : [0]).find(each => checkOf(each, head) === check)
      if (key === undefined || length > MOST_BYTES) throw new Error('The head of a frame is damaged')
      if (input.bytesAvailable < length + TAIL) {
        input.pos = start
        return undefined
      }
      const content = input.readBytes(length)
      checkOf(key, head)
      if (checkBehind(content) !== input.readUnsignedInt()) throw new Error(`Message ${id} is damaged`)
      if (!index) return { id, content }
      if (index > this.received) {
        this.received = index
        if (key === this.key) this.keys = [key]
        return { id, content }
      }
      report.note(`Message ${id} came again`)
    }
    return undefined
  }
}

function frame(key: number, id: number, index: number, content = new Uint8Array(0)): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(HEAD + content.length + TAIL)
  const view = new DataView(bytes.buffer)
  view.setUint32(0, content.length)
  view.setUint32(4, id)
  view.setUint32(8, index)
  view.setUint32(12, checkOf(key, bytes))
  bytes.set(content, HEAD)
  view.setUint32(HEAD + content.length, checkBehind(content))
  return bytes
}

const crc = new CRC()
const keyBytes = new DataView(new ArrayBuffer(4))

/** The check of a frame's head. */
function checkOf(key: number, head: Uint8Array): number {
  keyBytes.setUint32(0, key)
  crc.reset()
  crc.update(new Uint8Array(keyBytes.buffer), 0, 4)
  crc.update(head, 0, HEAD - 4)
  return crc.getValue() >>> 0
}

/** The check of the content, behind that of its head. */
function checkBehind(content: Uint8Array): number {
  crc.update(content, 0, content.length)
  return crc.getValue() >>> 0
}
