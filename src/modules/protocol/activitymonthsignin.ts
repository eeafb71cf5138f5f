/*
 * Fetches the month's signatures, signs a day, repairs missed days and claims the reward for a
 * cumulative count. The first reply carries the whole state, while the three others bring an error
 * code, the day or count concerned and the rewards.
 */
import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, map, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Monthly sign-in.

export class PTCL_C_Role_MonthSignSync extends struct(380) {}

/**
 * The two maps have different keys: signDays goes by day and sumPrize by cumulative count, so key
 * 5 in one has nothing to do with key 5 in the other.
 */
export class PTCL_S_Role_MonthSignSync extends struct(946, () => ({
  month: int(),
  turn: int(),
  repairCount: int(),
  /** Day to the kind of signature. */
  signDays: map(int, int),
  /** Cumulative counts already rewarded. */
  sumPrize: map(int, flag),
})) {}

export class PTCL_C_Role_MonthSignSign extends struct(379, () => ({ day: int() })) {}

export class PTCL_S_Role_MonthSignSign extends struct(945, () => ({
  errCode: int(),
  day: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_MonthSignRepair extends struct(378, () => ({
  /** 0 for every missed day. */
  day: int(),
})) {}

export class PTCL_S_Role_MonthSignRepair extends struct(944, () => ({
  errCode: int(),
  day: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_MonthSignGetSumPrize extends struct(377, () => ({
  /** Cumulative count. */
  sum: int(),
})) {}

export class PTCL_S_Role_MonthSignGetSumPrize extends struct(943, () => ({
  errCode: int(),
  sum: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * There is no fixed offset between struct and message numbers: 380 goes with 2000220, but 377 with
 * 2000223.
 */
export const activitymonthsignin = {
  Role_MonthSignSync: request(2000220, PTCL_C_Role_MonthSignSync, PTCL_S_Role_MonthSignSync),
  Role_MonthSignSign: action(2000221, PTCL_C_Role_MonthSignSign, PTCL_S_Role_MonthSignSign),
  Role_MonthSignRepair: action(2000222, PTCL_C_Role_MonthSignRepair, PTCL_S_Role_MonthSignRepair),
  Role_MonthSignGetSumPrize: action(
    2000223,
    PTCL_C_Role_MonthSignGetSumPrize,
    PTCL_S_Role_MonthSignGetSumPrize,
  ),
}

export const SendActivityMonthSignIn = sender(activitymonthsignin)
export const RecieveActivityMonthSignIn = receiver(activitymonthsignin)
