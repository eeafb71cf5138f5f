/** What the browser itself has unpacked. */
const unpacked = new WeakMap<object, Uint8Array>()

/** The first byte of a deflate stream in its zlib wrapping. */
const ZLIB = 0x78

/**
 * Has the browser unpack a deflate stream beside the page's own work. Where it can't, whoever needs it does so, and then
 * hears of any damage.
 */
export async function unpackAhead(data: ArrayBuffer): Promise<void> {
  try {
    const format = new Uint8Array(data)[0] === ZLIB ? 'deflate' : 'deflate-raw'
    const stream = new Blob([data]).stream().pipeThrough(new DecompressionStream(format))
    unpacked.set(data, new Uint8Array(await new Response(stream).arrayBuffer()))
  } catch {
    // Older browsers lack it.
  }
}

export const unpackedAhead = (data: ArrayBuffer | Uint8Array): Uint8Array | undefined => unpacked.get(data)
