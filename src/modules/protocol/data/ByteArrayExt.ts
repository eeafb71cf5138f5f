import { Bytes } from '@/engine/Bytes'
import { Int64 } from '@/utils/Int64'

const encoder = new TextEncoder()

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

  /** Other bytes from `offset` on; a length of 0 means all of them. */
  writeBytes(source: Bytes, offset = 0, length = 0): void {
    this.writeBuffer(source, offset, length || undefined)
  }
}
