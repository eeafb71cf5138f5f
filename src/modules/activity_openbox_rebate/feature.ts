import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoOpenBoxRebateControl } from './VoOpenBoxRebateControl'

export function plugIn(): void {
  const store = VoOpenBoxRebateControl.getInstance()
  addEvent(EventType.chestRebate, {
    page: async () => (await import('./OpenBoxRebateControl')).OpenBoxRebateControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_synctotalgiveprize({ activityID }),
    redPoint: () => store.currentActivity?.ready,
    entrance: EntranceId.boxRebate,
  })
  RecieveActivity.handle({
    __sc__p_activity_synctotalgiveprize: reply => store.take(reply),
    __sc__p_activity_receivetotalgiveprize: rewarded(),
  })
}
