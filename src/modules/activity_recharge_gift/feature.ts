import { addEvent } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'
import { RECHARGE_GIFT } from './gift'

const GIFT_ADVERT = 60

export function plugIn(): void {
  giveForVideo(GIFT_ADVERT, RECHARGE_GIFT)
  addEvent(RECHARGE_GIFT, {
    page: async () => (await import('./ActivityRechargeGiftControl')).ActivityRechargeGiftControl,
    firstLook: 5303,
    isNewOnce: true,
    redPoint: () => hasFreeGear(RECHARGE_GIFT),
  })
}
