import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { showRewards } from '@/modules/gameItems/showRewards'
import { isRefused } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { taskHooks } from '@/modules/task/taskHooks'
import { VoLegendaryJigsawControl } from './vos/VoLegendaryJigsawControl'

const askForLayer = (activityID: number): void =>
  SendActivity.__cs__p_activity_getlayertaskdata({ activityID })

export function plugIn(): void {
  const store = VoLegendaryJigsawControl.getInstance()
  addEvent(EventType.jigsaw, {
    page: async () => (await import('./ActivityLegendaryJigsawControl')).ActivityLegendaryJigsawControl,
    sync: ({ m_atyID }) => askForLayer(m_atyID),
    prizes: ({ m_atyID }) => [...taskPrizes(m_atyID), ...store.duePrizes(m_atyID)],
    firstLook: 'daily',
  })
  // Those of later pictures count already, but can't be claimed yet.
  taskHooks.withholds.push(({ id, tableData: { activityID } }) => {
    const picture = store.getActivityDataById(activityID)?.tableData
    return !!picture && !picture.tasks.includes(id)
  })
  RecieveActivity.handle({
    __sc__p_activity_getlayertaskdata: data => store.receiveSyncActivityLegendaryJigsawInfo(data),
    __sc__p_activity_receivelayertasklayerprize(reply) {
      if (!isRefused(reply, { [Refusal.taken]: 'legendary_jigsaw_received_awards' }))
        showRewards(reply.rewards)
      // However it went, only the server knows whether the prize is taken now.
      askForLayer(reply.activityID)
    },
  })
}
