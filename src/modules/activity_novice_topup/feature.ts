import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { packPrizes } from '@/modules/activitys/gears'

/** The groups of packs, and when each calls for a look. */
const GROUPS = {
  [EventType.starterPacks]: undefined,
  [EventType.lineUpPacks]: undefined,
  [EventType.rookiePacks]: 'daily',
  [EventType.dailyPacks]: 'daily',
  [EventType.advancedPacks]: 'daily',
} as const

export function plugIn(): void {
  for (const [clientType, firstLook] of Object.entries(GROUPS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityNoviceToPupControl')).ActivityNoviceToPupControl,
      firstLook,
      prizes: ({ clientType }) => packPrizes(clientType),
      isForMoney: true,
    })
}
