import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_Carnival_SyncActivityRoleData } from '@/modules/protocol/activity'
import { single } from '@/utils/single'

/** How many of today's extra rewards the player has collected. */
export class VoWeekPartyControl extends ActivityRecords<PTCL_S_Activity_Carnival_SyncActivityRoleData> {
  static readonly getInstance = single(() => new VoWeekPartyControl())
}
