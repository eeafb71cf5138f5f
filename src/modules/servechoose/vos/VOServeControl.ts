import { browser } from '@/engine/browser'
import { Dispatcher } from '@/engine/Dispatcher'
import { storage } from '@/engine/Storage'
import { PageGlobals } from '@/globals/PageGlobals'
import { single } from '@/utils/single'
import { zoneOfShownId } from '@/utils/zoneOfId'
import type { ServerList } from './serverList'
import { ServeState, ServeType, VOServe } from './VOServe'

/** The zone in which the player was when the page ended; "" once they have left it themselves. */
const PLAYING_KEY = 'SERVE_PLAYING'
const USERNAME_KEY = 'SERVE_USERNAME'
/** What a friend's link says in the page's address: the zone in which the friend plays. */
export const FRIENDS_ZONE = 'zone'

/** There is a new list, or another zone is chosen. */
type ServeEvent = 'EVENT_CHANGE'

/** The zones, and which of them the player has chosen. */
export class VOServeControl extends Dispatcher<ServeEvent> {
  static readonly getInstance = single(() => new VOServeControl())

  /** Whether there is a list. */
  m_isSucc = false
  m_account = ''
  serves: readonly VOServe[] = []

  private chosen: VOServe | undefined

  /** Id of the chosen zone. */
  get m_zone(): number {
    return this.chosen?.zoneid ?? 0
  }

  /** Takes a good reply. The player's choice stays. Without one: the friend's zone, where they last played, or the best. */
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
      this.byId(this.m_zone) ??
        this.friendsZone ??
        this.getRecentServeList()[0] ??
        // Hosts pass on who has invited a newcomer, but not the zone.
        this.byId(zoneOfShownId(PageGlobals.getShareDeedFriendMasterID())) ??
        this.getRecommendList()[0] ??
        this.serves[0],
    )
  }

  /** Only there can the player meet the friend whose link has opened the page. Nobody begins a second role for that. */
  private get friendsZone(): VOServe | undefined {
    const serve = this.byId(Number(new URL(browser.address).searchParams.get(FRIENDS_ZONE)))
    return serve?.rolename || !this.getRecentServeList().length ? serve : undefined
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

  /** The player will make a role in the chosen zone. */
  get isNewcomer(): boolean {
    return this.chosen?.rolename === ''
  }

  choose(serve: VOServe | undefined): void {
    this.chosen = serve
    this.event('EVENT_CHANGE')
  }

  /** Remembers the developer's account: its name on this device, its password while the page lasts. */
  setLocalServerData(serve: VOServe, username: string, password: string): void {
    Object.assign(serve, { username, password })
    storage.setItem(USERNAME_KEY, username)
  }

  /** Whether this page takes the player back to where they were, past the title screen. Known before the zones are. */
  get leadsBack(): boolean {
    return PageGlobals.remembersServer() && !!storage.getItem(PLAYING_KEY)
  }

  /** The zone to which a new page takes the player back. */
  get playing(): VOServe | undefined {
    const left = this.byId(Number(storage.getItem(PLAYING_KEY)))
    return left && (this.friendsZone ?? left)
  }
  set playing(serve: VOServe | undefined) {
    storage.setItem(PLAYING_KEY, String(serve?.zoneid ?? ''))
    // From now on a reload leads back to where the player is.
    if (serve) browser.dropParameter(FRIENDS_ZONE)
  }

  private byId(id: number): VOServe | undefined {
    return this.serves.find(({ zoneid }) => id && zoneid === id)
  }
}
