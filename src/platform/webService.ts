import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { LogUtils } from '@/utils/LogUtils'

export const GUEST_KEY = 'BROWSER_GUEST'

/** In a plain browser the web service is the one beside the page. */
export const serviceUrl = (file: string): string =>
  new URL(`gmsys/weblogic/webc/${file}`, browser.address).href

/** Lets the guest in, and names the zones. */
export const guestLoginUrl = (): string => serviceUrl(`login.php?${guest()}&guest=1`)

/** Who plays in this browser, as the login's query. Made at the first visit; its token is all that opens the account. */
function guest(): string {
  const known = storage.getItem(GUEST_KEY)
  if (known) return known
  const made = `open_id=guest-${randomHex(8)}&token=${randomHex(24)}`
  storage.setItem(GUEST_KEY, made)
  LogUtils.info('A new guest plays in this browser')
  return made
}

const randomHex = (bytes: number): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(bytes)), byte => byte.toString(16).padStart(2, '0')).join(
    '',
  )
