/*
 * Fetches the state of an activity's daily red packets and claims one. Both client messages carry
 * nothing but the activity's id, so a claim does not say which packet is meant.
 */
import { action, receiver, request, sender } from './data/messages'
import { int, list, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Daily red packets.

export class PTCL_C_Activity_SyncDayRedPacketData extends struct(146, () => ({ activityID: int() })) {}

/**
 * This reply has no error field, unlike that of the claim, so a handler has nothing to test before
 * it reads the counts and times.
 */
export class PTCL_S_Activity_SyncDayRedPacketData extends struct(692, () => ({
  activityID: int(),
  receiveNum: int(),
  redPacketBeginTime: int(),
  /** Seconds. */
  aggregateTime: int(),
})) {}

export class PTCL_C_Activity_ReceiveDayRedPacket extends struct(115, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveDayRedPacket extends struct(657, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const activityredpacket = {
  Activity_SyncDayRedPacketData: request(
    4000082,
    PTCL_C_Activity_SyncDayRedPacketData,
    PTCL_S_Activity_SyncDayRedPacketData,
  ),
  Activity_ReceiveDayRedPacket: action(
    4000083,
    PTCL_C_Activity_ReceiveDayRedPacket,
    PTCL_S_Activity_ReceiveDayRedPacket,
  ),
}

export const SendActivityRedPacket = sender(activityredpacket)
export const RecieveActivityRedPacket = receiver(activityredpacket)
