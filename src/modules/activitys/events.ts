import type { ISubloading } from '@/common/subloading/ISubloading'
import { type OnDemand, onDemand } from '@/common/subloading/onDemand'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { hint } from '@/modules/hint/hint'
import { type Changes, onChanges } from '@/modules/home/changes'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import type { Entrance } from '@/modules/homepage/areabtn/Entrance'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { TaskState } from '@/modules/task/taskKinds'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { checkFirstRedPoint, refreshAgainRedPoint } from './firstLook'
import { gearsOf, hasStock } from './gears'
import { goodsOf, isGone } from './goods'
import { tasksOf } from './tasks'
import { VOActivityConditionsControl } from './vos/VOActivityConditionsControl'
import { VOActivityControl } from './vos/VOActivityControl'
import type { VOActivityInfo } from './vos/VOActivityInfo'

/** The class of an `EventPage`, or of any control that opens with an activity. */
interface PageClass {
  getInstance(): { showScene(activity: VOActivityInfo): void; readonly scene: ISubloading }
}

/** How an event plugs itself in, once for each of its client types. */
export interface EventPlug {
  /** Fetches its script: `async () => (await import('./ShopPage')).ShopPage`. A part of an event has none. */
  page?(): Promise<PageClass>
  /** Asks for its data: at the login, when it begins, and on each new day. Gears and goods are fetched unasked. */
  sync?(activity: VOActivityInfo): void
  /** What can be claimed on its page now. It has a red point for that, and whoever is short of it is led there. */
  prizes?(activity: VOActivityInfo): readonly Drop[]
  /** What else the player can have there for nothing, such as a draw for coins of its own. */
  redPoint?(activity: VOActivityInfo): unknown
  /**
   * Tokens buy something there. Whoever saves them for more isn't to be called from home all the time, so only its icon among
   * the events has a red point for that.
   */
  canTrade?(activity: VOActivityInfo): unknown
  /** So it has until the page was looked at: on each day, or once for as long as the event runs. */
  readonly firstLook?: 'daily' | 'once'
  /**
   * Says no when that first look isn't worth a red point any more. Who says nothing has it as long as packs, goods or tasks
   * are left.
   */
  isWorthALook?(activity: VOActivityInfo): unknown
  /** Whether it is shown while it runs; it is unless this says no. */
  wanted?(activity: VOActivityInfo): unknown
  /**
   * It sells for money. Where none is taken, it is only shown while something can be claimed there, or `isBought` says yes.
   */
  readonly isForMoney?: boolean
  /** The player has bought what it sells, perhaps on another device, and more is still to come of it. */
  isBought?(activity: VOActivityInfo): unknown
  /** Its own entrance on the home page, one of `EntranceId`; or that with more to say. */
  readonly entrance?: number | (Partial<Entrance> & { readonly id: number })
  /** Events of its store. After them its page, its icon and its entrance are drawn again. */
  readonly changes?: Changes
}

const plugs = new Map<number, EventPlug & { withPage?: OnDemand<PageClass> }>()

/** Fires whenever anything that an event shows may have changed. */
export const eventNews = new Dispatcher<'EVENT_NEWS'>()
/** All calls of one frame make one piece of news. */
export const refreshEvents = (): void => timer.atFrameEnd(eventNews, eventNews.event, ['EVENT_NEWS'])

export function addEvent(clientType: number, plug: EventPlug): void {
  if (plugs.has(clientType)) throw new Error(`Two events have the client type ${clientType}.`)
  plugs.set(clientType, { ...plug, withPage: plug.page && onDemand(plug.page) })
  onChanges(plug.changes, refreshEvents)
  if (plug.prizes) addPrizes(clientType, plug.prizes, () => go.activity(clientType))
  if (!plug.entrance) return
  const { id, ...more } = typeof plug.entrance === 'number' ? { id: plug.entrance } : plug.entrance
  AreaButtonsControl.getInstance().add(id, {
    open: () => openEvent(clientType),
    wanted: () => !!shownEvent(clientType),
    redPoint: () => hasGift(clientType),
    changes: [[eventNews, 'EVENT_NEWS']],
    ...more,
  })
}

