import { RecievecommonExchangeActivity } from '@/modules/protocol/commonexchangeactivity'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveMall } from '@/modules/protocol/mall'
import { recieveActivityExchange, recieveExchange } from './vo/exchangeReplies'
import { VOExchangeControl } from './vo/VOExchangeControl'

export function plugIn(): void {
  const exchanges = VOExchangeControl.getInstance()
  RecieveLogin.handle({
    __sc__p_role_synroledata: ({ exchange }) => exchanges.updateExchangeData(exchange),
    __sc__p_role_synexchangedata: ({ exchange }) => exchanges.updateExchangeData(exchange),
  })
  RecieveMall.handle({ __sc__p_role_onexchange: recieveExchange })
  RecievecommonExchangeActivity.handle({
    __sc__p_activity_getexchangedata: reply => exchanges.updateActivityExchangeData(reply),
    __sc__p_activity_onexchange: recieveActivityExchange,
  })
}
