import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { WordControl } from '@/globals/WordControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveMall } from '@/modules/protocol/mall'
import { priceText } from './priceText'
import { RechargeControl } from './RechargeControl'
import { RechargeResultControl } from './RechargeResultControl'

export function plugIn(): void {
  const store = RechargeControl.getInstance()
  const results = RechargeResultControl.getInstance()
  results.isDouble = rechargeID => store.m_isDouble(rechargeID)
  tellPage({ payPreCallBack: store.requestPayPre })

  // Sums in texts are counted as prices are.
  if (PageGlobals.isTikTokIOS())
    WordControl.getInstance().adapt = text =>
      text.replace(/¥(\d+)|(\d+)元/g, (_, ...[english, chinese]) => priceText(100 * (english ?? chinese)))

  RecieveLogin.handle({
    __sc__p_role_synroledata: ({ recharge }) => store.resetRecharge(recharge.recharges),
    __sc__p_role_synrolerechargedata: ({ _data }) => store.resetRecharge(_data.recharges),
    __sc__p_role_synrandrechargedata: offers => store.restRandRechargeData(offers),
    __sc__p_recharge_role_recharge: reply => results.recieve(reply),
  })
  RecieveMall.handle({
    __sc__p_role_getrandrecharge({ groupID }) {
      store.randRechargeGroupID = groupID
    },
  })
}
