/*
 * Registers the shell packs as an event and ties their video place to the same type. The red point
 * shows while a free gear is left.
 */
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'

export function plugIn(): void {
  giveForVideo(VideoPlace.shellPacks, EventType.shellPacks)
  addEvent(EventType.shellPacks, {
    page: async () => (await import('./ActivityRechargeGiftControl')).ActivityRechargeGiftControl,
    firstLook: 'once',
    redPoint: () => hasFreeGear(EventType.shellPacks),
  })
}
