import type { Account } from '../accounts'
import type { Call } from './answers'

const COOKIE = 'guest'
/** The longest that browsers allow. Each visit counts anew. */
const KEPT_SECONDS = 400 * 24 * 60 * 60
/**
 * The very script that reads it. A page on another port of the same host could put a cookie of its own on any longer path:
 * browsers send that one first, and the player would go on with a stranger's account.
 */
const PATH = '/gmsys/weblogic/webc/login.php'

/**
 * A browser's guest. Some browsers forget what a page has stored, after seven days without a visit, or at once. Then the
 * page comes with a name that it has just made, and the cookie, which no script can read, opens the account that was there
 * before.
 */
export function loginGuest(call: Call, name: string, token: string): Account | undefined {
  const { accounts } = call
  const [keptName, keptToken] = keptBy(call.cookies)
  const isForgotten = !accounts.has(name) && accounts.has(keptName)
  const secret = isForgotten ? ([keptName, keptToken] as const) : ([name, token] as const)
  const account = accounts.login(...secret)
  if (account) {
    const text = secret.map(encodeURIComponent).join(':')
    call.setCookie(`${COOKIE}=${text}; Path=${PATH}; Max-Age=${KEPT_SECONDS}; HttpOnly; SameSite=Strict`)
  }
  return account
}

function keptBy(cookies: string): [name: string, token: string] {
  const kept = cookies.split('; ').find(cookie => cookie.startsWith(`${COOKIE}=`))
  const [name = '', token = ''] = kept?.slice(COOKIE.length + 1).split(':') ?? []
  try {
    return [decodeURIComponent(name), decodeURIComponent(token)]
  } catch {
    return ['', '']
  }
}
