import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// A good gift every day.

export class PTCL_T_Activity_DayRecharge_Data extends struct(1255, () => ({
  /** Days already taken. */
  dayRecharge: map(int, int),
  /** Days recharged. */
  dayRechargeNum: int(),
  isReceiveFinishPrize: flag(),
})) {}

export class PTCL_C_Activity_GetDayRechargeData extends struct(49, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_GetDayRechargeData extends struct(591, () => ({
  errorcode: int(),
  activityID: int(),
  data: one(PTCL_T_Activity_DayRecharge_Data),
})) {}

export class PTCL_C_Activity_ReceiveFinishPrize extends struct(116, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveFinishPrize extends struct(658, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_ReceiveDayRechargePrize extends struct(114, () => ({
  activityID: int(),
  dayID: int(),
})) {}

export class PTCL_S_Activity_ReceiveDayRechargePrize extends struct(656, () => ({
  errorcode: int(),
  activityID: int(),
  dayID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const activityeverydaygoodgiftmsg = {
  Activity_GetDayRechargeData: request(
    4000026,
    PTCL_C_Activity_GetDayRechargeData,
    PTCL_S_Activity_GetDayRechargeData,
  ),
  Activity_ReceiveFinishPrize: action(
    4000027,
    PTCL_C_Activity_ReceiveFinishPrize,
    PTCL_S_Activity_ReceiveFinishPrize,
  ),
  Activity_ReceiveDayRechargePrize: action(
    4000028,
    PTCL_C_Activity_ReceiveDayRechargePrize,
    PTCL_S_Activity_ReceiveDayRechargePrize,
  ),
}

export const SendActivityEveryDayGoodGiftMsg = sender(activityeverydaygoodgiftmsg)
export const RecieveActivityEveryDayGoodGiftMsg = receiver(activityeverydaygoodgiftmsg)
