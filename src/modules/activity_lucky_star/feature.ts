import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { addEvent } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveLuckyStar } from '@/modules/protocol/luckystar'
import { chestOf, halls } from './halls'
import { VoLuckyStarControl } from './vos/VoLuckyStarControl'

export function plugIn(): void {
  const store = VoLuckyStarControl.getInstance()
  for (const [type, { packs }] of Object.entries(halls)) {
    giveForVideo(VideoPlace.eventCoins, packs)
    addEvent(Number(type), {
      page: async () =>
        (await import('./panel_lucky_star_hall/ActivityLuckyStarHallControl')).ActivityLuckyStarHallControl,
      sync: store.sync,
      firstLook: 'daily',
      redPoint: ({ clientType, m_atyID }) =>
        chestOf(clientType)?.isExchangeStatus() || store.canDraw(m_atyID) || hasFreeGear(packs),
      changes: [[store, 'FLOOR_CHANGE']],
    })
  }

  // Also for the train and the blind boxes.
  RecieveLuckyStar.handle({
    __sc__p_activity_getlayerposluckdrawdata: reply => store.responseLuckyStarSynData(reply),
    __sc__p_activity_layerposluckdrawstatetoexecute: drawn(() => []),
    __sc__p_activity_layerposluckdrawluckdraw: drawn(reply =>
      store.foundBy(reply).flatMap(({ m_itemBase }) => m_itemBase ?? []),
    ),
    __sc__p_activity_layerposluckdrawsetdayremind: confirmed(),
    __sc__p_activity_layerposluckdrawchooseprize: rewarded(),
  })
}
