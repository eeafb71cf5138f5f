/*
 * Registers every daily and total rebate type with the same page and store. Syncing asks the
 * server for the spending data, and the reply goes into the store, from which the due prizes are
 * worked out.
 */
import { addEvent } from '@/modules/activitys/events'
import { rewarded } from '@/modules/panels/replies'
import { RecieveRechargeRebateMsg, SendRechargeRebateMsg } from '@/modules/protocol/rechargerebatemsg'
import { REBATES } from './rebates'
import { VoRechargeRebateControl } from './VoRechargeRebateControl'

export function plugIn(): void {
  const store = VoRechargeRebateControl.getInstance()
  for (const clientType of Object.values(REBATES).flat())
    addEvent(clientType, {
      page: async () => (await import('./RechargeRebateControl')).RechargeRebateControl,
      // Each activity is asked for by its own id, as several rebates may run side by side.
      sync: ({ m_atyID: activityID }) =>
        SendRechargeRebateMsg.__cs__p_activity_gettotalrechargedata({ activityID }),
      prizes: ({ m_atyID }) => store.duePrizes(m_atyID),
      isForMoney: true,
    })
  RecieveRechargeRebateMsg.handle({
    __sc__p_activity_gettotalrechargedata: reply => store.take(reply),
    __sc__p_activity_receivetotalrechargeprize: rewarded(),
  })
}
