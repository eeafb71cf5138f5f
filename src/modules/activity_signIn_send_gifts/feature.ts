import { addEvent } from '@/modules/activitys/events'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Track, VoSignInSendGiftsControl } from './vos/VoSignInSendGiftsControl'

export function plugIn(): void {
  const store = VoSignInSendGiftsControl.getInstance()
  const sync = ({ m_atyID: activityID }: { m_atyID: number }) =>
    SendActivity.__cs__p_activity_syncsignindata({ activityID })
  const duePrizes = () => Object.values(Track).flatMap(track => store.duePrizes(track))
  addEvent(Track.free, {
    page: async () => (await import('./SignInSendGiftsControl')).SignInSendGiftsControl,
    sync,
    wanted: activity => !store.isExceedMaxDay(activity),
    prizes: duePrizes,
  })
  addEvent(Track.premium, { sync })
  RecieveActivity.handle({
    __sc__p_activity_syncsignindata: reply => store.take(reply),
    __sc__p_activity_receivesigninprize: rewarded(),
    __sc__p_activity_replenishreceivesigninprize: rewarded(),
  })
}
