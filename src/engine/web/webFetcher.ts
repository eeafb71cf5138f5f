import type { Fetcher } from '../Loader'
import { decodeSound } from './webSound'

/** Asked for at the wrong moment: worth another try. Every other refusal means that there is no such file. */
const isPassing = (status: number): boolean => status >= 500 || status === 408 || status === 429

/** Fetches over the network, with the browser's own decoders. */
export const webFetcher: Fetcher = {
  async bytes(url) {
    const reply = await fetch(url)
    if (reply.ok) return reply.arrayBuffer()
    if (isPassing(reply.status)) throw new Error(`status ${reply.status}`)
    return undefined
  },
  image: data => createImageBitmap(new Blob([data])),
  sound: decodeSound,
}
