/*
 * Describes one server message with the battle counts, days and group ids of an activity. It is
 * registered as a push without a client message, so no entry in this table asks for it.
 */
import { push, receiver, sender } from './data/messages'
import { flag, int, struct } from './data/struct'

// The gold pig.

export class PTCL_S_Activity_SyncBattleGiveDiamond extends struct(689, () => ({
  error: int(),
  activityID: int(),
  days: int(),
  rechargeGroupID: int(),
  battleCount: int(),
  maxBattleCount: int(),
  receiveGroupID: int(),
  allReceive: flag(),
})) {}

export const activitypoundgoldpig = {
  Activity_SyncBattleGiveDiamond: push(4000098, PTCL_S_Activity_SyncBattleGiveDiamond),
}

export const SendActivityPoundGoldPig = sender(activitypoundgoldpig)
export const RecieveActivityPoundGoldPig = receiver(activitypoundgoldpig)
