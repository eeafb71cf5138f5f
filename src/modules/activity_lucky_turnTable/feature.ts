import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VoBraveTreasureControl } from '@/modules/activity_brave_treasure/vos/VoBraveTreasureControl'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { giveForVideo } from '@/modules/activitys/gears'
import { duePrizes } from '@/modules/activitys/milestones'
import { SendActivity } from '@/modules/protocol/activity'

/** Its messages and its store are those of the brave treasure. */
export function plugIn(): void {
  giveForVideo(VideoPlace.eventCoins, EventType.turntable)
  addEvent(EventType.turntable, {
    page: async () =>
      (await import('./panel_lucky_turnTable_hall/ActivityLuckyTurnTableControl'))
        .ActivityLuckyTurnTableControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_bravetreasure_syncdata({ activityID }),
    redPoint: activity => VoBraveTreasureControl.getInstance().hasFreeDraw(activity),
    prizes: ({ m_atyID }) => duePrizes(VoBraveTreasureControl.getInstance().milestones(m_atyID)),
  })
}
