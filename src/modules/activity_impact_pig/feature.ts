import { addEvent } from '@/modules/activitys/events'
import { RecieveActivityPoundGoldPig } from '@/modules/protocol/activitypoundgoldpig'
import { game } from '@/modules/utils/game'
import { PIGS, VoImpactGoldPigControl } from './vos/VoImpactGoldPigControl'

export function plugIn(): void {
  const store = VoImpactGoldPigControl.getInstance()
  for (const clientType of PIGS)
    addEvent(clientType, {
      page: async () => (await import('./GoldPigPageControl')).GoldPigPageControl,
      wanted: ({ m_atyID }) => store.pigOf(m_atyID) && game.mayRecharge(),
      redPoint: ({ m_atyID }) => {
        const pig = store.pigOf(m_atyID)
        return pig?.m_isLastBattle && !store.wasSeen(pig)
      },
    })
  RecieveActivityPoundGoldPig.handle({ __sc__p_activity_syncbattlegivediamond: told => store.take(told) })
}
