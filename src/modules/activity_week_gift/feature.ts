import { addEvent, addSharedEntrance } from '@/modules/activitys/events'
import { giveForVideo } from '@/modules/activitys/gears'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { GIFT_SHOP, GiftTab, VoCheapGiftControl } from './vos/VoCheapGiftControl'
import { VoWeekPartyControl } from './vos/VoWeekPartyControl'

/** By the client type of a party: the slot of its first look of the day. */
const PARTIES = { 10158: 5304, 10159: 78 } as const

const GIFT_ADVERT = 54

export function plugIn(): void {
  const shop = VoCheapGiftControl.getInstance()
  // Only the gift of the day asks for no video.
  giveForVideo(GIFT_ADVERT, GiftTab.once, GiftTab.week, GiftTab.month, GiftTab.weekend)
  addEvent(GIFT_SHOP, {
    page: async () => (await import('./panel_shop_gift/CheapGiftControl')).CheapGiftControl,
    wanted: () => shop.activityData.length,
    redPoint: () => shop.activityData.some(tab => shop.getActivityRedPointByClientType(tab)),
  })

  for (const [clientType, firstLook] of Object.entries(PARTIES))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityWeekParty')).ActivityWeekParty,
      sync: ({ m_atyID: activityID }) =>
        SendActivity.__cs__p_activity_carnival_syncactivityroledata({ activityID }),
      firstLook,
    })
  addSharedEntrance(EntranceId.weekParty, Object.keys(PARTIES).map(Number))
  RecieveActivity.handle({
    __sc__p_activity_carnival_syncactivityroledata: reply => VoWeekPartyControl.getInstance().take(reply),
  })
}
