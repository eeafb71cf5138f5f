/*
 * Fetches the exchanges of an activity with their counts and carries out one of them. The
 * exchange's reply brings the prize but no new counts.
 */
import { action, receiver, request, sender } from './data/messages'
import { int, list, map, struct } from './data/struct'
import { PTCL_T_Exchange_Data, PTCL_T_Reward } from './records'

// Exchanges of activities.

export class PTCL_C_Activity_GetExchangeData extends struct(51, () => ({ activityID: int() })) {}

/**
 * Check winsLeft with a comparison and not for truth: 0 means none left today, while -1, which
 * counts as true, means that victories never bring tokens.
 */
export class PTCL_S_Activity_GetExchangeData extends struct(593, () => ({
  activityID: int(),
  /** Exchange id to its counts. */
  groups: map(int, PTCL_T_Exchange_Data),
  /** So many victories still bring its tokens today; -1 if none ever do. */
  winsLeft: int(-1),
})) {}

/**
 * Despite its name, the groups map goes by exchange id, so it is exchangeID and not groupID that
 * finds the entry there.
 */
export class PTCL_C_Activity_OnExchange extends struct(100, () => ({
  activityID: int(),
  exchangeID: int(),
  groupID: int(),
  exchangeNum: int(1),
})) {}

export class PTCL_S_Activity_OnExchange extends struct(642, () => ({
  errorcode: int(),
  activityID: int(),
  exchangeID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const commonexchangeactivity = {
  Activity_GetExchangeData: request(
    4000063,
    PTCL_C_Activity_GetExchangeData,
    PTCL_S_Activity_GetExchangeData,
  ),
  Activity_OnExchange: action(4000064, PTCL_C_Activity_OnExchange, PTCL_S_Activity_OnExchange),
}

export const SendcommonExchangeActivity = sender(commonexchangeactivity)
export const RecievecommonExchangeActivity = receiver(commonexchangeactivity)
