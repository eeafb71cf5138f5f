/*
 * Declares a single exchange: an empty client message, answered by an error code alone, so the
 * reply does not tell how many tickets are left.
 */
import { action, receiver, sender } from './data/messages'
import { int, struct } from './data/struct'

// Tickets in place of ads.

export class PTCL_C_Role_DecAdvertFreeItem extends struct(294) {}
export class PTCL_S_Role_DecAdvertFreeItem extends struct(860, () => ({ errorcode: int() })) {}

export const advertticket = {
  Role_DecAdvertFreeItem: action(2000093, PTCL_C_Role_DecAdvertFreeItem, PTCL_S_Role_DecAdvertFreeItem),
}

export const SendAdvertTicket = sender(advertticket)
export const RecieveAdvertTicket = receiver(advertticket)
