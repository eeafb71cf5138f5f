/*
 * Asks the server about an activity and keeps, for each role, the time until which its broadcast
 * entrance is open. The notice board reads `showLive` to decide on its live tab, so the entrance
 * closes by the clock without another message.
 */
import { secondsUntil } from '@/common/time/serverClock'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { perRole } from '@/modules/gamestate/perRole'
import { type PTCL_S_Activity_GetClientUseData, SendActivity } from '@/modules/protocol/activity'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

/** Whether the entrance to an activity's broadcast is open. */
export class ServiceNoticeMainControl {
  static readonly getInstance = single(() => new ServiceNoticeMainControl())

  /** Until when it is open, in UTC seconds. */
  private readonly role = perRole(() => ({ liveUntil: 0 }))

  get showLive(): boolean {
    // The starting value 0 lies in the past and therefore means closed. At the end time itself
    // nothing is left, and it is closed too.
    return secondsUntil(this.role.liveUntil) > 0
  }

  requestGetClientUseData(activityID: number): void {
    SendActivity.__cs__p_activity_getclientusedata({ activityID })
  }

  recieveClientUseData({ errorcode, isInit, activityID }: PTCL_S_Activity_GetClientUseData): void {
    // On an error the earlier end time stays in force.
    if (errorcode) return void LogUtils.log(`PTCL_S_Activity_GetClientUseData errorcode=${errorcode}`)
    // Without `isInit`, or for an activity that isn't known, the time falls back to 0 and the
    // entrance closes.
    const activity = isInit ? VOActivityControl.getInstance().getVOActivityInfo(activityID) : undefined
    this.role.liveUntil = activity?.endTime ?? 0
  }
}
