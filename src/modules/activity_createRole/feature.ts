/*
 * Wires the welcome event to its store. `sync` asks the server for the data, the reply goes into
 * the store, and `wanted` and `prizes` read it from there. The page itself is imported only when
 * asked for.
 */
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { duePrizes } from '@/modules/activitys/milestones'
import { taskPrizes } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoActivityCreateRoleControl } from './VoActivityCreateRoleControl'

export function plugIn(): void {
  const store = VoActivityCreateRoleControl.getInstance()
  addEvent(EventType.welcome, {
    page: async () => (await import('./ActivityCreateRoleControl')).ActivityCreateRoleControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_newplayer_getdata({ activityID }),
    wanted: ({ m_atyID }) => store.recordOf(m_atyID),
    // Finished tasks and reached milestones both count. No score is passed, so the real one
    // applies and not the one on the screen.
    prizes: activity => [...taskPrizes(activity.m_atyID), ...duePrizes(store.rewardlist(activity))],
    entrance: EntranceId.welcome,
  })
  RecieveActivity.handle({
    __sc__p_activity_newplayer_getdata: reply => store.take(reply),
    __sc__p_activity_newplayer_receiveprize: rewarded(),
  })
}
