import { push, receiver, sender } from './data/messages'
import { int, map, struct } from './data/struct'

// Functions that the server switches on and off.

export class PTCL_S_Role_OnOffDataInfo extends struct(971, () => ({
  /** Switch id to its value. */
  OnOffData: map(int, int),
})) {}

export const gmopenadverttick = {
  Role_OnOffDataInfo: push(2000153, PTCL_S_Role_OnOffDataInfo),
}

export const SendGMopenAdvertTick = sender(gmopenadverttick)
export const RecieveGMopenAdvertTick = receiver(gmopenadverttick)
