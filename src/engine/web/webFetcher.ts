import type { Fetcher } from '../Loader'
import { unpackAhead } from './unpack'
import { decodeSound } from './webSound'

/** Asked for at the wrong moment: worth another try. Every other refusal means that there is no such file. */
const isPassing = (status: number): boolean => status >= 500 || status === 408 || status === 429

/** A network that has just failed is given this time to come back before the next try. */
const PAUSE = 700

/** A line that has brought nothing for so long is dead, though the browser would go on waiting. Slow ones bring a little. */
const SILENT_MS = 60_000

const PACK = /\.data$/

const underWay = new Map<string, AbortController>()
const STOPPED = new Error('stopped')

/** Fetches over the network, with the browser's own decoders. */
export const webFetcher: Fetcher = {
  async bytes(url) {
    try {
      const data = await read(url)
      if (data && PACK.test(url)) await unpackAhead(data)
      return data
    } catch (error) {
      if (error === STOPPED) throw error
      await new Promise(done => setTimeout(done, PAUSE))
      throw error
    }
  },
  stop: url => underWay.get(url)?.abort(STOPPED),
  image: data => createImageBitmap(new Blob([data])),
  sound: decodeSound,
}

async function read(url: string): Promise<ArrayBuffer | undefined> {
  const request = new AbortController()
  let silence: ReturnType<typeof setTimeout> | undefined
  const listen = (): void => {
    clearTimeout(silence)
    silence = setTimeout(() => request.abort(), SILENT_MS)
  }
  underWay.set(url, request)
  try {
    listen()
    const reply = await fetch(url, { signal: request.signal })
    if (reply.ok) return await wholeOf(reply.body!.getReader(), listen)
    if (!isPassing(reply.status)) return undefined
    throw new Error(`status ${reply.status}`)
  } finally {
    underWay.delete(url)
    clearTimeout(silence)
  }
}

/** Calls `heard` whenever something comes. */
async function wholeOf(
  reader: ReadableStreamDefaultReader<Uint8Array>,
  heard: () => void,
): Promise<ArrayBuffer> {
  const parts: Uint8Array[] = []
  let size = 0
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    heard()
    parts.push(part.value)
    size += part.value.length
  }
  const whole = new Uint8Array(size)
  let at = 0
  for (const part of parts) {
    whole.set(part, at)
    at += part.length
  }
  return whole.buffer
}
