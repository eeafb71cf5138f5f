import { RecieveLogin } from '@/modules/protocol/login'
import { RechargeResultControl } from './RechargeResultControl'

export function plugIn(): void {
  RecieveLogin.handle({
    __sc__p_recharge_role_recharge: reply => RechargeResultControl.getInstance().recieve(reply),
  })
}
