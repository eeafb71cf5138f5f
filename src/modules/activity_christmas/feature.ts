import { addEvent } from '@/modules/activitys/events'
import { VOActivityChristmasControl } from './VOActivityChristmasControl'

export function plugIn(): void {
  addEvent(15402, {
    page: async () => (await import('./ActivityChristmasControl')).ActivityChristmasControl,
    firstLook: 47,
    redPoint: ({ m_atyID }) => VOActivityChristmasControl.checkRedPointRefresh(m_atyID),
  })
}
