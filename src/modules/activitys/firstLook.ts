import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { ClientSlot } from '@/modules/utils/clientSlots'

// A slot of the role's client data holds the day on which the player last looked at something.

const today = (): number => ServerTimeControl.getInstance().getDay()

export const checkFirstRedPoint = (slot: ClientSlot): boolean =>
  MeControl.getInstance().getClintDataByType(slot) !== today()

export function refreshAgainRedPoint(slot: ClientSlot): void {
  if (checkFirstRedPoint(slot)) MeControl.getInstance().setClintData(slot, today())
}
