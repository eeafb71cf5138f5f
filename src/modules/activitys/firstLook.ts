import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { slotOf } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { EventType } from './EventType'

/**
 * The slots of the client data in which events keep the day of their last look, if not under their own client type: other
 * clients know them by these numbers, and some events share one look.
 */
export const lookSlots: Readonly<Record<number, number>> = {
  [EventType.songOfSun]: 11,
  [EventType.dailyPacks]: 12,
  [EventType.firstChests]: 13,
  [EventType.chestFever]: 13,
  [EventType.rookiePacks]: 30,
  [EventType.advancedPacks]: 31,
  [EventType.firstWishPacks]: 33,
  [EventType.wishPacks]: 34,
  [EventType.liveTV]: 42,
  [EventType.comeback]: 44,
  [EventType.starMarket]: 46,
  [EventType.christmas]: 47,
  [EventType.jigsaw]: 49,
  [EventType.newPlayerBox]: 65,
  [EventType.sproutPacks]: 69,
  [EventType.growthPacks]: 71,
  [EventType.chargeRanks]: 75,
  [EventType.anniversaryChargeRanks]: 75,
  [EventType.secondWeekParty]: 78,
  [EventType.shellMarket]: 79,
  [EventType.harvestMarket]: 80,
  [EventType.birthday]: 93,
  [EventType.firstCharge]: 5101,
  [EventType.festiveGifts]: 5108,
  [EventType.festiveTreats]: 5108,
  [EventType.festiveJewels]: 5108,
  [EventType.secondCharge]: 5114,
  [EventType.elfShop]: 20006,
}

const slotFor = (clientType: number) => slotOf(lookSlots[clientType] ?? clientType)

/** Whether the player has yet to look at an event: today, or since a moment in UTC seconds. */
export function checkFirstRedPoint(clientType: number, since?: number): boolean {
  const slot = slotFor(clientType)
  if (since === undefined) return !wasSeenToday(slot)
  return game.clientData(slot) < ServerTimeControl.getInstance().getDay(since * 1000)
}

export const refreshAgainRedPoint = (clientType: number): void => markSeenToday(slotFor(clientType))