/** Leads whoever is short of something to an event that has it to claim. */
export function addPrizes(
  clientType: number,
  prizesOf: (activity: VOActivityInfo) => readonly Drop[],
  open: (activity: VOActivityInfo) => void,
): void {
  const shown = () => (PageGlobals.getIOSShieldingRecharge() ? undefined : shownEvent(clientType))
  prizePlaces.push({
    prizes() {
      const activity = shown()
      return activity ? prizesOf(activity) : []
    },
    open() {
      const activity = shown()
      if (activity) open(activity)
    },
  })
}

/**
 * One entrance for several events. It leads to the first that has a red point, or else to the first that is shown. The weekend
 * party has nothing to claim: it calls for a look on each of its days, since every battle pays more then.
 */
export function addSharedEntrance(id: number, clientTypes: readonly number[]): void {
  AreaButtonsControl.getInstance().add(id, {
    open: () => openEvent(clientTypes.find(hasRedPoint) ?? clientTypes.find(shownEvent) ?? clientTypes[0]),
    wanted: () => clientTypes.some(shownEvent),
    redPoint: () => clientTypes.some(hasRedPoint),
    changes: [[eventNews, 'EVENT_NEWS']],
  })
}

export const hasPage = (clientType: number): boolean => !!plugs.get(clientType)?.page

/** The activity of a client type, while it runs and the player may see it. */
export function shownEvent(clientType: number): VOActivityInfo | undefined {
  const activity = VOActivityControl.getInstance().running(clientType)
  if (!activity || VOActivityConditionsControl.getInstance().isWaiting(clientType)) return undefined
  if (activity.m_activityTableData.condMaxScore > MeControl.getInstance().voRole.maxScore) return undefined
  const { wanted, isForMoney, isBought } = plugs.get(clientType) ?? {}
  if (isForMoney && !game.mayRecharge() && !gives(activity) && !isBought?.(activity)) return undefined
  return !wanted || wanted(activity) ? activity : undefined
}

function gives(activity: VOActivityInfo): boolean {
  const { prizes, redPoint } = plugs.get(activity.clientType) ?? {}
  return !!(redPoint?.(activity) || prizes?.(activity).length)
}

/** Its page has something for the player, for nothing and now. */
export function hasGift(clientType: number): boolean {
  const activity = shownEvent(clientType)
  return !!activity && gives(activity)
}

/** The same, or it has something for tokens, or asks for a first look. */
export function hasRedPoint(clientType: number): boolean {
  const activity = shownEvent(clientType)
  const { canTrade, firstLook, isWorthALook = hasMore } = plugs.get(clientType) ?? {}
  if (!activity) return false
  const isNew =
    firstLook && checkFirstRedPoint(clientType, firstLook === 'once' ? activity.m_beginTime : undefined)
  return gives(activity) || !!canTrade?.(activity) || !!(isNew && isWorthALook(activity))
}

/** Packs that come again tomorrow are left by then. */
function hasMore({ clientType, m_atyID }: VOActivityInfo): boolean {
  const left = [
    ...gearsOf(clientType).map(gear => hasStock([gear])),
    ...goodsOf(m_atyID).map(good => !isGone(good)),
    ...tasksOf(m_atyID).map(({ state }) => state !== TaskState.taken),
  ]
  return !left.length || left.includes(true)
}

/** Opens the page itself. `go.activity` also knows those that stand in the hub. */
export function openEvent(clientType: number): void {
  const withPage = plugs.get(clientType)?.withPage
  if (!withPage || !shownEvent(clientType)) return void hint('refusal_closed')
  withPage(page => {
    const activity = shownEvent(clientType)
    if (activity) page.getInstance().showScene(activity)
  })
}

export const fetchEventPage = (clientType: number): void =>
  plugs.get(clientType)?.withPage?.whenIdle(page => page.getInstance())

/** The player has the event's page before their eyes. */
export function markSeen(clientType: number): void {
  if (!plugs.get(clientType)?.firstLook || !checkFirstRedPoint(clientType)) return
  refreshAgainRedPoint(clientType)
  refreshEvents()
}

export const syncEvent = (activity: VOActivityInfo): void => plugs.get(activity.clientType)?.sync?.(activity)
