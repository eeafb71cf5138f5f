import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { whetherHaveConvertGoods } from '@/modules/activitys/goods'

/** By client type: the slot of its first look of the day. */
const SHOPS = {
  [EventType.starMarket]: 46,
  [EventType.shellMarket]: 79,
  [EventType.harvestMarket]: 80,
} as const

export function plugIn(): void {
  for (const [clientType, firstLook] of Object.entries(SHOPS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityCommonConvertControl')).ActivityCommonConvertControl,
      firstLook,
      redPoint: ({ m_atyID }) => whetherHaveConvertGoods(m_atyID),
    })
}
