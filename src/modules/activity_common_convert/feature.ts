import { addEvent } from '@/modules/activitys/events'
import { whetherHaveConvertGoods } from '@/modules/activitys/goods'

/** By client type: the slot of its first look of the day. */
const SHOPS = { 10042: 46, 10185: 79, 10186: 80 } as const

export function plugIn(): void {
  for (const [clientType, firstLook] of Object.entries(SHOPS))
    addEvent(Number(clientType), {
      page: async () => (await import('./ActivityCommonConvertControl')).ActivityCommonConvertControl,
      firstLook,
      redPoint: ({ m_atyID }) => whetherHaveConvertGoods(m_atyID),
    })
}
