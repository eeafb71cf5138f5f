import { stage } from '@/engine/Stage'
import { leaveMatch } from '@/modules/gameMatch/leaveMatch'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PingControl } from '@/modules/ping/PingControl'
import { RecieveFight, SendFight } from '@/modules/protocol/fight'
import type { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { withBattleReady } from '../enterBattle'
import { isBalanceLate, takeLateBalance } from './lateBalance'

export function plugIn(): void {
  const connection = LoginFightControl.getInstance()
  connection.requestFight_role_login = match => withBattleReady(() => requestFight_role_login(match))
  connection.onUnreachable = () => leaveMatch('fight_unreachable')
  RecieveFight.handle({
    __sc__p_role_fightbalance(balance) {
      connection.close()
      confirmSeen()
      if (isBalanceLate()) takeLateBalance(balance)
    },
  })
}

/** Unless a ping follows, the server tells the end once more at the next login. A page in the background may not live to show it. */
function confirmSeen(): void {
  if (stage.isVisible) PingControl.getInstance().askNow()
  else stage.once('visibilitychange', confirmSeen, confirmSeen)
}

function requestFight_role_login(match: PTCL_S_Match_Result): void {
  SendFight.__cs__p_fight_role_login({ ...match, roleID: MeControl.getInstance().voRole.roleId })
}
