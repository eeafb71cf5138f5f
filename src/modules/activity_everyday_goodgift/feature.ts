import { EventType } from '@/modules/activitys/EventType'
import { addEvent, type EventPlug } from '@/modules/activitys/events'
import { rewarded } from '@/modules/panels/replies'
import {
  RecieveActivityEveryDayGoodGiftMsg,
  SendActivityEveryDayGoodGiftMsg,
} from '@/modules/protocol/activityeverydaygoodgiftmsg'
import { FESTIVE_WEEKS, VoEveryDayGoodGiftControl } from './vos/VoEveryDayGoodGiftControl'

const IN_THE_HUB = [EventType.dailyGifts, EventType.sweetWeek, EventType.dailyTreats, EventType.dailyJewels]
/** The events whose gifts are free, or cost items. */
const WITHOUT_MONEY: readonly number[] = [EventType.dailyGifts, FESTIVE_WEEKS.primary]

export function plugIn(): void {
  const store = VoEveryDayGoodGiftControl.getInstance()
  const weekOf = (clientType: number): EventPlug => ({
    sync: ({ m_atyID: activityID }) =>
      SendActivityEveryDayGoodGiftMsg.__cs__p_activity_getdayrechargedata({ activityID }),
    prizes: activity => store.duePrizes(activity),
    isForMoney: !WITHOUT_MONEY.includes(clientType),
    firstLook: WITHOUT_MONEY.includes(clientType) ? 'daily' : 'once',
  })
  for (const clientType of IN_THE_HUB)
    addEvent(clientType, {
      ...weekOf(clientType),
      page: async () => (await import('./EveryDayGoodGiftControl')).EveryDayGoodGiftControl,
    })
  for (const clientType of Object.values(FESTIVE_WEEKS))
    addEvent(clientType, {
      ...weekOf(clientType),
      page: async () => (await import('./EveryDayGiftNewControl')).EveryDayGiftNewControl,
    })
  RecieveActivityEveryDayGoodGiftMsg.handle({
    __sc__p_activity_getdayrechargedata: reply => store.take(reply),
    __sc__p_activity_receivedayrechargeprize: rewarded(),
    __sc__p_activity_receivefinishprize: rewarded(),
  })
}
