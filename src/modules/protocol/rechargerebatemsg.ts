import { action, receiver, request, sender } from './data/messages'
import { int, list, map, struct } from './data/struct'
import { PTCL_T_Activity_PrizeReceiveFlag, PTCL_T_Reward } from './records'

// Rebates on recharges.

export class PTCL_C_Activity_GetTotalRechargeData extends struct(61, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_GetTotalRechargeData extends struct(603, () => ({
  /** 2 no data for the activity. */
  errorcode: int(),
  activityID: int(),
  rechargeNum: int(),
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

export class PTCL_C_Activity_ReceiveTotalRechargePrize extends struct(132, () => ({
  activityID: int(),
  prizeID: int(),
})) {}

export class PTCL_S_Activity_ReceiveTotalRechargePrize extends struct(675, () => ({
  errorcode: int(),
  activityID: int(),
  prizeID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const rechargerebatemsg = {
  Activity_GetTotalRechargeData: request(
    4000032,
    PTCL_C_Activity_GetTotalRechargeData,
    PTCL_S_Activity_GetTotalRechargeData,
  ),
  Activity_ReceiveTotalRechargePrize: action(
    4000033,
    PTCL_C_Activity_ReceiveTotalRechargePrize,
    PTCL_S_Activity_ReceiveTotalRechargePrize,
  ),
}

export const SendRechargeRebateMsg = sender(rechargerebatemsg)
export const RecieveRechargeRebateMsg = receiver(rechargerebatemsg)
