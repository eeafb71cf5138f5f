import { Bytes } from '@/engine/Bytes'
import { inflateRaw } from '@/engine/inflate'
import { LogUtils } from '@/utils/LogUtils'
import { ConfigPack } from './ConfigPack'

/** Where loaded files are found by name. The asset service puts itself here. */
export const packFiles: { get: (name: string) => ArrayBuffer | Uint8Array | null | undefined } = {
  get: () => undefined,
}

/**
 * Opens a loaded pack. Nothing comes back for one that is missing or damaged: the game cannot go on without
 * it, so whoever loaded it has to fetch it again and open it anew.
 */
export function openPack(name: string): ConfigPack | undefined {
  const packed = packFiles.get(name)
  try {
    if (!packed) throw new Error('It is not loaded')
    const bytes = new Bytes(inflateRaw(packed))
    bytes.endian = 'bigEndian'
    return new ConfigPack(bytes)
  } catch (error) {
    LogUtils.error('Cannot read the configuration', name, error)
    return undefined
  }
}
