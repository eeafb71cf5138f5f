import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { duePrizes } from '@/modules/activitys/milestones'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivityLoginFund, SendActivityLoginFund } from '@/modules/protocol/activityloginfund'
import { VoLoginFundControl } from './VoLoginFundControl'

export function plugIn(): void {
  const store = VoLoginFundControl.getInstance()
  addEvent(EventType.loginFund, {
    page: async () => (await import('./LoginFundControl')).LoginFundControl,
    sync: ({ m_atyID: activityID }) =>
      SendActivityLoginFund.__cs__p_activity_loginfund_getdata({ activityID }),
    prizes: ({ m_atyID }) => duePrizes(store.giftsOf(m_atyID)),
    isForMoney: true,
    isBought: ({ m_atyID }) => store.isBought(m_atyID),
  })
  RecieveActivityLoginFund.handle({
    __sc__p_activity_loginfund_getdata: reply => store.take(reply),
    __sc__p_activity_loginfund_receiveprize: rewarded(),
  })
}
