import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, addSharedEntrance } from '@/modules/activitys/events'
import { giveForVideo, packPrizes } from '@/modules/activitys/gears'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { GiftTab, VoCheapGiftControl } from './vos/VoCheapGiftControl'
import { PARTY_TYPES, VoWeekPartyControl } from './vos/VoWeekPartyControl'

export function plugIn(): void {
  const shop = VoCheapGiftControl.getInstance()
  // Only the gift of the day asks for no video.
  giveForVideo(VideoPlace.weekGifts, GiftTab.once, GiftTab.week, GiftTab.month, GiftTab.weekend)
  addEvent(EventType.giftShop, {
    page: async () => (await import('./panel_shop_gift/CheapGiftControl')).CheapGiftControl,
    wanted: () => shop.activityData.length,
    redPoint: () => shop.activityData.some(tab => shop.getActivityRedPointByClientType(tab)),
    prizes: () => shop.activityData.flatMap(packPrizes),
  })

  for (const clientType of PARTY_TYPES)
    addEvent(clientType, {
      page: async () => (await import('./ActivityWeekParty')).ActivityWeekParty,
      sync: ({ m_atyID: activityID }) =>
        SendActivity.__cs__p_activity_carnival_syncactivityroledata({ activityID }),
      firstLook: 'daily',
    })
  addSharedEntrance(EntranceId.weekParty, PARTY_TYPES)
  RecieveActivity.handle({
    __sc__p_activity_carnival_syncactivityroledata: reply => VoWeekPartyControl.getInstance().take(reply),
  })
}
