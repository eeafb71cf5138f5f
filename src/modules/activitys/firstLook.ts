import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { ClientSlot } from '@/modules/utils/clientSlots'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'

/** Whether the player has yet to look at it: today, or since a moment in UTC seconds. */
export function checkFirstRedPoint(slot: ClientSlot, since?: number): boolean {
  if (since === undefined) return !wasSeenToday(slot)
  return (
    MeControl.getInstance().getClintDataByType(slot) < ServerTimeControl.getInstance().getDay(since * 1000)
  )
}

export const refreshAgainRedPoint = markSeenToday
