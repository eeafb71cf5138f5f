import { HintControl } from '@/modules/hint/HintControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  type PTCL_S_Role_FightBalance,
  type PTCL_T_Fight_BattleReport,
  SendFight,
} from '@/modules/protocol/fight'
import { single } from '@/utils/single'
import { BattleState } from '../base/kinds'
import { PveControl } from '../base/PveControl'
import { outside } from '../base/seams/outside'
import { PveStateControl } from '../base/state/PveStateControl'
import { VOPveReportControl } from '../base/vos/VOPveReportControl'
import { endHooks } from '../public_ui/endHooks'
import { VOPvpEndControl } from '../public_ui/vos/VOPvpEndControl'

/** The battle's talk with the servers. Against a robot that is one report, and the balance that answers it. */
export class ServiceBattleControl {
  static readonly getInstance = single(() => new ServiceBattleControl())

  /** The own side has won. It stays until the next battle is decided. */
  battleResult = false

  /** Outlasts its connection: a login settles a battle without a report as a defeat. */
  private unanswered: PTCL_T_Fight_BattleReport | undefined

  /** A battle that only this client computes is decided: by the last life, or by giving up. */
  reportResult(isWon: boolean): void {
    this.battleResult = isWon
    this.requestBattle_Report_Result_To_Logic()
  }

  requestBattle_Report_Result_To_Logic(): void {
    this.unanswered = VOPveReportControl.getInstance().getReportInfo(this.battleResult)
    if (!this.unanswered) return
    MeControl.getInstance().starDelayRefreshData()
    if (!LoginControl.getInstance().isConnecting) this.sendReport()
  }

  /** Also at every login, as soon as the role is chosen. */
  sendReport(): void {
    if (this.unanswered) SendFight.__cs__p_fight_report_result_to_logic({ data: this.unanswered })
  }

  /** One that comes while the battle is on the screen. */
  recieveBattle_Balance(balance: PTCL_S_Role_FightBalance): void {
    VOPvpEndControl.getInstance().updateServiceData(balance)
    if (endHooks.roundPanelTakes(balance)) return
    if (!endHooks.isEndLeftToGuide()) PveControl.getInstance().showPveEnd(balance)
    outside.startGuide()
    PveStateControl.getInstance().switchState(this.battleResult ? BattleState.won : BattleState.failed)
  }

  /** After a refusal no balance will come, and the field stands still: the player must not be left on it. */
  recieveReportReply(isRefused: boolean): void {
    this.unanswered = undefined
    // A login leads home by itself.
    if (!isRefused || !outside.isInBattle() || outside.isAutoPve()) return
    MeControl.getInstance().stopDelayRefreshData()
    HintControl.getInstance().hint('hint_text_29')
    this.stopBattle()
    outside.goHome()
  }

  stopBattle(): void {
    if (outside.isInBattle()) PveStateControl.getInstance().switchState(BattleState.end)
  }
}
