import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoTreasureHuntControl } from './VoTreasureHuntControl'

export function plugIn(): void {
  const store = VoTreasureHuntControl.getInstance()
  addEvent(EventType.treasureHunt, {
    page: async () => (await import('./TreasureHuntMainControl')).TreasureHuntMainControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_layerdraw_getdata({ activityID }),
    redPoint: ({ m_atyID }) =>
      store.canDraw || hasFinishedTask(m_atyID) || hasFreeGear(EventType.treasureHunt),
    prizes: () => store.duePrizes,
    entrance: EntranceId.treasureBingo,
    changes: [[store, 'HUNT_CHANGE']],
  })
  giveForVideo(VideoPlace.eventCoins, EventType.treasureHunt)
  RecieveActivity.handle({
    __sc__p_activity_layerdraw_getdata: data => store.receiveData(data),
    __sc__p_activity_layerdraw_luckdraw: drawn(({ rewards }) => rewards),
    __sc__p_activity_layerdraw_receiveroundprize: rewarded(),
    __sc__p_activity_layerdraw_enternextround: confirmed(),
    __sc__p_activity_layerdraw_setskipanim: confirmed(),
  })
}
