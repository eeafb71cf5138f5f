/*
 * Describes the wishing pool messages. A request reads the state, one action chooses the final
 * reward and another makes a draw, which answers with the slot won and its rewards. All three
 * replies name the activity, so an answer can be matched to its pool without remembering the
 * request.
 */
import { action, receiver, request, sender } from './data/messages'
import { int, list, map, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// The wishing pool.

export class PTCL_C_Activity_SyncActivityWishingPoolData extends struct(142, () => ({ activityID: int() })) {}

/**
 * Unlike the two action replies, this one has no error code. A finalReward of 0 means nothing is
 * chosen yet, so it must not be looked up as an item.
 */
export class PTCL_S_Activity_SyncActivityWishingPoolData extends struct(688, () => ({
  activityID: int(),
  rounds: int(),
  /** Slots 0 to 8 already won. */
  prizeInfo: map(int, int),
  /** Item id, 0 for none. */
  finalReward: int(),
})) {}

export class PTCL_C_Activity_ChooseActivityWishingPoolFinalReward extends struct(33, () => ({
  activityID: int(),
  /** Item id of the reward chosen. */
  finalReward: int(),
})) {}

export class PTCL_S_Activity_ChooseActivityWishingPoolFinalReward extends struct(1172, () => ({
  errorcode: int(),
  activityID: int(),
  finalReward: int(),
})) {}

export class PTCL_C_Activity_ActivityWishingPoolInput extends struct(12, () => ({ activityID: int() })) {}

/**
 * A prizeIndex of 0 is a real slot, so a truthiness test would drop a win there. The slots count
 * from 0 as in prizeInfo, which makes 8 the ninth and last.
 */
export class PTCL_S_Activity_ActivityWishingPoolInput extends struct(1152, () => ({
  errorcode: int(),
  activityID: int(),
  /** Slot 0 to 8 of the prize won. */
  prizeIndex: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const wishingpool = {
  Activity_SyncActivityWishingPoolData: request(
    4000046,
    PTCL_C_Activity_SyncActivityWishingPoolData,
    PTCL_S_Activity_SyncActivityWishingPoolData,
  ),
  Activity_ChooseActivityWishingPoolFinalReward: action(
    4000047,
    PTCL_C_Activity_ChooseActivityWishingPoolFinalReward,
    PTCL_S_Activity_ChooseActivityWishingPoolFinalReward,
  ),
  Activity_ActivityWishingPoolInput: action(
    4000048,
    PTCL_C_Activity_ActivityWishingPoolInput,
    PTCL_S_Activity_ActivityWishingPoolInput,
  ),
}

export const SendWishingPool = sender(wishingpool)
export const RecieveWishingPool = receiver(wishingpool)
