import { addEvent } from '@/modules/activitys/events'
import { hasFreeGear } from '@/modules/activitys/gears'
import { RECHARGE_GIFT } from './gift'

export function plugIn(): void {
  addEvent(RECHARGE_GIFT, {
    page: async () => (await import('./ActivityRechargeGiftControl')).ActivityRechargeGiftControl,
    firstLook: 5303,
    redPoint: () => hasFreeGear(RECHARGE_GIFT),
  })
}
