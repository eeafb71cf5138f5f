import { addEvent } from '@/modules/activitys/events'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { taskHooks } from '@/modules/task/taskHooks'
import { ActivityBattlePassTableDataUtils as Tables } from '@/modules/utils/battlePass'
import { EDITIONS, PASS_TYPES } from './editions'
import { VoActivityWinterControl } from './vos/VoActivityWinterControl'

export function plugIn(): void {
  const store = VoActivityWinterControl.getInstance()
  for (const clientType of PASS_TYPES)
    addEvent(clientType, {
      page: async () => (await import('./ActivityWinterMainControl')).ActivityWinterMainControl,
      sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_battlepasssyncdata({ activityID }),
      wanted: ({ m_atyID }) => store.recordOf(m_atyID),
      redPoint({ m_atyID }) {
        const pass = store.recordOf(m_atyID)
        return pass?.hasTaskToTake || pass?.canDraw
      },
      prizes: ({ m_atyID }) => store.recordOf(m_atyID)?.duePrizes ?? [],
      entrance: EntranceId[EDITIONS[clientType]],
    })
  taskHooks.withholds.push(({ id, tableData: { activityID } }) => {
    const pass = store.recordOf(activityID)
    return !!pass && !pass.isOpen(Tables.getTaskInfoByID(activityID, id))
  })
  RecieveActivity.handle({
    __sc__p_activity_battlepasssyncdata: data => store.take(data),
    __sc__p_activity_battlepasslevelup: confirmed(),
    __sc__p_activity_battlepassreceivelevelreward: rewarded(),
    __sc__p_activity_battlepassraffle: drawn(reply => reply.rewards),
    __sc__p_activity_battlepassrafflereset: drawn(() => []),
  })
}
