import type { Fetcher } from '../Loader'
import { unpackAhead } from './unpack'
import { decodeSound } from './webSound'

/** Asked for at the wrong moment: worth another try. Every other refusal means that there is no such file. */
const isPassing = (status: number): boolean => status >= 500 || status === 408 || status === 429

/** A network that has just failed is given this time to come back before the next try. */
const PAUSE = 700

const PACK = /\.data$/

/** Fetches over the network, with the browser's own decoders. */
export const webFetcher: Fetcher = {
  async bytes(url) {
    try {
      const reply = await fetch(url)
      if (reply.ok) {
        const data = await reply.arrayBuffer()
        if (PACK.test(url)) await unpackAhead(data)
        return data
      }
      if (!isPassing(reply.status)) return undefined
      throw new Error(`status ${reply.status}`)
    } catch (error) {
      await new Promise(done => setTimeout(done, PAUSE))
      throw error
    }
  },
  image: data => createImageBitmap(new Blob([data])),
  sound: decodeSound,
}
