import { addEvent } from '@/modules/activitys/events'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { CHAINS, VoActivityMakeMoneyControl } from './vos/VoActivityMakeMoneyControl'

export function plugIn(): void {
  const store = VoActivityMakeMoneyControl.getInstance()
  for (const [clientType, { layout }] of Object.entries(CHAINS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityMakeMoneyControl')).ActivityMakeMoneyControl,
      sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_coinrecharge_syncdata({ activityID }),
      redPoint: ({ m_atyID }) => store.hasVideoPack(m_atyID),
      prizes: ({ m_atyID }) => store.duePrizes(m_atyID),
      firstLook: 'once',
      isWorthALook: ({ m_atyID }) => store.getServerData(m_atyID).some(({ isSaleOut }) => !isSaleOut),
      // The stairs also sell for diamonds.
      isForMoney: layout !== 'stairs',
    })
  RecieveActivity.handle({
    __sc__p_activity_coinrecharge_syncdata: reply => store.take(reply),
    __sc__p_activity_coinrecharge_receiveprize: rewarded(),
  })
}
