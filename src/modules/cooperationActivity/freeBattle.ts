import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { clientTypesOf, EntryGroup } from '@/modules/playassemble/entryGroups'
import { scoreLock } from '@/modules/playassemble/scoreLock'
import { isOpenNow } from '@/modules/playassemble/times'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { VOCoopActivityControl } from './vos/VOCoopActivityControl'

/** Whether the event has a battle for the player now. */
export function isPlayable(activity: VOActivityInfo): boolean {
  const store = VOCoopActivityControl.getInstance()
  return (
    store.countsOf(activity.m_atyID).cooperationLeftNum > 0 &&
    !scoreLock(store.trophiesFor(activity.m_atyID)) &&
    isOpenNow(activity)
  )
}

/** Leads to a battle of a co-op event, which costs nothing. False: there is none. */
export function leadToFreeBattle(): boolean {
  const free = clientTypesOf(EntryGroup.cooperation)
    .flatMap(clientType => VOActivityControl.getInstance().running(clientType) ?? [])
    .find(isPlayable)
  return !!free && VOPlayAssemble.getInstance().leadInto(free)
}
