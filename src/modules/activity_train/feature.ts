import { VoLuckyStarControl } from '@/modules/activity_lucky_star/vos/VoLuckyStarControl'
import { addEvent, hasRedPoint, openEvent, shownEvent } from '@/modules/activitys/events'
import { hasFreeGear } from '@/modules/activitys/gears'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { TRAINS } from './trains'

export function plugIn(): void {
  const store = VoLuckyStarControl.getInstance()
  // Both trains share one entrance. While both run, it leads to the first.
  const running = (): number => TRAINS.find(shownEvent) ?? 0
  const entrance = {
    id: EntranceId.train,
    open: () => openEvent(running()),
    wanted: () => !!running(),
    redPoint: () => hasRedPoint(running()),
  }
  for (const train of TRAINS)
    addEvent(train, {
      page: async () => (await import('./TrainMainControl')).TrainMainControl,
      sync: store.sync,
      redPoint: ({ m_atyID }) => store.canDraw(m_atyID) || hasFreeGear(train + 1),
      entrance: train === TRAINS[0] ? entrance : undefined,
    })
}
