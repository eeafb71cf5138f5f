import { action, receiver, sender } from './data/messages'
import { flag, int, one, struct } from './data/struct'
import { PTCL_T_Role_CooperationVipData } from './login'

// The privilege of faster co-op battles.

export class PTCL_C_Role_SetCooperationVip extends struct(21001, () => ({ isUse: flag() })) {}

export class PTCL_S_Role_SetCooperationVip extends struct(21002, () => ({
  errorcode: int(),
  data: one(PTCL_T_Role_CooperationVipData),
})) {}

export const cooperation = {
  /** The reply also comes unasked, when the privilege has been bought. */
  Role_SetCooperationVip: action(2021001, PTCL_C_Role_SetCooperationVip, PTCL_S_Role_SetCooperationVip),
}

export const SendCooperation = sender(cooperation)
export const RecieveCooperation = receiver(cooperation)
