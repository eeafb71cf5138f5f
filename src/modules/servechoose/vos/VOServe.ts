import { browser } from '@/engine/browser'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'

/** How a zone is doing; its number is that of its word and of its page in the views. */
export const ServeState = { maintenance: 0, smooth: 1, busy: 2, full: 3 } as const
/** A zone's `type`. */
export const ServeType = { usual: 0, new: 1, recommended: 2 } as const

/** One zone: a game server that the player can choose, with what lets them in there. */
export class VOServe {
  zoneid = 0
  /** One of `ServeType`. */
  type = 0
  /** One of `ServeState`. */
  state: number = ServeState.smooth
  name = ''
  /** What a new role finds there; "" for nothing special. */
  note = ''
  groupname = ''
  /** The secure way to it, and the plain one. */
  serveIP1 = ''
  port1 = ''
  serveIP2 = ''
  port2 = ''

  /** The account's role there; "" for none. */
  rolename = ''
  rolelevel = 0
  /** UTC seconds. */
  logintime = 0

  /** The web service let this account in at that time, and signed both. */
  accountname = ''
  time = ''
  sign = ''
  sdkID = 0

  /** Of the developer login. */
  username = ''
  password = ''

  get serveIP(): string {
    return isSecure() || GameConfig.gameLoginByIOS ? this.serveIP1 : this.serveIP2
  }

  get port(): string {
    return isSecure() ? this.port1 : this.port2
  }

  updateRoleData(rolename: string, rolelevel: number, logintime: number): void {
    Object.assign(this, { rolename, rolelevel, logintime })
  }
}

function isSecure(): boolean {
  const isApp = PageGlobals.isWeChatGame() || browser.isConchApp || PageGlobals.isFbGame()
  return (isApp && PageGlobals.getIsReleaseMode()) || browser.protocol === 'https:'
}
