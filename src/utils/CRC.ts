const POLYNOMIAL = 0xedb88320
let table: Int32Array | undefined

/** The CRC-32 checksum that zlib and PNG use, fed piece by piece. */
export class CRC {
  private crc32 = 0

  /** One entry for each value of a byte, made on first use. */
  static get crcTable(): Int32Array {
    table ??= Int32Array.from({ length: 256 }, (_, byte) => {
      let entry = byte
      for (let bit = 0; bit < 8; bit++) entry = entry & 1 ? POLYNOMIAL ^ (entry >>> 1) : entry >>> 1
      return entry
    })
    return table
  }

  /** Adds the bytes from `start` up to, not including, `end`. */
  update(bytes: ArrayLike<number>, start = 0, end = 0): void {
    const entries = CRC.crcTable
    let state = ~this.crc32
    for (let i = start; i < end; i++) state = entries[(state ^ bytes[i]) & 255] ^ (state >>> 8)
    this.crc32 = ~state
  }

  /** The checksum as a signed number. */
  getValue(): number {
    return this.crc32 | 0
  }

  reset(): void {
    this.crc32 = 0
  }
}
