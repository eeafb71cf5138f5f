import { word } from '@/globals/word'
import type { DayGift } from '@/modules/activitys/kit/dayGifts'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { hint } from '@/modules/hint/hint'
import { canPay } from '@/modules/mall/purchases'
import { SendActivityEveryDayGoodGiftMsg as send } from '@/modules/protocol/activityeverydaygoodgiftmsg'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { getEveryDayGoodGiftData, VoEveryDayGoodGiftControl } from './vos/VoEveryDayGoodGiftControl'

// What both pages show of a week of gifts.

const store = VoEveryDayGoodGiftControl.getInstance

export const dayGiftsOf = (activity: VOActivityInfo): DayGift[] =>
  getEveryDayGoodGiftData(activity.m_atyID).map(row => {
    const { activityID, dayID, rechargeID, cost, prize, icon_box_name: picture } = row
    return {
      day: dayID,
      state: store().getRewardType(activity, row),
      prize,
      picture,
      rechargeID,
      cost: cost.at(0),
      take() {
        if (rechargeID) RechargeControl.getInstance().buy(rechargeID)
        else if (canPay(cost)) send.__cs__p_activity_receivedayrechargeprize({ activityID, dayID })
      },
    }
  })

export function finalPrizeOf(activity: VOActivityInfo): DayGift {
  const { id: activityID, finishPrize, param1: needed } = activity.m_activityTableData
  return {
    day: 0,
    title: store().mayEarnFinal(activity)
      ? word('final_prize_gifts', Math.min(store().takenDays(activity).length, needed), needed)
      : word('final_prize_missed'),
    state: store().finalState(activity),
    prize: finishPrize,
    take: () => send.__cs__p_activity_receivefinishprize({ activityID }),
    refuse: () => hint(store().mayEarnFinal(activity) ? 'activity_final_prize' : 'final_prize_too_late'),
  }
}

export const openHelp = (): void => CommonHelpControl.getInstance().showCommonHelp('union_day_goodgift_help')
