import { serverDay } from '@/common/time/serverClock'
import type { ClientSlot } from './ClientSlot'
import { game } from './game'

// A slot of the role's client data can hold a day: on which something was last seen, offered or answered.

export const wasSeenToday = (slot: ClientSlot): boolean => game.clientData(slot) === serverDay()

export function markSeenToday(slot: ClientSlot): void {
  if (!wasSeenToday(slot)) game.setClientData(slot, serverDay())
}
