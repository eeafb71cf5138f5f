import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import { ActivityExchangeGroupTableDataUtils } from '@/modules/utils/exchanges'

/** What an activity trades, in the order of its group. */
export function goodsOf(activityID: number): VoActivityExchange[] {
  const ids = ActivityExchangeGroupTableDataUtils.getDataByActivityId(activityID)?.exchangeIDs ?? []
  return ids.flatMap(id => VOExchangeControl.getInstance().getActivityExchageData(activityID, id) ?? [])
}

export const isGone = ({ isSoldOut, isOwned }: VoActivityExchange): boolean => isSoldOut || isOwned
/** It is left, and the player lacks it and can pay. */
export const isInReach = (good: VoActivityExchange): boolean => !isGone(good) && good.isExchangeStatus()

/** For red points. */
export const whetherHaveConvertGoods = (activityID: number): boolean => goodsOf(activityID).some(isInReach)
