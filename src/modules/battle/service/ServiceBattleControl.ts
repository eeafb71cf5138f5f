import { HintControl } from '@/modules/hint/HintControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { type PTCL_S_Role_FightBalance, SendFight } from '@/modules/protocol/fight'
import { single } from '@/utils/single'
import { BattleState } from '../base/kinds'
import { PveControl } from '../base/PveControl'
import { outside } from '../base/seams/outside'
import { PveStateControl } from '../base/state/PveStateControl'
import { VOPveReportControl } from '../base/vos/VOPveReportControl'
import { VOPvpEndControl } from '../public_ui/vos/VOPvpEndControl'

/** The battle's talk with the servers. Against a robot that is one report, and the balance that answers it. */
export class ServiceBattleControl {
  static readonly getInstance = single(() => new ServiceBattleControl())

  /** The own side has won. It stays until the next battle is decided. */
  battleResult = false

  /** A battle that only this client computes is decided: by the last life, or by giving up. */
  reportResult(isWon: boolean): void {
    this.battleResult = isWon
    this.requestBattle_Report_Result_To_Logic()
  }

  requestBattle_Report_Result_To_Logic(): void {
    const data = VOPveReportControl.getInstance().getReportInfo(this.battleResult)
    if (!data) return
    MeControl.getInstance().starDelayRefreshData()
    SendFight.__cs__p_fight_report_result_to_logic({ data })
  }

  /** One that comes while the battle is on the screen. */
  recieveBattle_Balance(balance: PTCL_S_Role_FightBalance): void {
    VOPvpEndControl.getInstance().updateServiceData(balance)
    PveControl.getInstance().showPveEnd(balance)
    outside.startGuide()
    PveStateControl.getInstance().switchState(this.battleResult ? BattleState.won : BattleState.failed)
  }

  /** No balance will come, and the field stands still: the player must not be left on it. */
  recieveReportRefusal(): void {
    if (!outside.isInBattle()) return
    MeControl.getInstance().stopDelayRefreshData()
    HintControl.getInstance().hint('hint_text_29')
    this.stopBattle()
    outside.goHome()
  }

  stopBattle(): void {
    if (outside.isInBattle()) PveStateControl.getInstance().switchState(BattleState.end)
  }
}
