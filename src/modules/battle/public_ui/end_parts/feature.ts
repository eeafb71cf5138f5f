import { HomeControl } from '@/modules/home/control/HomeControl'
import { MeControl } from '@/modules/me_data/MeControl'

/** What the end of a battle has queued flies to the resource bar as soon as there is one. */
export function plugIn(): void {
  const me = MeControl.getInstance()
  HomeControl.getInstance().on('EVENT_ARRIVED', me, () => me.checkMoveRewardItem())
}
