import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { DayGift } from '@/modules/activitys/kit/dayGifts'
import { showRewards } from '@/modules/gameItems/showRewards'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import {
  type PTCL_S_Activity_GetDayPrizeData,
  SendEveryDayPrizeData,
} from '@/modules/protocol/everydayprizedata'
import { listBy } from '@/modules/utils/shapes'
import { ActivityDayPrizeTableData } from '@/staticdata/activityStages'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'

const getActivityDayTabData = listBy(ActivityDayPrizeTableData, 'activityID')

/** Whether the first purchase is made, and which of its days are collected. */
export class VoFirstChargeControl extends ActivityRecords<PTCL_S_Activity_GetDayPrizeData> {
  static readonly getInstance = single(() => new VoFirstChargeControl())

  /** The prize that was asked for: the reply doesn't name it. */
  private m_rewardItemData: readonly Drop[] = []

  /** None until the server has answered. */
  daysOf(activityID: number): DayGift[] {
    const record = this.recordOf(activityID)
    if (!record) return []
    const due = record.isOpen && !record.dayPrizeNum ? record.takenDays + 1 : 0
    return getActivityDayTabData(activityID).map(({ day, prize }) => ({
      day,
      prize,
      state: day <= record.takenDays ? 'claimed' : day === due ? 'claim' : 'not open',
    }))
  }

  dueDay(activityID: number): DayGift | undefined {
    return this.daysOf(activityID).find(({ state }) => state === 'claim')
  }

  requestRewardPrizeData(activityID: number): void {
    const due = this.dueDay(activityID)
    if (!due) return
    this.m_rewardItemData = due.prize
    SendEveryDayPrizeData.__cs__p_activity_receivedayprize({ activityID })
  }

  /** A chest shows itself when it opens. */
  refreshRewardData(): void {
    const [first] = this.m_rewardItemData
    if (first && ItemTableData.getData(first.dropID)?.type !== ItemType.chest)
      showRewards(this.m_rewardItemData)
  }
}
