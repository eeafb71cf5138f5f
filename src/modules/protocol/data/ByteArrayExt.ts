import { Bytes } from '@/engine/Bytes'
import { Int64 } from '@/utils/Int64'

const encoder = new TextEncoder()
/** Of the last byte that a whole number may have. */
const MOST_SCALE = 2 ** 49
/** The largest whole number that a message carries, above 0 or below. */
const MOST_WHOLE = 2 ** 52

export const isSendable = (value: number): boolean => Math.abs(value) <= MOST_WHOLE

/** The bytes of a message. Whoever makes one for the wire sets it to "bigEndian". */
export class ByteArrayExt extends Bytes {
  readBoolean(): boolean {
    return this.readByte() > 0
  }

  writeBoolean(value: boolean): void {
    this.writeUnsignedByte(value ? 1 : 0)
  }

  /** The low word comes first. */
  readLongLong(): Int64 {
    const low = this.readUnsignedInt()
    return new Int64(low, this.readUnsignedInt())
  }

  /** Sums keep their halves apart: what the low one has too much, or too little, goes to the high one. */
  writeLongLong(value: Int64 | null | undefined): void {
    const low = value?.low ?? 0
    this.writeUnsignedInt(low)
    this.writeUnsignedInt((value?.high ?? 0) + Math.floor(low / 2 ** 32))
  }

  /** Text behind a 32-bit count of its bytes. */
  readUTFCustom(): string {
    return this.readUTFBytes(this.readInt())
  }

  writeUTFCustom(text: string): void {
    const bytes = encoder.encode(text)
    this.writeInt(bytes.length)
    this.writeBuffer(bytes)
  }

  /** A whole number as `writeWhole` writes it. One that could not be sent on is refused. */
  readWhole(): number {
    const byte = this.readUnsignedByte()
    if (byte < 128) return (byte >>> 1) ^ -(byte & 1)
    let value = byte & 127
    for (let scale = 128, more = true; more; scale *= 128) {
      if (scale > MOST_SCALE) throw new RangeError('A number without end')
      const next = this.readUnsignedByte()
      value += (next & 127) * scale
      more = next > 127
    }
    const whole = value % 2 ? -(value + 1) / 2 : value / 2
    if (!isSendable(whole)) throw new RangeError(`${whole} is too large a number`)
    return whole
  }

  /**
   * A whole number of up to 52 bits and its sign. Small ones take a byte: seven bits go into each, the lowest
   * first, and the highest bit tells that more follow. The sign is the lowest bit of all.
   */
  writeWhole(value: number): void {
    if (value === (value | 0)) {
      let rest = ((value << 1) ^ (value >> 31)) >>> 0
      for (; rest > 127; rest >>>= 7) this.writeUnsignedByte((rest & 127) | 128)
      this.writeUnsignedByte(rest)
      return
    }
    const whole = Math.trunc(value)
    if (!isSendable(whole)) throw new RangeError(`${value} is no whole number that can be sent`)
    let rest = whole < 0 ? -2 * whole - 1 : 2 * whole
    for (; rest > 127; rest = Math.floor(rest / 128)) this.writeUnsignedByte((rest % 128) | 128)
    this.writeUnsignedByte(rest)
  }

  /** Changes a byte that was written. */
  setByte(place: number, value: number): void {
    this.data[place] = value
  }

  /** Holds a copy of these bytes and nothing else, to be read from the first one on. */
  load(bytes: Uint8Array): void {
    this.clear()
    this.room(bytes.length)
    this.data.set(bytes)
    this.pos = 0
  }

  toBytes(): Uint8Array<ArrayBuffer> {
    return this.data.slice(0, this.end) as Uint8Array<ArrayBuffer>
  }

  /** Other bytes from `offset` on; a length of 0 means all of them. */
  writeBytes(source: Bytes, offset = 0, length = 0): void {
    this.writeBuffer(source, offset, length || undefined)
  }
}
