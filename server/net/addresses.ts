import type { IncomingMessage } from 'node:http'
import { isIP } from 'node:net'

// What a request says of where it goes, and of the page from which it comes.

type Request = Pick<IncomingMessage, 'headers' | 'url'>

export const pathOf = ({ url = '/' }: Request): string => url.split('?')[0]

/** Host and port by which the client has reached this server. */
export function hostOf({ headers: { host } }: Request): string {
  return host && URL.canParse(`http://${host}`) ? host : 'localhost'
}

/**
 * A browser names the site whose page asks. Only the game's own may, or any site could play for its visitors. Any site can
 * have its name point at this machine, too: so no name but its own is believed where only this machine is served.
 */
export function isForeign({ headers: { origin, host } }: Request, isLocal: boolean): boolean {
  if (origin === undefined) return false
  if (!URL.canParse(origin)) return true
  const page = new URL(origin)
  return page.host !== host || (isLocal && page.hostname !== 'localhost' && !isAddress(page.hostname))
}

const isAddress = (hostname: string): boolean => isIP(hostname.replace(/^\[|\]$/g, '')) > 0

/** Whether the game's own page asks. Browsers say so only to secure servers; to others they name the page at least. */
export function isOwnPage({ headers }: Request): boolean {
  const { 'sec-fetch-site': site, referer = '', host } = headers
  return site ? site === 'same-origin' : URL.canParse(referer) && new URL(referer).host === host
}
