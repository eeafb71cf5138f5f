import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, map, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Growth gifts for recharges.

export class PTCL_C_Activity_SyncActivityRechargeExpInfo extends struct(141, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_SyncActivityRechargeExpInfo extends struct(687, () => ({
  activityID: int(),
  nExp: int(),
  /** Rewards claimed. */
  data: map(int, flag),
  rechargeInfo: list(int),
})) {}

export class PTCL_C_Activity_ReceiveActivityRechargeExp extends struct(107, () => ({
  activityID: int(),
  rewardID: int(),
})) {}

export class PTCL_S_Activity_ReceiveActivityRechargeExp extends struct(649, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const activitygrowup = {
  Activity_SyncActivityRechargeExpInfo: request(
    4000074,
    PTCL_C_Activity_SyncActivityRechargeExpInfo,
    PTCL_S_Activity_SyncActivityRechargeExpInfo,
  ),
  Activity_ReceiveActivityRechargeExp: action(
    4000075,
    PTCL_C_Activity_ReceiveActivityRechargeExp,
    PTCL_S_Activity_ReceiveActivityRechargeExp,
  ),
}

export const SendActivityGrowUp = sender(activitygrowup)
export const RecieveActivityGrowUp = receiver(activitygrowup)
