import { action, push, receiver, sender } from './data/messages'
import { int, list, map, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Lucky-time boxes.

export class PTCL_T_LuckyTime_Data extends struct(1368, () => ({ daynum: int() })) {}

export class PTCL_S_Role_SyncLuckyTimeData extends struct(1067, () => ({
  /** Box id to its record. */
  idData: map(int, PTCL_T_LuckyTime_Data),
})) {}

export class PTCL_C_Role_ReceiveLuckyTimePrize extends struct(419, () => ({
  /** Box id. */
  id: int(),
  /** 1 taken through the video ad, 0 given up. */
  openType: int(),
})) {}

export class PTCL_S_Role_ReceiveLuckyTimePrize extends struct(990, () => ({
  error: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const luckytimemsg = {
  Role_SyncLuckyTimeData: push(2000140, PTCL_S_Role_SyncLuckyTimeData),
  Role_ReceiveLuckyTimePrize: action(
    2000141,
    PTCL_C_Role_ReceiveLuckyTimePrize,
    PTCL_S_Role_ReceiveLuckyTimePrize,
  ),
}

export const SendLuckyTimeMsg = sender(luckytimemsg)
export const RecieveLuckyTimeMsg = receiver(luckytimemsg)
