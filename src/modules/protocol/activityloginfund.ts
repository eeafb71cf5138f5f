/*
 * Reads the state of a login fund and claims one day's prize from it, with each client message
 * tied to its server reply under one message number. The sender and the receiver at the end are
 * built from the same table, so a change to an entry there reaches both sides.
 */
import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, map, struct } from './data/struct'
import { PTCL_T_Activity_PrizeReceiveFlag, PTCL_T_Reward } from './records'

// The login fund.

export class PTCL_C_Activity_LoginFund_GetData extends struct(79, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_LoginFund_GetData extends struct(621, () => ({
  errCode: int(),
  activityID: int(),
  isRecharge: flag(),
  loginDays: int(),
  /** Day to its state. */
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

/**
 * The reply repeats dayID and activityID, so its handler can find the entry of prize without
 * remembering what was asked.
 */
export class PTCL_C_Activity_LoginFund_ReceivePrize extends struct(80, () => ({
  activityID: int(),
  dayID: int(),
})) {}

export class PTCL_S_Activity_LoginFund_ReceivePrize extends struct(622, () => ({
  errCode: int(),
  activityID: int(),
  dayID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const activityloginfund = {
  Activity_LoginFund_GetData: request(
    4000149,
    PTCL_C_Activity_LoginFund_GetData,
    PTCL_S_Activity_LoginFund_GetData,
  ),
  Activity_LoginFund_ReceivePrize: action(
    4000150,
    PTCL_C_Activity_LoginFund_ReceivePrize,
    PTCL_S_Activity_LoginFund_ReceivePrize,
  ),
}

export const SendActivityLoginFund = sender(activityloginfund)
export const RecieveActivityLoginFund = receiver(activityloginfund)
