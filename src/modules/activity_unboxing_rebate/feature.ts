import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'

export function plugIn(): void {
  for (const clientType of [EventType.firstChests, EventType.chestFever])
    addEvent(clientType, {
      page: async () => (await import('./UnboxingRebateControl')).UnboxingRebateControl,
      prizes: ({ m_atyID }) => taskPrizes(m_atyID),
      firstLook: 'daily',
    })
}
