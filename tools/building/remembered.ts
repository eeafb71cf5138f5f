import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { digest, markUsed, SHARED, writeWhole } from './cache'
import { keyOf } from './inputs'

/**
 * For the tool in a source file: a function that makes bytes only if no work tree has made them yet, from the same
 * input and with the same tool.
 */
export function rememberedBy(tool: string) {
  const version = keyOf([tool])
  return async (input: unknown, make: () => Promise<Uint8Array>): Promise<Buffer> => {
    const file = join(SHARED, 'pieces', digest(version + digest(input)))
    const known = await markUsed(file)
      .then(() => readFile(file))
      .catch(() => undefined)
    if (known) return known
    const bytes = await make()
    await writeWhole(file, bytes)
    return Buffer.from(bytes.buffer, bytes.byteOffset, bytes.length)
  }
}
