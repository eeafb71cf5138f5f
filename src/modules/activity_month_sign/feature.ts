import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { checkFirstRedPoint } from '@/modules/activitys/firstLook'
import { greetWith } from '@/modules/activitys/greeting'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopType } from '@/modules/homepage/PopType'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivityMonthSignIn, SendActivityMonthSignIn } from '@/modules/protocol/activitymonthsignin'
import { monthSignScenes } from './scenes'
import { VoMonthSignControl } from './vos/VoMonthSignControl'

export function plugIn(): void {
  const store = VoMonthSignControl.getInstance()
  addEvent(EventType.monthSignIn, {
    page: async () => (await import('./ActivityMonthSignInControl')).ActivityMonthSignInControl,
    sync: () => SendActivityMonthSignIn.__cs__p_role_monthsignsync({}),
    wanted: () => store.m_curSignBaseData,
    prizes: () => store.m_curSignBaseData?.duePrizes ?? [],
    firstLook: 'daily',
    entrance: EntranceId.monthSignIn,
    changes: [[store, 'SIGN_CHANGE']],
  })
  greetWith(
    PopType.monthSignIn,
    monthSignScenes.main,
    EventType.monthSignIn,
    () => store.m_curSignBaseData?.isDue && checkFirstRedPoint(EventType.monthSignIn),
  )
  RecieveActivityMonthSignIn.handle({
    __sc__p_role_monthsignsync: reply => store.responseMonthSignSyncData(reply),
    __sc__p_role_monthsignsign: rewarded(),
    __sc__p_role_monthsignrepair: rewarded(),
    __sc__p_role_monthsigngetsumprize: rewarded(),
  })
}
