/*
 * Describes two calls, one that fetches a map of int keys to flags and one that sets a single flag
 * by id. The table at the end ties each call number to its structs, and the sending and receiving
 * sides are both built from it.
 */
import { receiver, request, sender } from './data/messages'
import { flag, int, map, struct } from './data/struct'

// Subscriptions to the host's messages.

export class PTCL_C_Role_GetSubscribeData extends struct(340) {}

export class PTCL_S_Role_GetSubscribeData extends struct(909, () => ({
  errorcode: int(),
  subscribeData: map(int, flag),
})) {}

/**
 * Changes one id per call, and its reply holds only a code, not the updated map.
 */
export class PTCL_C_Role_SetSubscribe extends struct(443, () => ({
  subscribeID: int(),
  isSubscribe: flag(),
})) {}

export class PTCL_S_Role_SetSubscribe extends struct(1015, () => ({ errorcode: int() })) {}

export const subscribe = {
  Role_GetSubscribeData: request(2000091, PTCL_C_Role_GetSubscribeData, PTCL_S_Role_GetSubscribeData),
  Role_SetSubscribe: request(2000092, PTCL_C_Role_SetSubscribe, PTCL_S_Role_SetSubscribe),
}

export const SendSubscribe = sender(subscribe)
export const RecieveSubscribe = receiver(subscribe)
