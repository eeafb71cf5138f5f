import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { count, taskOf } from '@/modules/channel_extras/channelState'
import { LiveTasks } from '@/modules/live/liveTasks'
import { MeControl } from '@/modules/me_data/MeControl'
import { TimeUtils } from '@/utils/TimeUtils'

export const isFirstDay = (): boolean =>
  !ServerTimeControl.getInstance().getPassDaysByZero(TimeUtils.roleCreatTime())

/** A streamer's link earns a gift: for a new player on their first day, later for a returning one. */
export function checkLiveMasterID(): void {
  if (!PageGlobals.isWxGame()) return
  const master = PageGlobals.getLiveMasterID()
  // Or one link would earn both gifts, when the player is still there on the next day.
  tellPage({ __liveMasterID: '' })
  if (!/^[1-9]\d*$/.test(master) || master === MeControl.getInstance().voRole.strId) return
  count(taskOf(isFirstDay() ? LiveTasks.newPlayer : LiveTasks.comeBack))
}
