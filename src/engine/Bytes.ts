const decoder = new TextDecoder('utf-8', { ignoreBOM: true })
const encoder = new TextEncoder()

/**
 * A growing array of bytes with one position for reading and writing. Whoever makes it sets the byte
 * order. Reading past the end throws.
 */
export class Bytes {
  endian: 'bigEndian' | 'littleEndian' = 'littleEndian'
  pos = 0

  protected data: Uint8Array
  protected end: number
  private view: DataView

  /** Empty, or on the given bytes, which are not copied. */
  constructor(data: ArrayBuffer | Uint8Array = new Uint8Array(0)) {
    this.data = data instanceof Uint8Array ? data : new Uint8Array(data)
    this.view = viewOf(this.data)
    this.end = this.data.length
  }

  get length(): number {
    return this.end
  }

  get bytesAvailable(): number {
    return Math.max(0, this.end - this.pos)
  }

  /** A copy of the content. */
  get buffer(): ArrayBuffer {
    return this.data.slice(0, this.end).buffer as ArrayBuffer
  }

  clear(): void {
    this.pos = 0
    this.end = 0
  }

  readByte(): number {
    return this.view.getInt8(this.take(1))
  }

  readUnsignedByte(): number {
    return this.data[this.take(1)]
  }

  readShort(): number {
    return this.view.getInt16(this.take(2), this.little)
  }

  readUnsignedShort(): number {
    return this.view.getUint16(this.take(2), this.little)
  }

  readInt(): number {
    return this.view.getInt32(this.take(4), this.little)
  }

  readUnsignedInt(): number {
    return this.view.getUint32(this.take(4), this.little)
  }

  readFloat(): number {
    return this.view.getFloat32(this.take(4), this.little)
  }

  readDouble(): number {
    return this.view.getFloat64(this.take(8), this.little)
  }

  /** A copy of the next bytes. */
  readBytes(count: number): Uint8Array<ArrayBuffer> {
    const from = this.take(count)
    return this.data.slice(from, from + count) as Uint8Array<ArrayBuffer>
  }

  /** The next bytes themselves, which stay to be read. Good until something is written. */
  peek(count: number): Uint8Array {
    const from = this.take(count)
    this.pos = from
    return this.data.subarray(from, from + count)
  }

  /** Text of so many bytes. */
  readUTFBytes(count: number): string {
    const from = this.take(count)
    return decoder.decode(this.data.subarray(from, from + count))
  }

  /** Text behind its 16-bit count of bytes. */
  readUTF(): string {
    return this.readUTFBytes(this.readUnsignedShort())
  }

  writeUnsignedByte(value: number): void {
    this.room(1).setUint8(this.pos - 1, value)
  }

  writeShort(value: number): void {
    this.room(2).setInt16(this.pos - 2, value, this.little)
  }

  writeUnsignedShort(value: number): void {
    this.room(2).setUint16(this.pos - 2, value, this.little)
  }

  writeInt(value: number): void {
    this.room(4).setInt32(this.pos - 4, value, this.little)
  }

  writeUnsignedInt(value: number): void {
    this.room(4).setUint32(this.pos - 4, value, this.little)
  }

  writeFloat(value: number): void {
    this.room(4).setFloat32(this.pos - 4, value, this.little)
  }

  writeDouble(value: number): void {
    this.room(8).setFloat64(this.pos - 8, value, this.little)
  }

  /** The text's bytes without a count. */
  writeUTFBytes(text: string): void {
    this.writeBuffer(encoder.encode(text))
  }

  /** The text behind its 16-bit count of bytes. A text too long for that count throws. */
  writeUTF(text: string): void {
    const bytes = encoder.encode(text)
    if (bytes.length > 0xffff) throw new RangeError(`A text of ${bytes.length} bytes has no 16-bit count`)
    this.writeUnsignedShort(bytes.length)
    this.writeBuffer(bytes)
  }

  /** Other bytes, or a part of them. */
  writeBuffer(source: ArrayBuffer | Uint8Array | Bytes, offset = 0, length?: number): void {
    const all =
      source instanceof Bytes
        ? source.data.subarray(0, source.end)
        : source instanceof Uint8Array
          ? source
          : new Uint8Array(source)
    const part = all.subarray(offset, length === undefined ? undefined : offset + length)
    this.room(part.length)
    this.data.set(part, this.pos - part.length)
  }

  private get little(): boolean {
    return this.endian === 'littleEndian'
  }

  /** Moves on by `count` bytes that are there, and tells where they start. */
  protected take(count: number): number {
    const from = this.pos
    if (!(count >= 0) || from + count > this.end)
      throw new RangeError(`${count} bytes wanted at ${from}, ${this.bytesAvailable} left`)
    this.pos = from + count
    return from
  }

  /** Makes place for `count` bytes and moves on behind them. Gives the view that holds them then. */
  protected room(count: number): DataView {
    const from = this.pos
    this.pos += count
    if (this.pos > this.data.length) {
      const larger = new Uint8Array(Math.max(this.pos, this.data.length * 2, 64))
      larger.set(this.data.subarray(0, this.end))
      this.data = larger
      this.view = viewOf(larger)
    }
    if (from > this.end) this.data.fill(0, this.end, from)
    this.end = Math.max(this.end, this.pos)
    return this.view
  }
}

const viewOf = (data: Uint8Array): DataView => new DataView(data.buffer, data.byteOffset, data.byteLength)
