/*
 * Receives the progress of a player's ad boxes and claims their prizes. The progress is registered
 * as a push, so this table offers no message to ask for it, and the claim's reply brings rewards
 * but no new progress.
 */
import { action, push, receiver, sender } from './data/messages'
import { flag, int, list, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Boxes for watched ads.

export class PTCL_T_Role_TotalWatchADBox extends struct(1509, () => ({
  watchADIndex: int(),
  watchADDay: int(),
  watchADNum: int(),
  isReceive: int(),
})) {}

export class PTCL_S_Role_TotalWatchADBoxData extends struct(1084, () => ({
  totalwatchadbox: one(PTCL_T_Role_TotalWatchADBox),
})) {}

export class PTCL_C_Role_TotalWatchADBoxReceivePrize extends struct(481, () => ({
  isPrize: flag(),
  isExtra: flag(),
})) {}

export class PTCL_S_Role_TotalWatchADBoxReceivePrize extends struct(1085, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

/**
 * It carries an error code although it is registered as a push, so there is no client message here
 * to match it with.
 */
export class PTCL_S_Role_ClientFinishShare extends struct(847, () => ({ errorcode: int() })) {}

export const adbox = {
  Role_TotalWatchADBoxData: push(2000116, PTCL_S_Role_TotalWatchADBoxData),
  Role_TotalWatchADBoxReceivePrize: action(
    2000117,
    PTCL_C_Role_TotalWatchADBoxReceivePrize,
    PTCL_S_Role_TotalWatchADBoxReceivePrize,
  ),
  Role_ClientFinishShare: push(2000118, PTCL_S_Role_ClientFinishShare),
}

export const SendADBox = sender(adbox)
export const RecieveADBox = receiver(adbox)
