import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { VOActivityChristmasControl } from './VOActivityChristmasControl'

export function plugIn(): void {
  addEvent(EventType.christmas, {
    page: async () => (await import('./ActivityChristmasControl')).ActivityChristmasControl,
    prizes: ({ m_atyID }) => taskPrizes(m_atyID),
    firstLook: 'daily',
    redPoint: ({ m_atyID }) =>
      VOActivityChristmasControl.hasPresent(m_atyID) || VOActivityChristmasControl.canDouble(m_atyID),
  })
}
