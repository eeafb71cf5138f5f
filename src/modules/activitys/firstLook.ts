import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { ClientSlot } from '@/modules/utils/clientSlots'

// A slot of the role's client data holds the day on which the player last looked at something.

const today = (): number => ServerTimeControl.getInstance().getDay()

/** Whether the player has yet to look at it: today, or since a moment in UTC seconds. */
export function checkFirstRedPoint(slot: ClientSlot, since?: number): boolean {
  const seen = MeControl.getInstance().getClintDataByType(slot)
  return since === undefined ? seen !== today() : seen < ServerTimeControl.getInstance().getDay(since * 1000)
}

export function refreshAgainRedPoint(slot: ClientSlot): void {
  if (checkFirstRedPoint(slot)) MeControl.getInstance().setClintData(slot, today())
}
