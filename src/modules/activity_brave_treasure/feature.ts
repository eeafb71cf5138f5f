import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { duePrizes } from '@/modules/activitys/milestones'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoBraveTreasureControl } from './vos/VoBraveTreasureControl'

export function plugIn(): void {
  const store = VoBraveTreasureControl.getInstance()
  addEvent(EventType.braveTreasure, {
    page: async () => (await import('./ActivityBraveTreasureControl')).ActivityBraveTreasureControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_bravetreasure_syncdata({ activityID }),
    redPoint: activity => store.hasFreeDraw(activity),
    prizes: ({ m_atyID }) => duePrizes(store.milestones(m_atyID)),
  })
  // These serve the turntable too.
  RecieveActivity.handle({
    __sc__p_activity_bravetreasure_syncdata: data => store.take(data),
    __sc__p_activity_bravetreasure_luckdraw: drawn(({ rewards }) => rewards),
    __sc__p_activity_bravetreasure_receivedrawnumprize: rewarded(),
    __sc__p_activity_bravetreasure_getnoticelist: ({ notices }) => store.event('NOTICES', notices),
  })
}
