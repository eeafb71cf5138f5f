import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { fight, RecieveFight, SendFight } from '@/modules/protocol/fight'
import { RecieveLogin } from '@/modules/protocol/login'
import type { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { NetMod } from '../base/kinds'
import { BattleFrames } from '../base/render/BattleFrames'
import { extras } from '../base/seams/extras'
import { outside } from '../base/seams/outside'
import { parts } from '../base/seams/parts'
import { transport } from '../base/seams/transport'
import { VOPveControl } from '../base/vos/VOPveControl'
import { completeReport } from './completeReport'
import { isBalanceLate } from './lateBalance'
import { ServiceBattleControl } from './ServiceBattleControl'

/** The match that the battle was entered with. When that battle ends, the next one's may have come already. */
let played: PTCL_S_Match_Result | undefined

export function prepare(): void {
  played = VOGameMatchControl.getInstance().getMatchData()
}

function forgetMatch(): void {
  const store = VOGameMatchControl.getInstance()
  ServiceBattleControl.getInstance().forgetFight()
  if (store.getMatchData() === played) {
    store.destroy()
    LoginFightControl.getInstance().close()
  }
  played = undefined
}

export function plugIn(): void {
  const service = ServiceBattleControl.getInstance()
  const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)

  service.plugIn()
  parts.match = { destroy: forgetMatch }
  outside.isLoggedIn = () => LoginControl.getInstance().loginState === LoginControl.LOGIN_SUCCESS
  outside.completeReport = completeReport
  extras.restoreRebotSceneInfo = () => service.restoreRebotSceneInfo()
  // A roguelike battle is taken up only while its field is still there.
  extras.isAbandoned = () => VOPveControl.getInstance().isRoguelikeMod()
  transport.requestFight_loading_ready = () => service.requestFight_loading_ready()
  transport.requestRoguelikeEnd = () => SendFight.__cs__p_fight_roguelike_end({})
  transport.reportResult = isWon => service.reportResult(isWon)

  // A battle that no other player is in waits while the panel of a broken connection keeps the player from the board.
  BattleFrames.getInstance().isHeld = () => {
    const battle = VOPveControl.getInstance()
    const isAlone = battle.netMod !== NetMod.online || battle.isRoguelikeMod()
    return isAlone && ReconnectControl.getInstance().isOnStage
  }

  RecieveFight.handle({
    __sc__p_role_fightbalance(balance) {
      if (isBalanceLate()) service.stopBattle()
      else service.recieveBattle_Balance(balance)
    },
    __sc__p_fight_role_login: reply => service.recieveFight_role_login(reply),
    // The start follows once everybody is ready.
    __sc__p_fight_loading_ready() {},
    __sc__p_fight_fightstart: start => service.recieveFight_fightstart(start),
    __sc__p_fight_fightend: end => service.recieveFight_fightend(end),
    __sc__p_fight_fightselectbattlearraystart: () => service.recieveSelectStart(),
    __sc__p_fight_fightsingleend: () => service.endRound(),
    __sc__p_fight_report_result_to_logic: ({ errorcode }) => service.recieveReportReply(errorcode !== 0),
  })
  RecieveLogin.handle({ __sc__p_login_chooserole: () => service.sendReport() })
  logic.on('EVENT_REFUSED', service, (id: number) => {
    if (id === fight.Fight_Report_Result_To_Logic.id) service.recieveReportReply(true)
  })
}
