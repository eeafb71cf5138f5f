import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { duePrizes } from '@/modules/activitys/milestones'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivityGrowUp, SendActivityGrowUp } from '@/modules/protocol/activitygrowup'
import { VoActivityGrowUpControl } from './vos/VoActivityGrowUpControl'

/** By client type: the slot of the day's first look. */
const VARIANTS = { [EventType.sproutPacks]: 69, [EventType.growthPacks]: 71 } as const

export function plugIn(): void {
  const store = VoActivityGrowUpControl.getInstance()
  for (const [clientType, firstLook] of Object.entries(VARIANTS))
    addEvent(Number(clientType), {
      page: async () => (await import('./panel_activity_growup/ActivityGrowUpControl')).ActivityGrowUpControl,
      sync: ({ m_atyID: activityID }) =>
        SendActivityGrowUp.__cs__p_activity_syncactivityrechargeexpinfo({ activityID }),
      prizes: ({ m_atyID }) => duePrizes(store.milestones(m_atyID)),
      firstLook,
      isForMoney: true,
    })
  RecieveActivityGrowUp.handle({
    __sc__p_activity_syncactivityrechargeexpinfo: reply => store.take(reply),
    __sc__p_activity_receiveactivityrechargeexp: rewarded(),
  })
}
