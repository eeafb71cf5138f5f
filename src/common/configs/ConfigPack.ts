import type { Bytes } from '@/engine/Bytes'
import { LogUtils } from '@/utils/LogUtils'

interface Place {
  position: number
  length: number
}

/**
 * A container of named JSON texts, unpacked. In it, all numbers big-endian: how many entries; for each the
 * name behind its 16-bit length, position and length of its text; then the texts. Only this directory is read
 * at first, an entry when somebody asks for it.
 */
export class ConfigPack {
  private readonly places = new Map<string, Place>()
  private readonly values = new Map<string, unknown>()
  /** Where the texts begin. */
  private readonly base: number

  /** Reads the directory from where the bytes stand. A directory that breaks off throws. */
  constructor(private readonly bytes: Bytes) {
    const count = bytes.readInt()
    for (let i = 0; i < count; i++)
      this.places.set(bytes.readUTF(), { position: bytes.readInt(), length: bytes.readInt() })
    this.base = bytes.pos
  }

  /** The entry's value, the same one at every call; nothing, if there is none or it is damaged. */
  get(name: string): unknown {
    if (!this.values.has(name) && this.places.has(name)) this.values.set(name, this.read(name))
    return this.values.get(name)
  }

  /** Drops the value of an entry from memory. */
  forget(name: string): void {
    this.values.delete(name)
  }

  private read(name: string): unknown {
    const { position, length } = this.places.get(name)!
    try {
      if (position < 0 || length < 0)
        throw new RangeError(`It cannot stand at ${position}, ${length} bytes long`)
      this.bytes.pos = this.base + position
      return JSON.parse(this.bytes.readUTFBytes(length))
    } catch (error) {
      LogUtils.error('Damaged configuration entry', name, error)
      return undefined
    }
  }
}
