import type { Accounts } from '../accounts'

/** One request over HTTP. */
export interface Call {
  query: URLSearchParams
  /** Host and port by which the client reached this server. */
  host: string
  accounts: Accounts
  /** As the browser has sent them. */
  cookies: string
  /** Ignored where another site's page has asked: it could put its own guest in place of the player's. */
  setCookie(cookie: string): void
}

/** Gives what is sent back as JSON. */
export type Answer = (call: Call) => unknown

/** Every file in `answers/` exports `answers`: by path, what the server says there. */
const files = import.meta.glob<Record<string, Answer>>('./answers/*.ts', { eager: true, import: 'answers' })

export const answers = new Map(Object.values(files).flatMap(each => Object.entries(each)))
