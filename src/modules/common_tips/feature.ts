/*
 * Routes the server's replies about reports and shop exchanges to the one server object of the
 * tips dialog, which `getInstance` creates here if nothing has done so before.
 */
import { RecieveMall } from '@/modules/protocol/mall'
import { RecieveReportMsg } from '@/modules/protocol/reportmsg'
import { CommonTipsSever } from './vos/CommonTipsSever'

export function plugIn(): void {
  const server = CommonTipsSever.getInstance()
  RecieveReportMsg.handle({
    __sc__p_role_reportdata: reply => server.recieveReportInfo(reply),
    __sc__p_role_fight_report: reply => server.recieveFightReportMsg(reply),
  })
  RecieveMall.handle({ __sc__p_role_onexchange: reply => server.recieveExchange(reply) })
}
