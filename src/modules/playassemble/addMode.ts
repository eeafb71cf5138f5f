import { onDemand } from '@/common/subloading/onDemand'
import { addEvent, addPrizes, type EventPlug, openEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { checkBelongServerType, clientTypesOf } from './entryGroups'
import type { ModeStore } from './ModeStore'
import { addTimedMode, standingModes, type TimedMode } from './modes'
import { isStanding, VOPlayAssemble } from './VOPlayAssemble'

const withMatching = onDemand(() => import('../gameMatch/panel_matching/MatchingControl'))

export interface ModeWithPage
  extends Omit<TimedMode, 'enter' | 'changes'>,
    Required<Pick<EventPlug, 'page'>>,
    Pick<EventPlug, 'prizes'> {
  readonly store: ModeStore<unknown>
  /** A hook that says no also tells the player why. */
  mayEnter?(activity: VOActivityInfo): boolean
  /** In place of that and of opening the page. */
  enter?(activity: VOActivityInfo): void
  /** Opens the list of its tasks. Whoever lacks what a finished one brings is led there. */
  openTasks?(activity: VOActivityInfo): void
}

/** A timed mode with a store and an `EventPage`: it is an event, and has a card. */
export function addMode(
  group: number,
  { store, page, prizes, mayEnter = () => true, enter, openTasks, ...mode }: ModeWithPage,
): void {
  const changes = [[store, 'MODE_CHANGE']] as const
  const hasPrize = (activity: VOActivityInfo): boolean =>
    !!prizes?.(activity).length || (!!openTasks && taskPrizes(activity.m_atyID).length > 0)
  for (const clientType of clientTypesOf(group)) {
    addEvent(clientType, { page, sync: mode.sync, changes })
    if (prizes)
      addPrizes(clientType, prizes, activity => void VOPlayAssemble.getInstance().leadInto(activity))
    if (openTasks) addPrizes(clientType, ({ m_atyID }) => taskPrizes(m_atyID), openTasks)
  }
  addTimedMode(group, {
    ...mode,
    changes,
    card(activity) {
      const card = mode.card(activity)
      return { ...card, redPoint: card.redPoint || hasPrize(activity) }
    },
    enter(activity) {
      store.curActivity = activity
      if (enter) enter(activity)
      else if (mayEnter(activity)) openEvent(activity.clientType)
    },
  })
  VOActivityControl.getInstance().on(
    'event_activity_change',
    store,
    (_: unknown, activity: VOActivityInfo) => {
      if (!activity.m_bBegin && checkBelongServerType(activity.clientType) === group)
        store.deleteData(activity.m_atyID)
    },
  )
}

/** For an end screen: home leads into the mode, also if the battle came from an invitation or outlasted a reload. */
export function comeBackToMode(group: number): void {
  const hub = VOPlayAssemble.getInstance()
  const entry = hub.running.find(each =>
    isStanding(each) ? each === standingModes.get(group) : checkBelongServerType(each.clientType) === group,
  )
  if (entry && !hub.isEntered(group)) hub.m_curActivity = entry
  hub.showPlayAssemble = !!entry
}

/** The show type is one of `TypeMatching`. After the battle the player is back in the mode. */
export function searchMatch(showType: number): void {
  withMatching(({ MatchingControl }) => {
    MatchingControl.getInstance().showScene(showType)
    VOPlayAssemble.getInstance().showPlayAssemble = true
  })
}
