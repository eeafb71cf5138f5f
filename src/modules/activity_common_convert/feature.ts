/*
 * Registers one page for three market types. The page's code is imported only when `page` is
 * called, and trading depends on the activity having goods to convert.
 */
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { whetherHaveConvertGoods } from '@/modules/activitys/goods'

export function plugIn(): void {
  for (const clientType of [EventType.starMarket, EventType.shellMarket, EventType.harvestMarket])
    addEvent(clientType, {
      page: async () => (await import('./ActivityCommonConvertControl')).ActivityCommonConvertControl,
      firstLook: 'daily',
      canTrade: ({ m_atyID }) => whetherHaveConvertGoods(m_atyID),
    })
}
