import { Bytes } from '../../src/engine/Bytes'

/**
 * Packs named values the way `ConfigPack` reads them: the directory first, all numbers big-endian, then the
 * values as JSON. Not compressed yet.
 */
export function packEntries(entries: Readonly<Record<string, unknown>>): Uint8Array {
  const encoder = new TextEncoder()
  const texts = Object.entries(entries).map(
    ([name, value]) => [name, encoder.encode(JSON.stringify(value))] as const,
  )
  const bytes = new Bytes()
  bytes.endian = 'bigEndian'
  bytes.writeInt(texts.length)
  let position = 0
  for (const [name, text] of texts) {
    bytes.writeUTF(name)
    bytes.writeInt(position)
    bytes.writeInt(text.length)
    position += text.length
  }
  for (const [, text] of texts) bytes.writeBuffer(text)
  return new Uint8Array(bytes.buffer)
}
