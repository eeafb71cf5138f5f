import { MessageManager } from '@/common/net/MessageManager'
import { SocketClient, SocketType } from '@/common/net/SocketClient'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { fight, RecieveFight } from '@/modules/protocol/fight'
import { outside } from '../base/seams/outside'
import { parts } from '../base/seams/parts'
import { transport } from '../base/seams/transport'
import { completeReport } from './completeReport'
import { isBalanceLate } from './lateBalance'
import { ServiceBattleControl } from './ServiceBattleControl'

export function plugIn(): void {
  const service = ServiceBattleControl.getInstance()
  const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)

  parts.match = VOGameMatchControl.getInstance()
  outside.isLoggedIn = () => LoginControl.getInstance().loginState === LoginControl.LOGIN_SUCCESS
  outside.completeReport = completeReport
  transport.reportResult = isWon => service.reportResult(isWon)

  RecieveFight.handle({
    __sc__p_role_fightbalance(balance) {
      if (isBalanceLate()) service.stopBattle()
      else service.recieveBattle_Balance(balance)
    },
    __sc__p_fight_report_result_to_logic({ errorcode }) {
      if (errorcode) service.recieveReportRefusal()
    },
  })
  logic.on(SocketClient.EVENT_REFUSED, service, (id: number) => {
    if (id === fight.Fight_Report_Result_To_Logic.id) service.recieveReportRefusal()
  })
}
