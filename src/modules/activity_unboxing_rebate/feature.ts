import { addEvent } from '@/modules/activitys/events'
import { hasFinishedTask } from '@/modules/activitys/tasks'

export function plugIn(): void {
  for (const clientType of [10013, 10014])
    addEvent(clientType, {
      page: async () => (await import('./UnboxingRebateControl')).UnboxingRebateControl,
      redPoint: ({ m_atyID }) => hasFinishedTask(m_atyID),
      firstLook: 13,
    })
}
