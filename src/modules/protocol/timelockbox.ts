import { action, push, receiver, sender } from './data/messages'
import { int, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Boxes that open after a time.

export class PTCL_T_Role_TimeLockBox extends struct(1506, () => ({
  positionID: int(),
  boxState: int(),
  boxID: int(),
  endTime: int(),
})) {}

export class PTCL_T_Role_TimeLockBoxData extends struct(1507, () => ({
  /** Slot 1 to 4. */
  boxs: map(int, PTCL_T_Role_TimeLockBox),
  dayFreeFastReceiveNum: int(),
})) {}

export class PTCL_C_Role_TimeLockBoxBegin extends struct(477, () => ({ positionID: int() })) {}

export class PTCL_S_Role_TimeLockBoxBegin extends struct(1080, () => ({
  errorcode: int(),
  positionID: int(),
})) {}

export class PTCL_C_Role_TimeLockBoxBeginWait extends struct(478, () => ({ positionID: int() })) {}

export class PTCL_S_Role_TimeLockBoxBeginWait extends struct(1081, () => ({
  errorcode: int(),
  positionID: int(),
})) {}

export class PTCL_C_Role_TimeLockBoxReceive extends struct(479, () => ({
  /** Slot 1 to 4. */
  positionID: int(),
  /** 0 open, 1 item, 2 diamonds, 3 ad, 4 lifetime card. */
  receiveCost: int(),
})) {}

export class PTCL_S_Role_TimeLockBoxReceive extends struct(1082, () => ({
  errorcode: int(),
  positionID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SynTimeLockBoxData extends struct(1059, () => ({
  timelockBox: one(PTCL_T_Role_TimeLockBoxData),
})) {}

export const timelockbox = {
  /** The reply may be left out: the slots come with their own push. */
  Role_TimeLockBoxBegin: action(2000134, PTCL_C_Role_TimeLockBoxBegin, PTCL_S_Role_TimeLockBoxBegin),
  /** The reply may be left out: the slots come with their own push. */
  Role_TimeLockBoxBeginWait: action(
    2000135,
    PTCL_C_Role_TimeLockBoxBeginWait,
    PTCL_S_Role_TimeLockBoxBeginWait,
  ),
  /** The reply may be left out: the slots come with their own push. */
  Role_TimeLockBoxReceive: action(2000136, PTCL_C_Role_TimeLockBoxReceive, PTCL_S_Role_TimeLockBoxReceive),
  Role_SynTimeLockBoxData: push(2000314, PTCL_S_Role_SynTimeLockBoxData),
}

export const SendTimeLockBox = sender(timelockbox)
export const RecieveTimeLockBox = receiver(timelockbox)
