/*
 * Describes the messages of an activity that counts wins and losses and pays prizes at win counts.
 * One request returns the whole state, and three actions join, claim a prize or reset the losses.
 * Each request names its activity by id.
 */
import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, map, one, struct } from './data/struct'
import { PTCL_T_Activity_Revivals, PTCL_T_Reward } from './records'

// Rewards for wins.

export class PTCL_C_Activity_SyncTotalWinData extends struct(154, () => ({ activityID: int() })) {}

/**
 * Spells the id activityid, while the requests use activityID, so the field can't be copied across
 * by name. The prize map is keyed by win count, the same number a claim sends as winNum.
 */
export class PTCL_S_Activity_SyncTotalWinData extends struct(700, () => ({
  error: int(),
  activityid: int(),
  winNum: int(),
  failNum: int(),
  isJoin: flag(),
  /** Win count to its claimed state. */
  prize: map(int, int),
  revivals: one(PTCL_T_Activity_Revivals),
})) {}

export class PTCL_C_Activity_ReceiveTotalWinPrize extends struct(133, () => ({
  activityID: int(),
  /** Win count whose prize is claimed. */
  winNum: int(),
})) {}

/**
 * Names no win count or activity, so a handler that needs them must remember what it asked for.
 */
export class PTCL_S_Activity_ReceiveTotalWinPrize extends struct(676, () => ({
  /** 6 is ignored. */
  error: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_ResetTotalWinFailNum extends struct(137, () => ({
  activityID: int(),
  /** 1 paid, by ad or ad only, 3 free. */
  type: int(),
})) {}

/**
 * Returns no new loss count; the count is a field of the sync reply, failNum.
 */
export class PTCL_S_Activity_ResetTotalWinFailNum extends struct(681, () => ({ error: int() })) {}

export class PTCL_C_Activity_JoinTotalWin extends struct(68, () => ({ activityID: int() })) {}
export class PTCL_S_Activity_JoinTotalWin extends struct(610, () => ({ error: int() })) {}

export const totalwinawardactivity = {
  Activity_SyncTotalWinData: request(
    4000065,
    PTCL_C_Activity_SyncTotalWinData,
    PTCL_S_Activity_SyncTotalWinData,
  ),
  Activity_ReceiveTotalWinPrize: action(
    4000066,
    PTCL_C_Activity_ReceiveTotalWinPrize,
    PTCL_S_Activity_ReceiveTotalWinPrize,
  ),
  Activity_ResetTotalWinFailNum: action(
    4000067,
    PTCL_C_Activity_ResetTotalWinFailNum,
    PTCL_S_Activity_ResetTotalWinFailNum,
  ),
  Activity_JoinTotalWin: action(4000068, PTCL_C_Activity_JoinTotalWin, PTCL_S_Activity_JoinTotalWin),
}

export const SendtotalWinAwardActivity = sender(totalwinawardactivity)
export const RecievetotalWinAwardActivity = receiver(totalwinawardactivity)
