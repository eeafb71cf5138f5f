import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoSongOfSunControl } from './vos/VoSongOfSunControl'

export function plugIn(): void {
  const store = VoSongOfSunControl.getInstance()
  addEvent(EventType.songOfSun, {
    page: async () => (await import('./SongOfSunControl')).SongOfSunControl,
    sync: ({ m_atyID: activityID }) =>
      SendActivity.__cs__p_activity_getrechargerandomchoosedata({ activityID }),
    firstLook: 'daily',
    isForMoney: true,
    isWorthALook: activity => store.checkCanRecharge(activity, false),
    changes: [[store, 'SUN_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_getrechargerandomchoosedata: reply => store.recieveGetRechargeRandomChooseData(reply),
    __sc__p_activity_rechargerandomchooseprize({ positionIndex, rewards }) {
      if (positionIndex < 0) hint('hint_text_18')
      else showRewards(rewards)
    },
  })
}
