import { VOActivityRechargeControl } from '@/modules/mall/vo/VOActivityRechargeControl'
import { SendcommonExchangeActivity } from '@/modules/protocol/commonexchangeactivity'
import { Enum_ACTIVITY_TYPE } from '@/modules/protocol/data/enum/activity'
import { syncEvent } from '../events'
import { goodsOf } from '../goods'
import { VOActivityConditionsControl } from './VOActivityConditionsControl'
import type { VOActivityInfo } from './VOActivityInfo'

export class ActivityEntranceUtils {
  /** A running activity fetches what its page and its red point need. */
  static checkDoWhenActivityEntranceOpen(activity: VOActivityInfo): void {
    const { id: activityID, type } = activity.m_activityTableData
    VOActivityConditionsControl.getInstance().follow(activity)
    if (type === Enum_ACTIVITY_TYPE.ACTIVITY_TYPE_RECHARGE)
      VOActivityRechargeControl.getInstance().requestC_Activity_GetRechargeData(activityID)
    if (goodsOf(activityID).length)
      SendcommonExchangeActivity.__cs__p_activity_getexchangedata({ activityID })
    syncEvent(activity)
  }
}
