import { action, push, receiver, sender } from './data/messages'
import { int, struct } from './data/struct'

// Deleting the account.

export class PTCL_C_Role_CancelAccount extends struct(280) {}
export class PTCL_S_Role_CancelAccount extends struct(843, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_RemoveCancelAccount extends struct(426) {}
export class PTCL_S_Role_RemoveCancelAccount extends struct(997, () => ({ errorcode: int() })) {}

export class PTCL_S_Role_CancelAccountLogout extends struct(844) {}

export const iosdestoryaccount = {
  Role_CancelAccount: action(2000164, PTCL_C_Role_CancelAccount, PTCL_S_Role_CancelAccount),
  Role_RemoveCancelAccount: action(2000165, PTCL_C_Role_RemoveCancelAccount, PTCL_S_Role_RemoveCancelAccount),
  Role_CancelAccountLogout: push(2000166, PTCL_S_Role_CancelAccountLogout),
}

export const SendIOSDestoryAccount = sender(iosdestoryaccount)
export const RecieveIOSDestoryAccount = receiver(iosdestoryaccount)
