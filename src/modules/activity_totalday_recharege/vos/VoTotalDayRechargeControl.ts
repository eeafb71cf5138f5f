import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_SyncTotalDayRecharge } from '@/modules/protocol/activity'
import { ActivityTotalDayRechargeTableDataUtils } from '@/modules/utils/funds'
import type { ActivityTotalDayRechargeTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

export type Day = ActivityTotalDayRechargeTableData

export const daysOf = (activityID: number): readonly Day[] =>
  ActivityTotalDayRechargeTableDataUtils.getDataByActivityId(activityID) ?? []

/** The chosen hero, and the days that are bought and claimed. */
export class VoTotalDayRechargeControl extends ActivityRecords<PTCL_S_Activity_SyncTotalDayRecharge> {
  static readonly getInstance = single(() => new VoTotalDayRechargeControl())

  boughtDays(activityID: number): Day[] {
    return daysOf(activityID).filter(day => this.dayRecord(day)?.isRecharge)
  }

  unclaimedDay(activityID: number): Day | undefined {
    return this.boughtDays(activityID).find(day => !this.dayRecord(day)?.isReceive)
  }

  hasAllDays(activityID: number): boolean {
    return this.boughtDays(activityID).length === daysOf(activityID).length
  }

  /** `param1` cards of the chosen hero, and more. */
  finalPrize({ m_atyID, m_activityTableData: { param1, finishPrize } }: VOActivityInfo): Drop[] {
    const dropID = this.recordOf(m_atyID)?.itemID ?? 0
    return [{ dropType: DropType.item, dropID, dropNum: param1 }, ...finishPrize]
  }

  private dayRecord({ activityID, dayID }: Day) {
    return this.recordOf(activityID)?.rechargeData.getObj(dayID)
  }
}
