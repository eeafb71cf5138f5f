import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { VoTotalDayRechargeControl } from './vos/VoTotalDayRechargeControl'

export function plugIn(): void {
  const store = VoTotalDayRechargeControl.getInstance()
  addEvent(EventType.chargeDays, {
    page: async () => (await import('./TotalDayRechargeControl')).TotalDayRechargeControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_synctotaldayrecharge({ activityID }),
    wanted: ({ m_atyID }) => !store.recordOf(m_atyID)?.isReceiveFinalPrize,
    prizes(activity) {
      const day = store.unclaimedDay(activity.m_atyID)
      return [
        ...(day ? prizesOf([{ prizeID: day.dropID }]) : []),
        ...(store.hasAllDays(activity.m_atyID) ? store.finalPrize(activity) : []),
      ]
    },
    isForMoney: true,
  })
  RecieveActivity.handle({
    __sc__p_activity_synctotaldayrecharge: reply => store.take(reply),
    __sc__p_activity_settotaldayrechargehero: confirmed(),
    __sc__p_acticity_sendtotaldayrechargeprize: rewarded(),
    __sc__p_acticity_receivetotaldayrechargefinalprize: rewarded(),
  })
}
