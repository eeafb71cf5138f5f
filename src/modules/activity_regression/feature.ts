import { addEvent } from '@/modules/activitys/events'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { COMEBACK } from './comeback'
import { VoRegressionControl } from './VoRegressionControl'

export function plugIn(): void {
  const store = VoRegressionControl.getInstance()
  addEvent(COMEBACK, {
    page: async () => (await import('./RegressionMainControl')).RegressionMainControl,
    sync: ({ m_atyID: activityID }) =>
      SendActivity.__cs__p_activity_syncactivityoldrolebackdata({ activityID }),
    wanted: ({ m_atyID }) => store.recordOf(m_atyID)?.isOld,
    redPoint: activity => store.checkRedPoint(activity) || hasFinishedTask(activity.m_atyID),
    firstLook: 44,
    entrance: EntranceId.comeback,
  })
  RecieveActivity.handle({
    __sc__p_activity_syncactivityoldrolebackdata: reply => store.receiveSyncActivityOldRoleBackData(reply),
    __sc__p_activity_receiveactivityoldrolebackprize: rewarded(),
  })
}
