import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { GiftState } from '@/modules/activitys/kit/dayGifts'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_NewFirstRecharge_GetData } from '@/modules/protocol/activity'
import { UserNewFirstChargeTableDataUtil } from '@/modules/utils/funds'
import type { NewFirstRechargeTableData } from '@/staticdata/funds'
import { single } from '@/utils/single'

export const TIERS = [1, 2, 3] as const

export const rowsOfTier = (activityID: number, tier: number): NewFirstRechargeTableData[] =>
  UserNewFirstChargeTableDataUtil.getFirstDataByAIDAndGroupID(activityID, tier) ?? []

/** The tiers that are bought. The server names a reward from the day on which it is released. */
export class VoUserNewFirstChargeControl extends ActivityRecords<PTCL_S_Activity_NewFirstRecharge_GetData> {
  static readonly getInstance = single(() => new VoUserNewFirstChargeControl())

  boughtTiers(activityID: number): readonly number[] {
    return this.recordOf(activityID)?.gears.keys ?? []
  }

  getAwardState({ activityID, groupID, index }: NewFirstRechargeTableData): GiftState {
    const record = this.recordOf(activityID)?.gears.getObj(groupID)?.prizes.getObj(index)
    return !record ? 'not open' : record.isReceive ? 'claimed' : 'claim'
  }

  dueRow(activityID: number, tier: number): NewFirstRechargeTableData | undefined {
    return rowsOfTier(activityID, tier).find(row => this.getAwardState(row) === 'claim')
  }

  /** The lowest with a reward to claim. */
  dueTier(activityID: number): (typeof TIERS)[number] | undefined {
    return TIERS.find(tier => this.dueRow(activityID, tier))
  }

  duePrizes(activityID: number, tiers: readonly number[] = TIERS): Drop[] {
    const rows = tiers.flatMap(tier => rowsOfTier(activityID, tier))
    return rows.flatMap(row => (this.getAwardState(row) === 'claim' ? row.prize : []))
  }

  /** Whether these tiers have a reward left. */
  isOffered(activityID: number, tiers: readonly number[] = TIERS): boolean {
    const rows = tiers.flatMap(tier => rowsOfTier(activityID, tier))
    return !!this.recordOf(activityID) && rows.some(row => this.getAwardState(row) !== 'claimed')
  }
}
