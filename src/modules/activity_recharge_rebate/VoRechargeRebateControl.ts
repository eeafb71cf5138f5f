/*
 * Joins the table rows of a rebate activity with the server's record of the player. The page draws
 * the joined list, and the event list asks it for prizes that are due.
 */
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { taskState } from '@/modules/panels/showTask'
import type { PTCL_S_Activity_GetTotalRechargeData } from '@/modules/protocol/rechargerebatemsg'
import { listBy } from '@/modules/utils/shapes'
import { ActivityTotalRechargeTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

const rowsOf = listBy(ActivityTotalRechargeTableData, 'activityID')

export interface Rebate {
  readonly row: ActivityTotalRechargeTableData
  /** In cents. */
  readonly count: number
  /**
   * Also in cents; it comes from the row, while count comes from the player's record.
   */
  readonly goal: number
  readonly isClaimed: boolean
}

/** What the player has spent in each rebate, and the prizes that they have collected. */
export class VoRechargeRebateControl extends ActivityRecords<PTCL_S_Activity_GetTotalRechargeData> {
  static readonly getInstance = single(() => new VoRechargeRebateControl())

  rebatesOf(activityID: number): Rebate[] {
    // Before a record has arrived, spending counts as 0 and no prize as claimed, so the goals can
    // still be listed.
    const { rechargeNum = 0, prize } = this.recordOf(activityID) ?? {}
    return rowsOf(activityID).map(row => ({
      row,
      count: rechargeNum,
      goal: row.rechargeNum,
      isClaimed: !!prize?.getObj(row.id)?.isReceive,
    }))
  }

  /**
   * The prizes of all goals that can be claimed are put into one flat list, which is empty when
   * none is due.
   */
  duePrizes(activityID: number): Drop[] {
    const due = this.rebatesOf(activityID).filter(rebate => taskState(rebate) === 'can be claimed')
    return due.flatMap(({ row }) => row.prize)
  }
}
