import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'

const GIFT_ADVERT = 60

export function plugIn(): void {
  giveForVideo(GIFT_ADVERT, EventType.shellPacks)
  addEvent(EventType.shellPacks, {
    page: async () => (await import('./ActivityRechargeGiftControl')).ActivityRechargeGiftControl,
    firstLook: 'once',
    redPoint: () => hasFreeGear(EventType.shellPacks),
  })
}
