import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { duePrizes } from '@/modules/activitys/milestones'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivityGrowUp, SendActivityGrowUp } from '@/modules/protocol/activitygrowup'
import { VoActivityGrowUpControl } from './vos/VoActivityGrowUpControl'

export function plugIn(): void {
  const store = VoActivityGrowUpControl.getInstance()
  for (const clientType of [EventType.sproutPacks, EventType.growthPacks])
    addEvent(clientType, {
      page: async () => (await import('./panel_activity_growup/ActivityGrowUpControl')).ActivityGrowUpControl,
      sync: ({ m_atyID: activityID }) =>
        SendActivityGrowUp.__cs__p_activity_syncactivityrechargeexpinfo({ activityID }),
      prizes: ({ m_atyID }) => duePrizes(store.milestones(m_atyID)),
      firstLook: 'daily',
      isForMoney: true,
    })
  RecieveActivityGrowUp.handle({
    __sc__p_activity_syncactivityrechargeexpinfo: reply => store.take(reply),
    __sc__p_activity_receiveactivityrechargeexp: rewarded(),
  })
}
