import { hint } from '@/modules/hint/hint'
import { isRefused } from '@/modules/panels/replies'
import { SendAdvertTicket } from '@/modules/protocol/advertticket'
import { type PTCL_S_Role_OnExchange, RecieveMall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  type PTCL_S_Role_Fight_Report,
  type PTCL_S_Role_ReportData,
  RecieveReportMsg,
  SendReportMsg,
} from '@/modules/protocol/reportmsg'
import type { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { CommonTipsControl } from '../CommonTipsControl'

/** What the tips dialog says to the server, and hears from it. It comes with the screens that need the dialog. */
export class CommonTipsSever {
  static readonly getInstance = single(() => new CommonTipsSever())

  constructor() {
    RecieveReportMsg.handle({
      __sc__p_role_reportdata: reply => this.recieveReportInfo(reply),
      __sc__p_role_fight_report: reply => this.recieveFightReportMsg(reply),
    })
    RecieveMall.handle({ __sc__p_role_onexchange: reply => this.recieveExchange(reply) })
  }

  sendAdvertTicket(): void {
    SendAdvertTicket.__cs__p_role_decadvertfreeitem({})
  }

  /** Asks whom the player has reported. Screens that offer to report do so when they open. */
  sendReportMsg(): void {
    SendReportMsg.__cs__p_role_reportdata({})
  }

  recieveReportInfo({ errorcode, data, reportNum }: PTCL_S_Role_ReportData): void {
    if (errorcode) LogUtils.log(`返回举报信息有误！${errorcode}`)
    else
      Object.assign(CommonTipsControl.getInstance().reports, { m_reportData: data, m_reportNum: reportNum })
  }

  sendFightReportMsg(roleid: Int64, fightTime: number, fighttype: number, nickname: string): void {
    SendReportMsg.__cs__p_role_fight_report({ roleid, fightTime, fighttype, nickname })
  }

  recieveFightReportMsg(reply: PTCL_S_Role_Fight_Report): void {
    if (isRefused(reply, { [Refusal.limit]: 'report_none_left', [Refusal.invalid]: 'player_gone' })) return
    hint('report_success_tips')
    CommonTipsControl.getInstance().hideScene()
    this.sendReportMsg()
  }

  /** A ticket that was bought in the dialog is used at once. A refused purchase leaves nothing to use later. */
  recieveExchange({ errorcode }: PTCL_S_Role_OnExchange): void {
    const tips = CommonTipsControl.getInstance()
    const isBought = tips.m_exchangeTicket && !errorcode
    tips.m_exchangeTicket = false
    if (isBought) tips.__usedAdertTickets()
  }
}
