import { readFile } from 'node:fs/promises'
import { resolve, sep } from 'node:path'
import type { Fetcher } from '../Loader'

/** Reads files below a folder. Pictures are only their sizes, and sounds only their bytes. */
export function fileFetcher(folder: string): Fetcher {
  const root = resolve(folder) + sep
  return {
    async bytes(url) {
      const path = resolve(root, decodeURI(url.split('?', 1)[0]).replace(/^\/+/, ''))
      if (!path.startsWith(root)) return undefined
      try {
        return new Uint8Array(await readFile(path)).buffer
      } catch (error) {
        if (['ENOENT', 'EISDIR', 'ENOTDIR'].includes((error as NodeJS.ErrnoException).code ?? ''))
          return undefined
        throw error
      }
    },
    image: async data => imageSize(new DataView(data)),
    sound: async data => data,
  }
}

const PNG = 0x89504e47
const JPEG = 0xffd8
const WEBP = 0x57454250

/** Width and height from the header of a PNG, WebP or JPEG file. */
function imageSize(file: DataView): { width: number; height: number } {
  if (file.byteLength >= 24 && file.getUint32(0) === PNG)
    return { width: file.getUint32(16), height: file.getUint32(20) }
  if (file.byteLength >= 30 && file.getUint32(8) === WEBP) return webpSize(file)
  if (file.byteLength >= 4 && file.getUint16(0) === JPEG)
    for (let at = 2; at + 9 <= file.byteLength; at += 2 + file.getUint16(at + 2))
      if (isFrameHeader(file.getUint8(at + 1)))
        return { width: file.getUint16(at + 7), height: file.getUint16(at + 5) }
  throw new Error('neither a PNG nor a WebP nor a JPEG file')
}

/** The last letter of the first chunk tells the kind: with losses, without, or with more than a picture. */
function webpSize(file: DataView): { width: number; height: number } {
  const kind = String.fromCharCode(file.getUint8(15))
  if (kind === ' ')
    return { width: file.getUint16(26, true) & 0x3fff, height: file.getUint16(28, true) & 0x3fff }
  if (kind === 'L') {
    const sizes = file.getUint32(21, true)
    return { width: (sizes & 0x3fff) + 1, height: ((sizes >> 14) & 0x3fff) + 1 }
  }
  const lessOne = (at: number): number => file.getUint16(at, true) | (file.getUint8(at + 2) << 16)
  return { width: lessOne(24) + 1, height: lessOne(27) + 1 }
}

/** Markers C0 to CF start a frame, but for three that hold tables. */
const isFrameHeader = (marker: number): boolean =>
  marker >= 0xc0 && marker <= 0xcf && marker !== 0xc4 && marker !== 0xc8 && marker !== 0xcc
