import { timer } from '@/engine/Timer'
import { leaveMatch } from '@/modules/gameMatch/leaveMatch'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PingControl } from '@/modules/ping/PingControl'
import { RecieveFight, SendFight } from '@/modules/protocol/fight'
import type { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { withBattleReady } from '../enterBattle'
import { isBalanceLate, takeLateBalance } from './lateBalance'

/** So long a page must have been there with the end of a battle for its player to know it. */
const SEEN_MS = 2000

export function plugIn(): void {
  const connection = LoginFightControl.getInstance()
  connection.requestFight_role_login = match => withBattleReady(() => requestFight_role_login(match))
  connection.onUnreachable = () => leaveMatch('fight_unreachable')
  RecieveFight.handle({
    __sc__p_role_fightbalance(balance) {
      connection.close()
      // Unless a ping follows, the server tells the end once more at the next login. No timer runs on a page in the
      // background, which may not live to show it.
      timer.once(SEEN_MS, PingControl.getInstance(), PingControl.getInstance().askNow)
      if (isBalanceLate()) takeLateBalance(balance)
    },
  })
}

function requestFight_role_login(match: PTCL_S_Match_Result): void {
  SendFight.__cs__p_fight_role_login({ ...match, roleID: MeControl.getInstance().voRole.roleId })
}
