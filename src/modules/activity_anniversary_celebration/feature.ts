import { EventType } from '@/modules/activitys/EventType'
import { addEvent, eventNews, hasGift } from '@/modules/activitys/events'
import { endCountdown } from '@/modules/activitys/vos/VOActivityControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { VoGiftButtonControl } from '@/modules/homepage/giftButton/vos/VoGiftButtonControl'
import { TimeUtils } from '@/utils/TimeUtils'
import { activityOf, ENTRIES, hasEntryRedPoint, openEntry } from './entries'

/** The group of second-level entrances that stands in the hub. */
const GROUP = 1

export function plugIn(): void {
  for (const entry of ENTRIES)
    AreaButtonsControl.getInstance().add(EntranceId[entry], {
      open: () => openEntry(entry),
      wanted: () => !!activityOf(entry),
      changes: [[eventNews, 'EVENT_NEWS']],
    })
  addEvent(EventType.anniversary, {
    page: async () => (await import('./AnnControl')).AnnControl,
    wanted: () => VoGiftButtonControl.getInstance().getAnniEnterButtonIsOpen(GROUP),
    redPoint: () => ENTRIES.some(entry => hasEntryRedPoint(entry, hasGift)),
    entrance: {
      id: EntranceId.anniversary,
      countdown: { key: () => endCountdown(EventType.anniversary), format: TimeUtils.formaterTwoUnit },
    },
  })
}
