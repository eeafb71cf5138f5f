import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { ElfRefusal } from './elfShopKinds'
import { VoActivityElfShopControl } from './VoActivityElfShopControl'

export function plugIn(): void {
  const store = VoActivityElfShopControl.getInstance()
  addEvent(EventType.elfShop, {
    page: async () => (await import('./ActivityElfShopControl')).ActivityElfShopControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_randshopsync({ activityID }),
    firstLook: 'daily',
    changes: [[store, 'ELF_SHOP_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_randshopsync: reply => store.responseRandShopSync(reply),
    __sc__p_activity_randshopbuy: rewarded({ refusals: { [ElfRefusal.bought]: 'UI_describe_305' } }),
    __sc__p_activity_randshoprefresh: confirmed(undefined, {
      [ElfRefusal.noRefreshLeft]: 'common_prompt_refresh_max',
    }),
  })
}
