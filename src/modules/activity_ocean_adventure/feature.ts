import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { duePrizes } from '@/modules/activitys/milestones'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { VoOceanAdventureControl } from './main/VoOceanAdventureControl'

export function plugIn(): void {
  const store = VoOceanAdventureControl.getInstance()
  addEvent(EventType.oceanAdventure, {
    page: async () => (await import('./main/OceanAdventureMainControl')).OceanAdventureMainControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_luckytroupe_getdata({ activityID }),
    redPoint: () => store.canDraw,
    prizes: () => duePrizes(store.oceanAdventureData?.allStageRewardList ?? []),
    changes: [[store, 'OCEAN_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_luckytroupe_getdata: sync => store.responseLuckyTroupeGetData(sync),
    __sc__p_activity_luckytroupe_drawprize: drawn(({ prizes }) => prizes, {
      [Refusal.locked]: 'ocean_adventure_choose_wish',
      [Refusal.invalid]: 'ocean_adventure_draw_fail',
    }),
    __sc__p_activity_luckytroupe_receiveprize: rewarded(),
    __sc__p_activity_luckytroupe_setspecialprize: confirmed(),
  })
}
