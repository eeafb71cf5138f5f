/*
 * Fetches the recharge gears of an activity and claims the reward of one gear. The first reply
 * holds the gears by id, and a claim sends one such id back as gearID, together with the activity.
 */
import { action, receiver, request } from './data/messages'
import { int, list, map, one, struct } from './data/struct'
import { PTCL_T_Activity_StageReward_Item, PTCL_T_Reward } from './records'

// Recharge gears.

export class PTCL_T_Activity_Recharge_Data extends struct(1289, () => ({
  /** Gear id to its state. */
  gears: map(int, PTCL_T_Activity_StageReward_Item),
  deadline: int(),
})) {}

export class PTCL_C_Activity_GetRechargeData extends struct(58, () => ({ activityID: int() })) {}

/**
 * The gears lie one level down, at _data.gears, with their deadline beside them and the error code
 * outside.
 */
export class PTCL_S_Activity_GetRechargeData extends struct(600, () => ({
  errorcode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_Recharge_Data),
})) {}

export class PTCL_C_Activity_RechargeReceivePrize extends struct(134, () => ({
  activityID: int(),
  gearID: int(),
})) {}

/**
 * gearID tells which entry of the gear map the rewards belong to.
 */
export class PTCL_S_Activity_RechargeReceivePrize extends struct(678, () => ({
  errorcode: int(),
  activityID: int(),
  gearID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const activityrecharge = {
  Activity_GetRechargeData: request(
    4000171,
    PTCL_C_Activity_GetRechargeData,
    PTCL_S_Activity_GetRechargeData,
  ),
  Activity_RechargeReceivePrize: action(
    4000172,
    PTCL_C_Activity_RechargeReceivePrize,
    PTCL_S_Activity_RechargeReceivePrize,
  ),
}

export const RecieveActivityRecharge = receiver(activityrecharge)
