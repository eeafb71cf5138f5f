import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { rewarded } from '@/modules/panels/replies'
import { type PTCL_S_Activity_ReceiveStageRewardPrize, RecieveActivity } from '@/modules/protocol/activity'
import { ServiceNewHeroActivityMainControl, stagesOf } from './vos/ServiceNewHeroActivityMainControl'
import {
  VoNewHeroActivityGroupControl as Group,
  NEW_HERO_TYPES,
  PageOffset,
} from './vos/VoNewHeroActivityGroupControl'

export function plugIn(): void {
  const store = ServiceNewHeroActivityMainControl.getInstance()
  for (const clientType of NEW_HERO_TYPES)
    addEvent(clientType, {
      page: async () =>
        (await import('./main/ViewActivityNewHeroMainControl')).ViewActivityNewHeroMainControl,
      sync({ m_atyID }) {
        const growth = m_atyID + PageOffset.growth
        if (stagesOf(growth).length) store.requestGetClientNewHeroActivityGrowth(growth)
      },
      wanted: ({ m_atyID }) =>
        clientType !== EventType.risingHeroes || !store.isAllTaken(m_atyID + PageOffset.growth),
      prizes: event => [
        ...store.duePrizes(Group.pageOf(event, 'growth')),
        ...taskPrizes(event.m_atyID + PageOffset.road),
      ],
      changes: [[store, 'GROWTH_CHANGE']],
    })

  const showPrize = rewarded<PTCL_S_Activity_ReceiveStageRewardPrize>({
    first: ({ activityID }) => store.requestGetClientNewHeroActivityGrowth(activityID),
  })
  RecieveActivity.handle({
    __sc__p_activity_getstagerewarddata: reply => store.recieveeClientNewHeroActivityGrowthData(reply),
    __sc__p_activity_receivestagerewardprize(reply) {
      if (Group.isGrowthPage(reply.activityID)) showPrize(reply)
    },
  })
}
