import { AssetControl } from '@/common/assets/AssetControl'
import { Bytes } from '@/engine/Bytes'
import { inflateRaw } from '@/engine/inflate'
import { LogUtils } from '@/utils/LogUtils'
import { ConfigPack } from './ConfigPack'

/** Where loaded files are found by name. */
export const packFiles: { get: (name: string) => ArrayBuffer | Uint8Array | undefined } = {
  get: name => AssetControl.getInstance().getArrayBuffer(name),
}

/**
 * Opens a loaded pack. Nothing comes back for one that is missing or damaged: the game cannot go on without
 * it, so whoever loaded it lets the player try again, which fetches it anew.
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
    AssetControl.getInstance().forget(name)
    return undefined
  }
}
