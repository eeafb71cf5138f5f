import { EventType } from '@/modules/activitys/EventType'
import { addEvent, addPrizes, hasRedPoint, shownEvent } from '@/modules/activitys/events'
import { greetWith } from '@/modules/activitys/greeting'
import { duePrizes } from '@/modules/activitys/milestones'
import { taskPrizes } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopType } from '@/modules/homepage/PopType'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { go } from '@/modules/utils/go'
import { regressionScenes } from './scenes'
import { VoRegressionControl } from './VoRegressionControl'

export function plugIn(): void {
  const store = VoRegressionControl.getInstance()
  addEvent(EventType.comeback, {
    page: async () => (await import('./RegressionMainControl')).RegressionMainControl,
    sync: ({ m_atyID: activityID }) =>
      SendActivity.__cs__p_activity_syncactivityoldrolebackdata({ activityID }),
    wanted: ({ m_atyID }) => store.recordOf(m_atyID)?.isOld,
    prizes: ({ m_atyID }) => taskPrizes(m_atyID),
    redPoint: activity => store.checkRedPoint(activity),
    firstLook: 'daily',
    // Its entrance, too, asks for a look on each day.
    entrance: { id: EntranceId.comeback, redPoint: () => hasRedPoint(EventType.comeback) },
  })
  // Not among its `prizes`: gifts that were passed over call no more once the last one is taken.
  addPrizes(
    EventType.comeback,
    activity => duePrizes(store.giftsOf(activity)),
    () => go.activity(EventType.comeback),
  )
  // Whoever has been away for long is welcomed with a gift before anything is offered for money.
  greetWith(PopType.comeback, regressionScenes.main, EventType.comeback, () => {
    const activity = shownEvent(EventType.comeback)
    return activity && store.checkRedPoint(activity)
  })
  RecieveActivity.handle({
    __sc__p_activity_syncactivityoldrolebackdata: reply => store.receiveSyncActivityOldRoleBackData(reply),
    __sc__p_activity_receiveactivityoldrolebackprize: rewarded(),
  })
}
