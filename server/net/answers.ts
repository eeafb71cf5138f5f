import type { Accounts } from '../accounts'

/** One request over HTTP. */
export interface Call {
  query: URLSearchParams
  /** Host and port by which the client reached this server. */
  host: string
  accounts: Accounts
  /**
   * As the browser has sent them. None, and none are set, where another site's page has asked, be it on another port of the
   * same host: it could log the player in, say of them what it likes, and put its own guest in their place.
   */
  cookies: string
  setCookie(cookie: string): void
}

/** Gives what is sent back as JSON. */
export type Answer = (call: Call) => unknown

/** Every file in `answers/` exports `answers`: by path, what the server says there. */
const files = import.meta.glob<Record<string, Answer>>('./answers/*.ts', { eager: true, import: 'answers' })

export const answers = new Map(Object.values(files).flatMap(each => Object.entries(each)))
