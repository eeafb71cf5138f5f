import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { packPrizes } from '@/modules/activitys/gears'

/** By the client type of a group of packs: the slot of its first look of the day. */
const GROUPS = {
  [EventType.starterPacks]: 0,
  [EventType.lineUpPacks]: 0,
  [EventType.rookiePacks]: 30,
  [EventType.dailyPacks]: 12,
  [EventType.advancedPacks]: 31,
} as const

export function plugIn(): void {
  for (const [clientType, firstLook] of Object.entries(GROUPS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityNoviceToPupControl')).ActivityNoviceToPupControl,
      firstLook: firstLook || undefined,
      prizes: ({ clientType }) => packPrizes(clientType),
      isForMoney: true,
    })
}
