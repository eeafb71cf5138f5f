import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import type { GiftState } from '@/modules/activitys/kit/dayGifts'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_GetDayRechargeData } from '@/modules/protocol/activityeverydaygoodgiftmsg'
import { listBy } from '@/modules/utils/shapes'
import { ActivityDayRechargeTableData } from '@/staticdata/activityRecharges'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'

/** Client types of the weeks that share one page. */
export const FESTIVE_WEEKS = {
  primary: EventType.festiveGifts,
  middle: EventType.festiveTreats,
  high: EventType.festiveJewels,
} as const

export const getEveryDayGoodGiftData = listBy(ActivityDayRechargeTableData, 'activityID')

/** The days that are taken, of all weeks of gifts. */
export class VoEveryDayGoodGiftControl extends ActivityRecords<PTCL_S_Activity_GetDayRechargeData> {
  static readonly getInstance = single(() => new VoEveryDayGoodGiftControl())

  takenDays({ m_atyID }: VOActivityInfo): readonly number[] {
    return this.recordOf(m_atyID)?.data.dayRecharge.keys ?? []
  }

  /** A day that was taken stays ticked after its window. */
  getRewardType(activity: VOActivityInfo, row: ActivityDayRechargeTableData): GiftState {
    const { day } = activity
    const isOpen =
      day >= row.dayID && row.limitDay.some(({ beginDay, endDay }) => beginDay <= day && day <= endDay)
    if (this.takenDays(activity).includes(row.dayID)) return 'claimed'
    if (!this.recordOf(activity.m_atyID)) return 'not open'
    if (!isOpen) return row.limitDay.every(({ endDay }) => endDay < day) ? 'missed' : 'not open'
    if (row.rechargeID || row.autoReceive) return 'buy'
    return row.cost.length ? 'pay with items' : 'claim'
  }

  /** `param1` days earn it. */
  finalState(activity: VOActivityInfo): GiftState {
    if (this.takenDays(activity).length < activity.m_activityTableData.param1) return 'not open'
    return this.recordOf(activity.m_atyID)?.data.isReceiveFinishPrize ? 'claimed' : 'claim'
  }

  /** Whether enough days are taken or can still be. */
  mayEarnFinal(activity: VOActivityInfo): boolean {
    const taken = this.takenDays(activity)
    const lastDay = activity.day - 1 + Math.ceil(activity.leftSeconds / DAY_SECONDS)
    const days = getEveryDayGoodGiftData(activity.m_atyID).filter(
      ({ dayID, limitDay }) =>
        taken.includes(dayID) || (dayID <= lastDay && limitDay.some(({ endDay }) => endDay >= activity.day)),
    )
    return days.length >= activity.m_activityTableData.param1
  }

  /** Of the days that are open and ask for nothing, and the final one once it is earned. */
  duePrizes(activity: VOActivityInfo): Drop[] {
    const days = getEveryDayGoodGiftData(activity.m_atyID)
    return [
      ...days.flatMap(day => (this.getRewardType(activity, day) === 'claim' ? day.prize : [])),
      ...(this.finalState(activity) === 'claim' ? activity.m_activityTableData.finishPrize : []),
    ]
  }
}
