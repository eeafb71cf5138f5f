import { push, receiver, sender } from './data/messages'
import { int, struct } from './data/struct'

// Events for attribution.

export class PTCL_S_Role_VKAdjust extends struct(859, () => ({ iAdjustID: int() })) {}

export const reportadjust = {
  Role_VKAdjust: push(2000101, PTCL_S_Role_VKAdjust),
}

export const SendReportAdjust = sender(reportadjust)
export const RecieveReportAdjust = receiver(reportadjust)
