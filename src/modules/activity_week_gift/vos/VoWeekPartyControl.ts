import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import type { PTCL_S_Activity_Carnival_SyncActivityRoleData } from '@/modules/protocol/activity'
import { ActivityCarnivalTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

/** The client types of a weekend's party and of the player's own. */
export const PARTY_TYPES = [EventType.weekParty, EventType.secondWeekParty] as const

/** How many of today's extra rewards the player has collected. */
export class VoWeekPartyControl extends ActivityRecords<PTCL_S_Activity_Carnival_SyncActivityRoleData> {
  static readonly getInstance = single(() => new VoWeekPartyControl())

  collected(activityID: number): number {
    return this.recordOf(activityID)?.dailyRewardTimes ?? 0
  }

  hasMore(activityID: number): boolean {
    return this.collected(activityID) < ActivityCarnivalTableData.getData(activityID)!.dailyRewardTimes
  }
}
