import { VoFirstRMBChargeTimeLimit } from '@/modules/activity_first_charge/vos/VoFirstRMBChargeTimeLimit'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, shownEvent } from '@/modules/activitys/events'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { duePrizes } from '@/modules/activitys/milestones'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoActivityLuckRallfeControl } from './vos/VoActivityLuckRallfeControl'
import { wheelOf } from './vos/VoLuckRaffleData'

/** It shares its place on the home page with this offer, which goes first. */
const showsOneYuan = (): boolean =>
  VoFirstRMBChargeTimeLimit.getInstance().refreshFirstRMBChargeTimeLimitBtn()

export function plugIn(): void {
  const store = VoActivityLuckRallfeControl.getInstance()
  addEvent(EventType.luckRaffle, {
    page: async () => (await import('./ActivityLuckRaffleControl')).ActivityLuckRaffleControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_luckraffle_getdata({ activityID }),
    redPoint: () => store.hasFreeDraw,
    prizes: () => duePrizes(store.serverdata?.totalNumInfo ?? []),
    entrance: {
      id: EntranceId.luckRaffle,
      wanted: () => !!shownEvent(EventType.luckRaffle) && !showsOneYuan(),
    },
    changes: [[store, 'RAFFLE_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_luckraffle_getdata: data => store.receiveActivityLuckRaffleGetData(data),
    __sc__p_activity_luckraffle_luckraffle: drawn(
      ({ activityID, prizeID }) => wheelOf(activityID).find(row => row.prizeID === prizeID)?.prize ?? [],
    ),
    __sc__p_activity_luckraffle_receivetotalnumprize: rewarded(),
  })
}
