import { addEvent } from '@/modules/activitys/events'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoActivityWinterControl } from './vos/VoActivityWinterControl'

export function plugIn(): void {
  const store = VoActivityWinterControl.getInstance()
  addEvent(10115, {
    page: async () => (await import('./ActivityWinterMainControl')).ActivityWinterMainControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_battlepasssyncdata({ activityID }),
    wanted: () => store.serverdata,
    redPoint: () => store.serverdata?.judgeIsHaveNotGetAward || store.serverdata?.hasTaskToTake,
    entrance: EntranceId.winterPass,
    changes: [[store, 'PASS_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_battlepasssyncdata: data => store.initServerData(data),
    __sc__p_activity_battlepasslevelup: confirmed(),
    __sc__p_activity_battlepassreceivelevelreward: rewarded(),
    __sc__p_activity_battlepassraffle: drawn(reply => reply.rewards),
    __sc__p_activity_battlepassrafflereset: drawn(() => []),
  })
}
