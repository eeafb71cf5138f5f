/*
 * Declares two exchanges about an activity's day prizes, and the sender and receiver made from
 * them. Asking for the state is a `request`, during which the player goes on; taking the prize is
 * an `action`, which they wait for. Both replies name the activity again, so a handler can tell
 * which one is meant.
 */
import { action, receiver, request, sender } from './data/messages'
import { flag, int, struct } from './data/struct'

// Day prizes after the first charge.

export class PTCL_C_Activity_GetDayPrizeData extends struct(48, () => ({ activityID: int() })) {}

/**
 * 0 is also the first value of `dayPrizeNum`, so a waiting prize takes no room in the message and
 * reads the same as a field left out.
 */
export class PTCL_S_Activity_GetDayPrizeData extends struct(590, () => ({
  activityID: int(),
  isOpen: flag(),
  /** 0 while the day's prize waits. */
  dayPrizeNum: int(),
  /** Days whose prizes have been collected. */
  takenDays: int(),
})) {}

export class PTCL_C_Activity_ReceiveDayPrize extends struct(113, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveDayPrize extends struct(655, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export const everydayprizedata = {
  Activity_GetDayPrizeData: request(
    4000014,
    PTCL_C_Activity_GetDayPrizeData,
    PTCL_S_Activity_GetDayPrizeData,
  ),
  Activity_ReceiveDayPrize: action(4000015, PTCL_C_Activity_ReceiveDayPrize, PTCL_S_Activity_ReceiveDayPrize),
}

export const SendEveryDayPrizeData = sender(everydayprizedata)
export const RecieveEveryDayPrizeData = receiver(everydayprizedata)
