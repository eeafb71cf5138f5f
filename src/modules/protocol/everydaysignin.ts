/*
 * Declares the push that brings the state of the sign-in rounds and the action that takes their
 * prizes, with the sender and receiver for both. The reply to the action holds an error code and
 * rewards but no new state.
 */
import { action, push, receiver, sender } from './data/messages'
import { flag, int, list, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Sign-in rounds.

export class PTCL_T_Role_TotalSignIn extends struct(1508, () => ({
  signinRound: int(),
  signinIndex: int(),
  signinDay: int(),
  isReceive: flag(),
  isExtraReceive: flag(),
})) {}

export class PTCL_S_Role_SynTotalSignInData extends struct(1060, () => ({
  totalsignin: one(PTCL_T_Role_TotalSignIn),
})) {}

/**
 * With `isPrize` alone this is `01 01` on the wire, with `isExtra` alone `02 01`, and with neither
 * a single `00`.
 */
export class PTCL_C_Role_TotalSignInReceivePrize extends struct(480, () => ({
  isPrize: flag(),
  isExtra: flag(),
})) {}

export class PTCL_S_Role_TotalSignInReceivePrize extends struct(1083, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const everydaysignin = {
  Role_SynTotalSignInData: push(2000083, PTCL_S_Role_SynTotalSignInData),
  Role_TotalSignInReceivePrize: action(
    2000084,
    PTCL_C_Role_TotalSignInReceivePrize,
    PTCL_S_Role_TotalSignInReceivePrize,
  ),
}

/**
 * Has a function for the action only, as a push has no request; the receiver takes both messages.
 */
export const SendEveryDaySignIn = sender(everydaysignin)
export const RecieveEveryDaySignIn = receiver(everydaysignin)
