import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { confirmed } from '@/modules/panels/replies'
import {
  RecieveActivityLegendJourner,
  SendActivityLegendJourner,
} from '@/modules/protocol/activitylegendjourner'
import { VoLegendJournerControl } from './vos/VoLegendJournerControl'

export function plugIn(): void {
  const store = VoLegendJournerControl.getInstance()
  addEvent(EventType.legendJourney, {
    page: async () => (await import('./ActivityLegendJournerControl')).ActivityLegendJournerControl,
    sync: ({ m_atyID: activityID }) =>
      SendActivityLegendJourner.__cs__p_activity_newstagereward_getdata({ activityID }),
    firstLook: 'once',
    isForMoney: true,
  })
  RecieveActivityLegendJourner.handle({
    __sc__p_activity_newstagereward_getdata: reply => store.take(reply),
    __sc__p_activity_newstagereward_setheroid: confirmed(),
  })
}
