import { action, receiver, request, sender } from './data/messages'
import { int, int64, list, struct, text } from './data/struct'

// Reports of other players.

export class PTCL_TReportRoleData extends struct(1247, () => ({ roleId: int64() })) {}

export class PTCL_C_Role_Fight_Report extends struct(321, () => ({
  /** Reported opponent. */
  roleid: int64(),
  fightTime: int(),
  fighttype: int(),
  nickname: text(),
})) {}

export class PTCL_S_Role_Fight_Report extends struct(889, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ReportData extends struct(428) {}

/** reportNum counts for the whole reply, not per record of data. */
export class PTCL_S_Role_ReportData extends struct(999, () => ({
  errorcode: int(),
  /** Roles already reported. */
  data: list(PTCL_TReportRoleData),
  reportNum: int(),
})) {}

export const reportmsg = {
  Role_Fight_Report: action(2000099, PTCL_C_Role_Fight_Report, PTCL_S_Role_Fight_Report),
  Role_ReportData: request(2000100, PTCL_C_Role_ReportData, PTCL_S_Role_ReportData),
}

export const SendReportMsg = sender(reportmsg)
export const RecieveReportMsg = receiver(reportmsg)
