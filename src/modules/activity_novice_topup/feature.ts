import { addEvent } from '@/modules/activitys/events'
import { packPrizes } from '@/modules/activitys/gears'

/** By the client type of a group of packs: the slot of its first look of the day. */
const GROUPS = { 10001: 0, 10002: 0, 10011: 30, 10012: 12, 10023: 31 } as const

export function plugIn(): void {
  for (const [clientType, firstLook] of Object.entries(GROUPS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityNoviceToPupControl')).ActivityNoviceToPupControl,
      firstLook: firstLook || undefined,
      prizes: ({ clientType }) => packPrizes(clientType),
      isForMoney: true,
    })
}
