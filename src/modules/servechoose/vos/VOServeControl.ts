import { Dispatcher } from '@/engine/Dispatcher'
import { storage } from '@/engine/Storage'
import { single } from '@/utils/single'
import type { ServerList } from './serverList'
import { ServeState, ServeType, VOServe } from './VOServe'

/** The zone in which the player was when the page ended; "" once they have left it themselves. */
const PLAYING_KEY = 'SERVE_PLAYING'
const USERNAME_KEY = 'SERVE_USERNAME'

/** The zones, and which of them the player has chosen. */
export class VOServeControl extends Dispatcher {
  static readonly getInstance = single(() => new VOServeControl())
  /** There is a new list, or another zone is chosen. */
  static readonly EVENT_CHANGE = 'EVENT_CHANGE'

  /** Whether there is a list. */
  m_isSucc = false
  m_account = ''
  serves: readonly VOServe[] = []

  private chosen: VOServe | undefined

  /** Id of the chosen zone. */
  get m_zone(): number {
    return this.chosen?.zoneid ?? 0
  }

  /** Takes a good reply. The player's choice stays; without one it is where they last played, else the best zone. */
  parseServerList({ accountname = '', time = '', sign = '', sdkID = 0, servers = [] }: ServerList): void {
    const { username = storage.getItem(USERNAME_KEY) ?? '', password = '' } = this.chosen ?? {}
    const account = { accountname, time, sign, sdkID, username, password }
    this.serves = servers.filter(Boolean).map(entry => {
      const serve = new VOServe()
      // Only what a zone has: the reply comes from outside.
      const known = Object.entries(entry).filter(([name]) => Object.hasOwn(serve, name))
      return Object.assign(serve, Object.fromEntries(known), account)
    })
    this.m_account = accountname
    this.m_isSucc = true
    this.choose(
      this.byId(this.m_zone) ?? this.getRecentServeList()[0] ?? this.getRecommendList()[0] ?? this.serves[0],
    )
  }

  /** Zones in which the account has a role, the latest first. */
  getRecentServeList(): VOServe[] {
    return this.serves.filter(serve => serve.rolename).sort((a, b) => b.logintime - a.logintime)
  }

  /** Open zones for new players, the best first. */
  getRecommendList(): VOServe[] {
    return this.serves
      .filter(({ type, state }) => type !== ServeType.usual && state !== ServeState.maintenance)
      .sort((a, b) => b.type - a.type)
  }

  getLastSelectServe(): VOServe | undefined {
    return this.chosen
  }

  choose(serve: VOServe | undefined): void {
    this.chosen = serve
    this.event(VOServeControl.EVENT_CHANGE)
  }

  /** Remembers the developer's account: its name on this device, its password while the page lasts. */
  setLocalServerData(serve: VOServe, username: string, password: string): void {
    Object.assign(serve, { username, password })
    storage.setItem(USERNAME_KEY, username)
  }

  /** The zone to which a new page takes the player back. */
  get playing(): VOServe | undefined {
    return this.byId(Number(storage.getItem(PLAYING_KEY)))
  }
  set playing(serve: VOServe | undefined) {
    storage.setItem(PLAYING_KEY, String(serve?.zoneid ?? ''))
  }

  private byId(id: number): VOServe | undefined {
    return this.serves.find(({ zoneid }) => id && zoneid === id)
  }
}
