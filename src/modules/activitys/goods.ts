import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import { ActivityExchangeGroupTableDataUtils } from '@/modules/utils/activities'

/** What an activity trades, in the order of its group. */
export function goodsOf(activityID: number): VoActivityExchange[] {
  const ids = ActivityExchangeGroupTableDataUtils.getDataByActivityId(activityID)?.exchangeIDs ?? []
  return ids.flatMap(id => VOExchangeControl.getInstance().getActivityExchageData(activityID, id) ?? [])
}

/** For red points: something is left that the player lacks and can pay. */
export const whetherHaveConvertGoods = (activityID: number): boolean =>
  goodsOf(activityID).some(good => !good.isSoldOut && !good.isOwned && good.isExchangeStatus())
