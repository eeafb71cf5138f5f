import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { DayGift } from '@/modules/activitys/kit/dayGifts'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import {
  type PTCL_S_Activity_LoginFund_GetData,
  SendActivityLoginFund,
} from '@/modules/protocol/activityloginfund'
import { ActivityLoginFundPrizeTableDataUtils } from '@/modules/utils/signIn'
import { single } from '@/utils/single'

/** Whether the fund is bought, on how many days the player has come, and which of their prizes are collected. */
export class VoLoginFundControl extends ActivityRecords<PTCL_S_Activity_LoginFund_GetData> {
  static readonly getInstance = single(() => new VoLoginFundControl())

  isBought(activityID: number): boolean {
    return !!this.recordOf(activityID)?.isRecharge
  }

  /** Of the fund's days, those on which the player has come or still can, one on each day that is left. */
  daysInReach({ m_atyID, daysToCome }: VOActivityInfo): number {
    return Math.min(this.giftsOf(m_atyID).length, (this.recordOf(m_atyID)?.loginDays ?? 0) + daysToCome)
  }

  giftsOf(activityID: number): DayGift[] {
    const { isRecharge, loginDays = 0, prize: collected } = this.recordOf(activityID) ?? {}
    const rows = ActivityLoginFundPrizeTableDataUtils.getloginFundDataByActivityID(activityID) ?? []
    return rows.map(({ dayIndex: dayID, prize }) => ({
      day: dayID,
      prize,
      state: collected?.containsKey(dayID)
        ? 'claimed'
        : isRecharge && dayID <= loginDays
          ? 'claim'
          : 'not open',
      take: () => SendActivityLoginFund.__cs__p_activity_loginfund_receiveprize({ activityID, dayID }),
      refuse: isRecharge ? undefined : () => hint('fund_buy_first'),
    }))
  }
}
