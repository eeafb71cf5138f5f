import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VoLuckyStarControl } from '@/modules/activity_lucky_star/vos/VoLuckyStarControl'
import { addEvent, addSharedEntrance } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { TRAINS } from './trains'

export function plugIn(): void {
  const store = VoLuckyStarControl.getInstance()
  for (const train of TRAINS) {
    giveForVideo(VideoPlace.eventCoins, train + 1)
    addEvent(train, {
      page: async () => (await import('./TrainMainControl')).TrainMainControl,
      sync: store.sync,
      redPoint: ({ m_atyID }) => store.canDraw(m_atyID) || hasFreeGear(train + 1),
    })
  }
  addSharedEntrance(EntranceId.train, TRAINS)
}
