import { MeControl } from '@/modules/me_data/MeControl'
import { VOItemControl } from './VOItemControl'

// While the server is asked for something, the amounts on the screen wait, and the bag notes what arrives.

/** Before a purchase or a claim is sent. */
export function expectGains(): void {
  MeControl.getInstance().starDelayRefreshData()
  VOItemControl.getInstance().setMonitorAddItem(true)
}

/** However it ended: the amounts follow the server again. The reward pop-up does this by itself. */
export function endGains(): void {
  const me = MeControl.getInstance()
  VOItemControl.getInstance().setMonitorAddItem(false)
  // A line that is cut ends them all, also before there is a role whose amounts could be shown.
  if (!me.DelayRefreshData) return
  me.stopDelayRefreshData()
  me.event('RESORCE_CHANGE')
}
