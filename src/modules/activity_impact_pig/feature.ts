import { onDemand } from '@/common/subloading/onDemand'
import { addEvent } from '@/modules/activitys/events'
import { endHooks } from '@/modules/battle/public_ui/endHooks'
import { RecieveActivityPoundGoldPig } from '@/modules/protocol/activitypoundgoldpig'
import { game } from '@/modules/utils/game'
import { PIGS, VoImpactGoldPigControl } from './vos/VoImpactGoldPigControl'

const withPopUp = onDemand(() => import('./ImpactGoldPigControl'))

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
  endHooks.goldPig = {
    runningActivity: () => store.refreshActivityGoldPigShowOrHide(),
    fillingOf: activityID => store.pigOf(activityID),
    lastSeen: () => store.m_lastGroupCount,
    open: (activityID, closed) =>
      withPopUp(({ ImpactGoldPigControl }) =>
        ImpactGoldPigControl.getInstance().openScene(activityID, closed),
      ),
  }
  RecieveActivityPoundGoldPig.handle({ __sc__p_activity_syncbattlegivediamond: told => store.take(told) })
}
