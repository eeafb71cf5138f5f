import { inflateSync, unzlibSync } from 'fflate'
import { unpackedAhead } from './web/unpack'

const asBytes = (data: ArrayBuffer | Uint8Array): Uint8Array =>
  data instanceof Uint8Array ? data : new Uint8Array(data)

/** Unpacks a raw deflate stream. Damaged data throws. */
export const inflateRaw = (data: ArrayBuffer | Uint8Array): Uint8Array =>
  unpackedAhead(data) ?? inflateSync(asBytes(data))

/** Unpacks a deflate stream in its zlib wrapping. Damaged data throws. */
export const inflateZlib = (data: ArrayBuffer | Uint8Array): Uint8Array =>
  unpackedAhead(data) ?? unzlibSync(asBytes(data))
